/*
 * Lists the reward programs with their points, limits and frequency. A shared builder gives each
 * one zero earned points and an empty period; spreads then override single fields, and the first
 * group also gets a period text.
 */
import { checkIns } from "./rewardActivities";

const program = (
  programCd: string,
  programPoints: number,
  totalPoints: number,
  frequency: string,
  maxCounter?: number,
) => ({
  programCd,
  pointsEarned: 0,
  programPoints,
  programPeriod: "",
  totalPoints,
  frequency,
  maxCounter,
});

/**
 * Reads frequency and totalPoints from the finished program, so it must run after they are set:
 * VW_CNT becomes "each year, 25 points at most".
 */
const withPeriod = <T extends ReturnType<typeof program>>(each: T) => ({
  ...each,
  programPeriod: `each ${each.frequency}, ${each.totalPoints} points at most`,
});

/**
 * Relies on the order of checkIns: the first code is yearly, the second has a counter limit of 15,
 * and the remaining three have 25.
 */
const [firstCheckIn, firstQuarter, ...laterQuarters] = checkIns;
const checkInPrograms = [
  program(firstCheckIn, 10, 10, "year"),
  program(firstQuarter, 25, 25, "quarter", 15),
  ...laterQuarters.map((code) => program(code, 25, 25, "quarter", 25)),
];

const yearly = (...codes: string[]) => codes.map((code) => program(code, 25, 25, "year", 25));

/**
 * Programs outside the inner list skip withPeriod and keep the empty programPeriod.
 */
export const rewardPrograms = {
  programs: [
    ...[
      { ...program("VW_CNT", 5, 25, "year"), pointsEarned: 15 },
      program("DVC_CNCTD", 15, 15, "year"),
      program("ENRL_PLN", 10, 40, "quarter"),
      program("CMPLTD_PLN", 100, 400, "quarter"),
      { ...program("FRST_LGN", 10, 10, "year"), pointsEarned: 10, achievedDate: "2021-01-01" },
      program("CMPLT_WMD_HLTH_ASMT", 75, 75, "year"),
      program("MNTLY_ACT", 10, 120, "month"),
      ...checkInPrograms.map((each) => ({ ...each, groupCode: "LARK" })),
    ].map(withPeriod),
    program("MMOGRM", 10, 10, "year", 15),
    program("COLO_CANCER_SCRN", 25, 25, "quarter", 25),
    ...yearly(
      "EYEEXAM",
      "DENTALEXAM",
      "CHOLESTRLEXAM",
      "WELLWOMANLEXAM",
      "MEDICTNADHERENCE",
      "BIOMETRICS",
      "PRE-DIABETES",
      "EAP_VNDR",
      "MYSTRENGTH_VNDR",
      "EXOS_VNDR",
      "STDSOFCARE",
    ),
    ...["JOIN_CHALLENGE", "COMPL_CHALLENGE", "WIN_CHALLENGE"].map((code) => program(code, 5, 25, "year")),
    ...["SLEEP", "NUTRITION"].map((code) => program(code, 5, 25, "daily")),
    ...yearly("ADLTWELNS", "FLUSHOT"),
  ],
};
