/*
 * Builds a fixed points incentive record in English, turning groups of activity codes into program
 * entries with a status and a reporting flag.
 */
import { inEnglish } from "../localized";
import { type ActivityCode, exams, maternity, moneySkills, rewardActivities, telehealth } from "./rewardActivities";

const RENEWAL = "2021-01-01";
const texts = rewardActivities(inEnglish);

/**
 * The activity texts are spread in the middle: they could override the first three fields but not
 * those after them.
 */
const program = (activityCode: ActivityCode, isSelfReported: boolean, status = "NOT_COMPLETED") => ({
  isGatekeeper: false,
  renewalDate: RENEWAL,
  cardType: "ss",
  ...texts[activityCode],
  dollarAmount: 150,
  frequency: "per year",
  isSelfReported,
  status,
  activityCode,
});

const selfReported = (...codes: ActivityCode[]) => codes.map((code) => program(code, true));
const partnerReported = (...codes: ActivityCode[]) => codes.map((code) => program(code, false));
const completed = (...codes: ActivityCode[]) => codes.map((code) => program(code, true, "COMPLETED"));

/**
 * The health assessment is the only gatekeeper and has its renewal date cleared, so its overrides
 * must follow the spread. The completed group also counts as self-reported.
 */
export const incentives = {
  earnedDollarAmount: 0,
  dollarAmountCap: 150,
  renewalDate: RENEWAL,
  rewardType: "POINTS",
  programs: [
    { ...program("CMPLT_WMD_HLTH_ASMT", true), isGatekeeper: true, renewalDate: undefined },
    ...selfReported(...exams),
    ...partnerReported(
      ...telehealth,
      "VANGUARDEM",
      "VANGUARDRR",
      "VANGUARDCALC",
      "MYSTRENGTH_VNDR",
      "EXOS_VNDR",
      ...maternity,
    ),
    ...selfReported("MNTLY_ACT", "NUTRITION", "SLEEP"),
    ...partnerReported("WWCOMP", "NSCOMP"),
    ...completed("FRST_LGN", "VW_CNT", "ENRL_PLN", "CMPLTD_PLN", "DVC_CNCTD"),
    ...partnerReported(...moneySkills),
  ],
};
