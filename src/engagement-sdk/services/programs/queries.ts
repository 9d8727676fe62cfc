/*
 * Holds the two GraphQL queries for programs, the types of their answers and the reader that
 * checks those answers. The three belong together: a field has to be asked for in a query before a
 * type or a transformer can count on it. Both queries share one answer type and one reader, and
 * each fills its own branch under `data`.
 */
import type { ProgramContact, VendorContact, VendorProgram } from "../../model/programs/Program";
import { asFlag, asItIs, listOf, recordOf } from "../../utils/readers";

/**
 * `JSON.stringify` writes the state as a quoted string and escapes it: M"O becomes "M\"O", where
 * plain insertion would end the string early. Without the fallback, a missing state would put the
 * bare word undefined into the query.
 */
export const programsQuery = (stateLob: string) => `{
  programs(underwritingstateCd: ${JSON.stringify(stateLob ?? "")}) {
    programsResponse {
      displayPrograms {
        displayProgramId isChatAvailable phone sso staticUrl
        channelInquiryProgramCd channelInquiryProgramDesc displayProgramNm
        hours { regularHoursOfOperation { scheduleDay openTime closeTime timeZone } }
        hasLark
      }
      vendorPrograms {
        vendorName title ssoSubType description hyperlink_text type link email dataAnalytics
        contact { phone_num hours_of_operation { days opens closes timezone } }
        image { hash ext }
      }
    }
  }
}`;

export interface DisplayProgramAnswer extends ProgramContact {
  displayProgramId: string;
  displayProgramNm?: string;
}

/**
 * The four omitted fields differ between answer and model. Three are declared again in the
 * server's form, such as `hyperlink_text`, and `imageUrl` is built later from `image`.
 */
export interface VendorProgramAnswer extends Omit<VendorProgram, "contact" | "hyperlinkText" | "image" | "imageUrl"> {
  contact?: VendorContact[];
  hyperlink_text?: string;
  image?: { ext?: string; hash?: string };
}

export interface ProgramsResponse {
  displayPrograms?: DisplayProgramAnswer[];
  vendorPrograms?: VendorProgramAnswer[];
}

export const programsV2Query = `{
  programsv2(allPrograms: false) {
    programsv2Response {
      programs {
        id title name description longDescription email image
        chatInfo { isChatAvailable channelInquiryProgramDesc channelInquiryProgramCd }
        phoneInfo { number hours { days opens closes timezone } }
        links { analytics text url type ssoType modalUrl }
      }
    }
  }
}`;

/**
 * Declares what `transformProgramV2` reads, which is less than the query asks for.
 */
export interface FeaturedProgramAnswer {
  description?: string;
  id: string;
  image?: string;
  links?: { analytics?: string; ssoType?: string; text?: string; url?: string }[];
  title: string;
}

/** Either query fills its own field. */
export interface ProgramsData {
  programs?: { programsResponse?: ProgramsResponse };
  programsv2?: { programsv2Response?: { programs?: FeaturedProgramAnswer[] } };
}

/**
 * Mirrors the nesting of the queries. Flags, lists and nested records are named because they need
 * a reader of their own, while plain fields such as `phone` are not listed. A new list or flag in
 * a query needs an entry here.
 */
export const asProgramsAnswer = recordOf<{ data?: ProgramsData }>({
  data: recordOf({
    programs: recordOf({
      programsResponse: recordOf({
        displayPrograms: listOf(
          recordOf({
            hasLark: asFlag,
            hours: recordOf({ regularHoursOfOperation: listOf(recordOf({})) }),
            isChatAvailable: asFlag,
            sso: asItIs,
          }),
        ),
        vendorPrograms: listOf(
          recordOf({
            contact: listOf(recordOf({ hours_of_operation: listOf(recordOf({})) })),
            image: recordOf({}),
          }),
        ),
      }),
    }),
    programsv2: recordOf({
      programsv2Response: recordOf({ programs: listOf(recordOf({ links: listOf(recordOf({})) })) }),
    }),
  }),
});
