/*
 * Turns the three kinds of program in the server's answers into the shapes of the model. Display
 * programs take their texts and pictures from content that has been prepared beforehand, while
 * featured and vendor programs bring their own texts and have their pictures resolved here. Fields
 * are picked by name, so a new field in an answer reaches callers after it has been added to a
 * list here.
 */
import type { Program, VendorProgram } from "../../model/programs/Program";
import { type ProgramContent, ProgramContentType } from "../../model/programs/ProgramsContent";
import { SsoType } from "../../model/SsoPayload";
import { pick, recordsOf, textOf } from "../../utils/answers";
import type { Pictures } from "../ServiceContext";
import { resolveImage } from "../transforming";
import type { DisplayProgramAnswer, FeaturedProgramAnswer, VendorProgramAnswer } from "./queries";

/**
 * Does not resolve pictures: `content` must already hold final addresses, and a missing one
 * becomes an empty string.
 */
export function transformProgram(program: DisplayProgramAnswer, content: ProgramContent): Program {
  // Custom content leads away through its first link, and further links are reachable through
  // `content` alone. CMS content gets no link but sets `hasProgramDetail`.
  const link = content.type === ProgramContentType.Custom ? content.ssoLinks?.[0] : undefined;
  return {
    ...pick(program, "sso", "hasLark", "hours", "phone", "staticUrl"),
    ...pick(program, "channelInquiryProgramCd", "channelInquiryProgramDesc", "isChatAvailable"),
    isFeatured: false,
    id: program.displayProgramId,
    title: content.title,
    description: content.description,
    images: { large: content.largeImage ?? "", small: content.smallImage ?? "" },
    detail: content.details,
    hasProgramDetail: content.type === ProgramContentType.CMS,
    content,
    link: link && {
      text: link.lnkText,
      url: link.url,
      type: link.ssoType,
      additionalParams: link.additionalParams,
      subtype: link.ssoSubType,
    },
  };
}

export function transformProgramV2(program: FeaturedProgramAnswer, pictures: Pictures): Program {
  const image = resolveImage(program.image, pictures.getSemImage);
  // The first link is used, and without links `link` stays undefined. The server's `ssoType` goes
  // into `subtype`, because `type` is fixed to SSO for featured programs.
  const [link] = recordsOf(program.links);
  return {
    ...pick(program, "id", "title", "description"),
    isFeatured: true,
    images: { large: image, small: image },
    hasProgramDetail: false,
    link: link && {
      ...pick(link, "analytics", "text", "url"),
      type: SsoType.SSO,
      subtype: link.ssoType,
      additionalParams: { displayProgId: program.id },
    },
  };
}

export function transformVendorProgram(program: VendorProgramAnswer, pictures: Pictures): VendorProgram {
  const { contact, image } = program;
  // Hash and extension are joined with nothing between them, so "ab" and ".png" give "ab.png".
  // Without a hash there is no address, whatever the extension says.
  const imageUrl = image?.hash ? pictures.getSemImage(image.hash + textOf(image.ext)) : undefined;
  return {
    ...pick(program, "description", "link", "title", "type", "vendorName", "email"),
    hyperlinkText: program.hyperlink_text,
    image: imageUrl ? { url: imageUrl } : undefined,
    imageUrl,
    contact: contact
      ? recordsOf(contact).map(({ phone_num, hours_of_operation }) => ({
          phone_num,
          hours_of_operation: recordsOf(hours_of_operation).map((hours) =>
            pick(hours, "days", "opens", "closes", "timezone"),
          ),
        }))
      : undefined,
  };
}
