/*
 * Joins a member's progress in the reward programs with the content entries of the same code and
 * turns each pair into data for display. One path splits the described programs into ordinary ones
 * and those of the lark group, whose points are added up into a summary; the other keeps
 * everything in one flat list. Both find their entries with findEntry, and the wording of single
 * programs comes from getTexts, while the lark summary fills its template from the sums.
 */
import { expectList, expectPart } from "../../api/errors";
import type { RewardProgramsAnswer } from "../../api/tables/rewardsApi";
import type { Language } from "../../content/Language";
import {
  type AboutRewards,
  isFirstCheckIn,
  type LarkAboutRewards,
  LarkRewardProgram,
  type PlainRewardProgram,
  type RewardProgram,
  type RewardProgramProgress,
} from "../../model/rewards/AboutRewards";
import type { RewardProgramContent, RewardsCmsDocument } from "../../model/rewards/RewardsCmsDocument";
import { equalsIgnoringCase, pick, recordsOf, textOf, wholeNumberOf } from "../../utils/answers";
import { apiDateOrStringToDateTime, formatApiDate } from "../../utils/dates";
import { fillTemplate } from "../../utils/fillTemplate";
import { listReader, type TransformContext } from "../transforming";

interface DescribedProgram {
  program: RewardProgramProgress;
  entry: RewardProgramContent;
}

const list = listReader("RewardsTransformer");

const checkInsCompleted: Record<Language, string> = { EN: "Check-ins Completed", ES: "registros completados" };

/** The ways to earn points. A program that the content doesn't describe is left out. */
export function transformAboutRewards(
  answer: RewardProgramsAnswer,
  content: RewardsCmsDocument,
  language: Language,
): AboutRewards {
  expectPart(content?.howToEarnRewardsPoints, "howToEarnRewardsPoints");
  const all = recordsOf(expectList(answer.programs, "programs"));
  // Returning an empty array drops the program, so every later step can rely on entry being set.
  const described = all.flatMap((program) => {
    const entry = findEntry(program, content);
    return entry ? [{ program, entry }] : [];
  });
  // Searches all programs, not just the described ones, so a finished first check-in counts even
  // when the content has no entry for it. It has to be known before any check-in is converted,
  // because each of them receives it, wherever the first one stands in the answer.
  const isFirstCheckInFinished = all.some(
    (each) => isLark(each) && isFirstCheckIn(each.programCd) && each.achievedDate,
  );
  const lark = described.filter(({ program }) => isLark(program));
  const checkIns = lark.map((each) => toLarkProgram(each, isFirstCheckInFinished, language));
  return {
    programs: described.filter(({ program }) => !isLark(program)).map((each) => toRewardProgram(each, content)),
    lark: lark.length ? toLarkSummary(lark, checkIns, content) : undefined,
  };
}

/** Every program as one flat list, described or not. */
export const transformRewardPrograms = (
  answer: RewardProgramsAnswer,
  content: RewardsCmsDocument,
  context: TransformContext,
): PlainRewardProgram[] =>
  list(answer.programs, "dCSPrograms", context).map((program) => {
    // May be undefined here. The program then stays in the list with an empty frequency, while the
    // texts that come from the shared templates are still filled.
    const programContent = findEntry(program, content);
    return {
      ...program,
      programContent,
      rewardData: {
        ...getTexts(program, programContent, content),
        amount: program.programPoints,
        status: program.achievedDate ? "COMPLETED" : "INPROGRESS",
      },
    };
  });

function toRewardProgram({ program, entry }: DescribedProgram, content: RewardsCmsDocument): RewardProgram {
  // alreadyEarned is taken out because this model carries it as alreadyEarnedString; the other
  // texts keep their names.
  const { alreadyEarned, ...texts } = getTexts(program, entry, content);
  return {
    ...texts,
    content,
    programContent: entry,
    programCd: program.programCd,
    programTitle: entry.title,
    pointsEarned: wholeNumberOf(program.pointsEarned),
    completedDate: getAchievedDate(program),
    programDescription: entry.description,
    programPoints: wholeNumberOf(program.programPoints),
    programPointsDescription: program.programPeriod,
    programActionTitle: entry.actionTitle,
    programActionType: entry.actionType,
    totalPoints: wholeNumberOf(program.totalPoints),
    programFrequency: program.frequency,
    ssoLinks: recordsOf(entry.ssoLinks)[0],
    alreadyEarnedString: alreadyEarned,
    isComplete: Boolean(program.achievedDate),
    amount: wholeNumberOf(program.programPoints),
  };
}

function toLarkProgram({ program, entry }: DescribedProgram, isFirstCheckInFinished: boolean, language: Language) {
  const { counter, maxCounter } = program;
  const ssoLink = recordsOf(entry.ssoLinks)[0];
  // The counter is capped at maxCounter, so 20 check-ins of 15 read "15/15". Without a maxCounter,
  // or with 0, there is no such text. The entry's description also serves as the frequency, which
  // toLarkSummary reads back.
  return new LarkRewardProgram({
    ...pick(program, "programCd", "programPoints", "counter", "maxCounter"),
    ...pick(entry, "title", "description", "actionType"),
    checkinsCompleted: maxCounter
      ? `${Math.min(wholeNumberOf(counter), maxCounter)}/${maxCounter} ${checkInsCompleted[language]}`
      : undefined,
    achievedDate: getAchievedDate(program),
    actionTitle: ssoLink?.lnkText,
    ssoLink,
    frequencyDescription: entry.description,
    quarterStart: apiDateOrStringToDateTime(program.quarterStart),
    quarterEnd: apiDateOrStringToDateTime(program.quarterEnd),
    isFirstCheckInFinished,
  });
}

/**
 * Needs at least one program, since programs[0] is read unchecked; the caller makes sure by
 * testing lark.length. Both lists hold the same programs, before and after conversion.
 */
function toLarkSummary(
  lark: DescribedProgram[],
  programs: LarkRewardProgram[],
  content: RewardsCmsDocument,
): LarkAboutRewards {
  // A missing number counts as 0. Programs worth 25 and 10 points give 35.
  const sum = (name: "pointsEarned" | "programPoints" | "totalPoints") =>
    lark.reduce((total, { program }) => total + wholeNumberOf(program[name]), 0);
  const texts = content.howToEarnRewardsPoints;
  const group = recordsOf(texts?.groups).find(isLark);
  // The first check-in speaks for the whole group: with "annually" and the unit "points",
  // pointsText becomes " points annually", leading space included.
  const frequency = textOf(programs[0].frequencyDescription);
  return {
    content,
    pointsEarned: sum("pointsEarned"),
    description: textOf(group?.description),
    programPoints: sum("programPoints"),
    title: textOf(group?.title),
    programs,
    totalPoints: sum("totalPoints"),
    frequency,
    alreadyEarnedString: fillTemplate(texts?.pointsEarned, { "{points}": sum("pointsEarned") }),
    pointsText: ` ${textOf(texts?.points)} ${frequency}`,
  };
}

/**
 * Fills the templates for one program, described or not. For 25 points and "year",
 * "[[totalPoints]] a [[frequency]]" becomes "25 a year". The status text stays empty until there
 * is an achieved date.
 */
function getTexts(
  program: RewardProgramProgress,
  entry: RewardProgramContent | undefined,
  content: RewardsCmsDocument,
) {
  const texts = content.howToEarnRewardsPoints;
  return {
    alreadyEarned: fillTemplate(texts?.pointsEarned, { "{points}": wholeNumberOf(program.pointsEarned) }),
    frequency: fillTemplate(entry?.pointsPeriod, {
      "[[totalPoints]]": wholeNumberOf(program.totalPoints),
      "[[frequency]]": program.frequency,
    }),
    pointsText: textOf(texts?.points),
    statusText: program.achievedDate ? fillTemplate(texts?.completed, { "{date}": getAchievedDate(program) }) : "",
  };
}

/**
 * Codes must match exactly, including case, and the first of several equal entries wins.
 */
const findEntry = ({ programCd }: RewardProgramProgress, content: RewardsCmsDocument) =>
  recordsOf(content.howToEarnRewardsPoints?.programs).find(({ code }) => code === programCd);

/**
 * Accepts programs as well as content groups, and ignores case: "LARK" and "Lark" are the same
 * group.
 */
const isLark = ({ groupCode }: { groupCode?: string }) => equalsIgnoringCase(groupCode, "lark");

const getAchievedDate = ({ achievedDate }: RewardProgramProgress) =>
  achievedDate ? formatApiDate(achievedDate) : undefined;
