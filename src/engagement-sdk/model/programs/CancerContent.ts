/*
 * Types the texts and links of the cancer content and builds the reader that gives raw content
 * this shape. Small readers for links and texts are wrapped in `listOf` and `recordOf` until their
 * nesting mirrors the interfaces. Lists, nested records and links have an entry in the reader
 * maps, while plain strings such as `programId` are not named there.
 */
import { asTexts, listOf, recordOf } from "../../utils/readers";
import { asAdditionalParams, asSsoLink, type SsoLink, type SsoPayload } from "../SsoPayload";

export interface CancerLinkGroup {
  description?: string;
  links?: SsoLink[];
  title?: string;
}

export interface CancerMenu {
  buttonText: string;
  filterList?: (SsoPayload & { label: string })[];
  headerTitle: string;
  selectorTitle?: { header: string };
}

export interface CancerTipDetail {
  /** "tag:1" in it stands for the link with that `tag`. */
  description: string;
  tagLinks?: { linkData?: SsoPayload; tag: string; text: string }[];
}

export interface CancerContent {
  cancerMenu?: CancerMenu;
  comprehensionDetails?: CancerLinkGroup;
  details?: { description?: string[]; title?: string }[];
  infoList?: { details?: CancerLinkGroup[]; sectionTitle?: string }[];
  moreTips?: { details?: CancerTipDetail[]; header: string }[];
  programId: string;
  title: string;
}

/**
 * Used for `comprehensionDetails` and for the entries of `details` within `infoList`, so a change
 * here alters both.
 */
const asLinkGroup = recordOf<CancerLinkGroup>({ links: listOf(asSsoLink) });

export const asCancerContent = recordOf<CancerContent>({
  cancerMenu: recordOf({
    filterList: listOf(recordOf({ additionalParams: asAdditionalParams })),
    selectorTitle: recordOf({}),
  }),
  comprehensionDetails: asLinkGroup,
  details: listOf(recordOf({ description: asTexts })),
  infoList: listOf(recordOf({ details: listOf(asLinkGroup) })),
  moreTips: listOf(
    recordOf({
      details: listOf(recordOf({ tagLinks: listOf(recordOf({ linkData: asSsoLink })) })),
    }),
  ),
});
