/*
 * Types the content behind the programs list, the vendor drawer and the student notice, and builds
 * a reader for each of the two documents that hold it. `asProgramContent` reads a single program,
 * and `asProgramsContent` applies it to the whole list. Variants by state sit beside the general
 * texts as optional maps, so choosing between them is left to the code that uses the content.
 */
import { asTexts, listOf, recordOf } from "../../utils/readers";
import { asAdditionalParams, asSsoLink, type SsoLink } from "../SsoPayload";

export enum ProgramContentType {
  /** Has a detail screen. */
  CMS = "cms",
  /** Its card opens its first link. */
  Custom = "custom",
}

/** Texts or addresses by `stateLob`. */
type ByState = Record<string, string | undefined>;

export interface ProgramDetailSection {
  bulletList?: string[];
  description?: string;
  /** The states in which the section is left out. */
  excludeStateLob?: string[];
  infoList?: { header?: string; infoItems?: SsoLink[] }[];
  note?: string;
  phoneNumber?: string;
  phoneText?: string;
  postDescription?: string;
  /** The only states in which the section shows. */
  stateLob?: string[];
  title?: string;
}

export interface ProgramContentLink extends SsoLink {
  /**
   * Looking up a state here gives `string | undefined`, so a caller has to provide for a state
   * without an entry. The same holds for the other `ByState` maps.
   */
  stateLinkText?: ByState;
  stateUrls?: ByState;
}

export interface ProgramContent {
  chatContent?: { lnkText?: string; title?: string };
  description?: string;
  details?: ProgramDetailSection[];
  largeImage?: string;
  phoneContent?: { lnkText?: string; title?: string };
  programId: string;
  smallImage?: string;
  smartRewardsTitle?: string;
  ssoLinks?: ProgramContentLink[];
  stateDescription?: ByState;
  stateTitle?: ByState;
  title: string;
  /**
   * The template type turns the enum into the plain strings "cms" and "custom", so a literal fits
   * without a cast and can still be compared with the enum's members.
   */
  type: `${ProgramContentType}`;
  videoContent?: { title?: string; videoId: string };
}

export interface HoursTexts {
  am: string;
  available247: string;
  available247Overrides?: ByState;
  closed: string;
  /** By the day's English name in lower case. */
  days?: Record<string, string | undefined>;
  easternTime: string;
  pm: string;
}

export interface VendorProgramsDrawerContent {
  call: string;
  continue: string;
  days: string;
  description: string;
  email: string;
  hours: string;
  operationHoursTitle: string;
  subTitle: string;
  title: string;
}

export interface ProgramsContent {
  hours?: HoursTexts;
  programs?: ProgramContent[];
  /** How a vendor's site is opened. Without it there is no drawer for vendors. */
  vendorProgramSso?: SsoLink;
  vendorProgramsDrawer?: VendorProgramsDrawerContent;
}

/** The notice that reminds students of their campus clinic. */
export interface StudentMvkContent {
  default?: {
    labels?: {
      /**
       * Two levels can be missing, the whole map and the entry of a single button, so a lookup
       * takes the form `analytics?.cancelBtn?.mobile`.
       */
      analytics?: Partial<Record<"cancelBtn" | "closeBtn" | "continueBtn", { mobile: string }>>;
      cancelBtn: string;
      continueBtn: string;
      description: string;
      header: string;
    };
  };
}

/**
 * `ssoLinks` get a record reader of their own instead of `asSsoLink`, because `ProgramContentLink`
 * adds two maps by state; `additionalParams` is therefore named by hand. The `infoItems` are
 * ordinary links and use `asSsoLink`. An empty `recordOf({})` stands where a nested record has no
 * inner field that needs a reader.
 */
const asProgramContent = recordOf<ProgramContent>({
  chatContent: recordOf({}),
  details: listOf(
    recordOf<ProgramDetailSection>({
      bulletList: asTexts,
      excludeStateLob: asTexts,
      infoList: listOf(recordOf({ infoItems: listOf(asSsoLink) })),
      stateLob: asTexts,
    }),
  ),
  phoneContent: recordOf({}),
  ssoLinks: listOf(
    recordOf<ProgramContentLink>({
      additionalParams: asAdditionalParams,
      stateLinkText: recordOf({}),
      stateUrls: recordOf({}),
    }),
  ),
  stateDescription: recordOf({}),
  stateTitle: recordOf({}),
  videoContent: recordOf({}),
});

export const asProgramsContent = recordOf<ProgramsContent>({
  hours: recordOf({ available247Overrides: recordOf({}), days: recordOf({}) }),
  programs: listOf(asProgramContent),
  vendorProgramSso: asSsoLink,
  vendorProgramsDrawer: recordOf({}),
});

/**
 * Follows the nesting down to the buttons, whose single field `mobile` is a plain string and so
 * has no reader.
 */
export const asStudentMvkContent = recordOf<StudentMvkContent>({
  default: recordOf({
    labels: recordOf({
      analytics: recordOf({ cancelBtn: recordOf({}), closeBtn: recordOf({}), continueBtn: recordOf({}) }),
    }),
  }),
});
