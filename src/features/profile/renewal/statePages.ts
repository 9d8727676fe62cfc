/*
 * Turns the differing labels of the states into one shape, `StatePage`, so that a single view can
 * draw them all. Each entry of `statePages` is a function of the labels that picks and orders a
 * state's ways to renew, mostly through `toPage`. `getStatePageName` finds the entry's name for a
 * member and gives undefined for a state without one, which the caller must replace. A further
 * state needs both an entry and a line in `namesByState`.
 */
import type { LabelTree } from "../../../labels/types";
import { type MemberContext, StateLob } from "../../../types";

type Labels = LabelTree["profile"]["renewalBenefits"];

/** A text with at most one link, which goes where it says "%1". */
export interface Sentence {
  /**
   * `website` is the text shown, `url` the address opened.
   */
  link?: { phoneNumber: string } | { url: string; website: string };
  text: string;
}

/** What one state says in its own way. Where it has no `subheader` or date `title`, the generic one applies. */
export interface StatePage {
  /**
   * When absent, the view leaves out the whole section.
   */
  changedInfo?: Sentence;
  /** A list has bullets, even a list of one. */
  howToRenew: { content: Sentence[] | string; title: string };
  renewalDate: { content: string; title?: string };
  subheader?: string;
}

const withPhone = (text: string, phoneNumber: string): Sentence => ({ link: { phoneNumber }, text });
/**
 * The shown name comes before the address. Both are strings, so the compiler wouldn't notice a
 * swap.
 */
const withWebsite = (text: string, website: string, url: string): Sentence => ({ link: { url, website }, text });

/**
 * Fits any state whose labels use these two keys, as `online` does for its three.
 */
const call = (options: Record<"call" | "callNumber", string>) => withPhone(options.call, options.callNumber);
const online = (options: Record<"online" | "onlineLink" | "onlineWebsite", string>) =>
  withWebsite(options.online, options.onlineWebsite, options.onlineLink);

/**
 * `Options` is inferred from the labels passed in, so a state's callback can use only options that
 * its labels have.
 */
interface StateLabels<Options> {
  changedInfo: { content: string; contentNumber?: string };
  howToRenew: { options: Options; title: string };
  renewalDate: { content: string };
}

/**
 * Takes over only the `content` of the renewal date. A state whose labels may hold more, such as a
 * `title`, has to put the whole object back after the spread, as `RenewalGa` does.
 */
function toPage<Options>(
  { changedInfo, howToRenew, renewalDate }: StateLabels<Options>,
  getContent: (options: Options) => Sentence[] | string,
): StatePage {
  // Without a `contentNumber` the link would have an empty number, so a state that refers to a
  // website here must replace `changedInfo`, as `RenewalTx` does.
  return {
    changedInfo: withPhone(changedInfo.content, changedInfo.contentNumber ?? ""),
    howToRenew: { content: getContent(howToRenew.options), title: howToRenew.title },
    renewalDate: { content: renewalDate.content },
  };
}

/**
 * Stands outside the table so that the Alliance's entry can call it and change only the subheader.
 */
const RenewalDcHealthyFamily = ({ DC }: Labels) =>
  toPage(DC, (options) => [
    { text: options.mail },
    call(options),
    withPhone(options.fax, options.faxNumber),
    withWebsite(options.visit, options.visitWebsite, options.websiteLink),
  ]);

export const statePages = {
  /** For a state without a page of its own. */
  RenewalGeneric: ({ howToRenew, renewalDate }) => ({
    howToRenew: { content: howToRenew.unknownState, title: howToRenew.title },
    renewalDate: { content: renewalDate.content },
  }),
  RenewalDcAlliance: (labels) => ({
    ...RenewalDcHealthyFamily(labels),
    subheader: labels.DC.healthcareAlliance.subheader.content,
  }),
  RenewalDcHealthyFamily,
  RenewalGa: ({ GA }) => ({
    ...toPage(GA, (options) => [online(options), { text: options.paper }, call(options)]),
    renewalDate: GA.renewalDate,
  }),
  // Passes the text on by itself rather than in a list, so the page shows a paragraph without a
  // bullet.
  RenewalIa: ({ IA }) => toPage(IA, (options) => options.form),
  RenewalMd: ({ MD }) =>
    toPage(MD, (options) => [
      online(options),
      call(options),
      withWebsite(options.mobile, options.mobileWebsite, options.mobileLink),
    ]),
  RenewalNj: ({ NJ }) => toPage(NJ, (options) => [{ text: options.form }, call(options), online(options)]),
  RenewalTx: ({ TX }) => ({
    ...toPage(TX, (options) => [online(options)]),
    changedInfo: withWebsite(TX.changedInfo.content, TX.changedInfo.contentWebsite, TX.changedInfo.contentUrl),
  }),
  RenewalWa: ({ WA }) => toPage(WA, (options) => [online(options), call(options)]),
} satisfies Record<string, (labels: Labels) => StatePage>;

/**
 * `satisfies` checks the entries without widening their keys, so this is the exact union of names
 * and a mistyped one in `namesByState` doesn't compile.
 */
export type StatePageName = keyof typeof statePages;

/**
 * `Partial` makes a lookup possibly undefined, which forces callers to deal with a state that
 * isn't listed.
 */
const namesByState: Partial<Record<string, StatePageName>> = {
  [StateLob.DC]: "RenewalDcHealthyFamily",
  [StateLob.GA]: "RenewalGa",
  [StateLob.IA]: "RenewalIa",
  [StateLob.MD]: "RenewalMd",
  [StateLob.NJ]: "RenewalNj",
  [StateLob.TX]: "RenewalTx",
  [StateLob.WA]: "RenewalWa",
};

/** The class ids of DC's Healthcare Alliance contain "IA", which has nothing to do with Iowa. */
export const getStatePageName = ({ classId, stateLob }: MemberContext): StatePageName | undefined =>
  stateLob === StateLob.DC && classId?.includes("IA") ? "RenewalDcAlliance" : namesByState[stateLob ?? ""];
