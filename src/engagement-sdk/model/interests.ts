/*
 * Describes the member's interests, grouped by type, and the content that supplies their icons and
 * display texts. The stored record is an update request plus its date, so both share one shape.
 * Interests and their content both carry a `code`.
 */
import { asFlag, listOf, recordOf } from "../utils/readers";

export interface Interest {
  code: string;
  isSelected?: boolean;
  value?: string;
}

export interface InterestType {
  interests: Interest[];
  /** The group's name, such as "Physical". */
  type: string;
}

export interface UpdateInterestsRequest {
  hasAnswered?: boolean;
  hasDismissed?: boolean;
  interestTypes: InterestType[];
}

export interface InterestsRecord extends UpdateInterestsRequest {
  dateOfLastUpdate?: string;
}

/**
 * `content` sits beside the stored fields and has no reader in `asInterestsRecord`.
 */
export interface MemberInterests<Content = InterestsContent> extends InterestsRecord {
  /** What the caller passed in. */
  content?: Content;
}

export interface InterestContent {
  adobeTag: string;
  code: string;
  icon: string;
  value: string;
}

export interface InterestsContent {
  interests?: InterestContent[];
}

/**
 * The three yes-or-no fields are given `asFlag` explicitly, down to `isSelected` inside each
 * group; a new flag needs its own entry here.
 */
export const asInterestsRecord = recordOf<InterestsRecord>({
  hasAnswered: asFlag,
  hasDismissed: asFlag,
  interestTypes: listOf(recordOf({ interests: listOf(recordOf({ isSelected: asFlag })) })),
});

export const asInterestsContent = recordOf<InterestsContent>({ interests: listOf(recordOf({})) });
