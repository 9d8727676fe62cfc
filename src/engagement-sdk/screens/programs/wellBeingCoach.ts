/**
 * Holds the ids of the coach programs and the analytics texts that go with them. The event tables
 * further down take a program id and give the text to track for that program, or undefined where
 * the program has no such event. Three of the tables pass through `bothWays`, which adds the
 * reversed entries, so a text leads back to its id as well. That works as long as no two programs
 * in one table share a text, since the later one would overwrite the earlier.
 */
export enum WBCProgramID {
  /** The digital coach. */
  LARK = "LARK",
  /** The classic coach, by phone and chat. */
  WBC = "WBC",
  /** Both. */
  WBCLARK = "WBCLARK",
}

/**
 * The same three values under standalone names, taken from the enum so that the two cannot drift
 * apart.
 */
export const { LARK: PROGRAM_ID_LARK, WBC: PROGRAM_ID_WBC, WBCLARK: PROGRAM_ID_WBCLARK } = WBCProgramID;

/**
 * Compares exactly, so "LARK" passes and "lark" does not. Widening the values to `string` lets
 * `includes` take an arbitrary id, and a true result narrows it to the enum.
 */
export const isWellBeingCoach = (id: string): id is WBCProgramID => Object.values<string>(WBCProgramID).includes(id);

export enum WellBeingCoachAnalytics {
  WBC_CLASSIC = "pelora | programs | well-being coach | classic",
  WBC_DIGITAL = "pelora | programs | well-being coach | digital",
  WBC_TOTAL = "pelora | programs | well-being coach | total",
  PROGRAMS_WBC = "Programs - Well-being Coach",
  WBC_CLASSIC_CHAT_BUTTON = "Programs - Well-Being Coach Classic - Chat Button",
  WBC_CLASSIC_PHONE_BUTTON = "Programs - Well-Being Coach Classic - Phone Button",
  WBC_DIGITAL_LARK_SSO_ERROR = "Programs - Well-Being Coach Digital - Lark SSO Error",
  WBC_DIGITAL_LARK_SSO_SUCCESS = "Programs - Well-Being Coach Digital - Lark SSO Success",
  WBC_DIGITAL_OPEN_LARK_BUTTON = "Programs - Well-Being Coach Digital - Open Lark Button",
  WBC_TOTAL_CHAT_BUTTON = "Programs - Well-Being Coach Total - Chat Button",
  WBC_TOTAL_LARK_SSO_ERROR = "Programs - Well-Being Coach Total - Lark SSO Error",
  WBC_TOTAL_LARK_SSO_SUCCESS = "Programs - Well-Being Coach Total - Lark SSO Success",
  WBC_TOTAL_OPEN_LARK_BUTTON = "Programs - Well-Being Coach Total - Open Lark Button",
  WBC_TOTAL_PHONE_BUTTON = "Programs - Well-Being Coach Total - Phone Button",
  WBC_TOTAL_SEND_BUTTON = "Programs - Well-Being Coach Total - Send Button",
}

/** The analytics text of one event, for the coach programs that have it. */
export type CoachEvent = Partial<Record<WBCProgramID, WellBeingCoachAnalytics>>;

/** The table also gives the program's id for its text. */
const bothWays = (event: CoachEvent): CoachEvent & Partial<Record<WellBeingCoachAnalytics, WBCProgramID>> => ({
  ...event,
  ...Object.fromEntries(Object.entries(event).map(([id, text]) => [text, id])),
});

/** The name of the program's page. */
export const ProgramId = bothWays({
  LARK: WellBeingCoachAnalytics.WBC_DIGITAL,
  WBC: WellBeingCoachAnalytics.WBC_CLASSIC,
  WBCLARK: WellBeingCoachAnalytics.WBC_TOTAL,
});

/**
 * LARK has no entry, so looking it up gives undefined and the caller must cope with that.
 */
export const chatPressed: CoachEvent = {
  WBC: WellBeingCoachAnalytics.WBC_CLASSIC_CHAT_BUTTON,
  WBCLARK: WellBeingCoachAnalytics.WBC_TOTAL_CHAT_BUTTON,
};

export const phonePressed: CoachEvent = {
  WBC: WellBeingCoachAnalytics.WBC_CLASSIC_PHONE_BUTTON,
  WBCLARK: WellBeingCoachAnalytics.WBC_TOTAL_PHONE_BUTTON,
};

/**
 * The mirror case of the chat and phone tables: here WBC is the one without an entry.
 */
export const linkPressed: CoachEvent = {
  LARK: WellBeingCoachAnalytics.WBC_DIGITAL_OPEN_LARK_BUTTON,
  WBCLARK: WellBeingCoachAnalytics.WBC_TOTAL_OPEN_LARK_BUTTON,
};

// For a host that signs on to the digital coach: only it learns the outcome.
export const SSOSuccess = bothWays({
  LARK: WellBeingCoachAnalytics.WBC_DIGITAL_LARK_SSO_SUCCESS,
  WBCLARK: WellBeingCoachAnalytics.WBC_TOTAL_LARK_SSO_SUCCESS,
});

/**
 * For example, `SSOError.LARK` gives the Digital error text, and indexing the table with that text
 * gives "LARK" again.
 */
export const SSOError = bothWays({
  LARK: WellBeingCoachAnalytics.WBC_DIGITAL_LARK_SSO_ERROR,
  WBCLARK: WellBeingCoachAnalytics.WBC_TOTAL_LARK_SSO_ERROR,
});
