import type { Program, VendorProgram } from "../../model/programs/Program";
import type { ProgramsContent } from "../../model/programs/ProgramsContent";
import { type SsoPayload, SsoType } from "../../model/SsoPayload";
import { equalsIgnoringCase, pick } from "../../utils/answers";

/** A link of a content document without its texts. */
export const toSsoPayload = (link: SsoPayload | undefined): SsoPayload =>
  pick(link, "ssoType", "ssoSubType", "url", "additionalParams");

// A copy, since links belong to documents that all screens share.
function withApiParams(payload: SsoPayload, program: Program | undefined, more?: { topic?: string }): SsoPayload {
  if (!program) return payload;
  const apiParams = { ...pick(program, "staticUrl", "sso", "hrsProgramCd", "hasLark"), ...more };
  return { ...payload, additionalParams: { ...payload.additionalParams, apiParams } };
}

/** For a link on a program's own screen. */
export const getProgramSsoPayload = (payload: SsoPayload, program?: Program) =>
  withApiParams(payload, program, { topic: program?.channelInquiryProgramDesc });

/** For a program that is opened from a list. */
export const getProgramDashboardSsoPayload = (payload: SsoPayload, program?: Program) =>
  withApiParams(payload, program);

/** The way to a partner's site, if there is one. A sign-on goes to `signOnUrl`, or else to the content's address. */
export function getVendorSsoPayload(
  { link, type, vendorName }: VendorProgram,
  content: ProgramsContent | undefined,
  signOnUrl: string | undefined,
): SsoPayload | undefined {
  const signOn = content?.vendorProgramSso;
  if (!signOn) return undefined;
  if (equalsIgnoringCase(type, "redirect")) return { ssoSubType: "web", ssoType: SsoType.StaticLink, url: link };
  if (!equalsIgnoringCase(type, "sso")) return undefined;
  return {
    ...toSsoPayload(signOn),
    additionalParams: { ...signOn.additionalParams, vendorName },
    url: signOnUrl ?? signOn.url,
  };
}
