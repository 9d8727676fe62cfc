import { SurveyType } from "../../../types";
import type { SurveyEntry } from "./ConversationEntry";

const YES = /^(yes|s[ií])$/i;
const NO = /^no$/i;

/** The option behind a pressed button. The Yes and No buttons are in the app's language, the options in the survey's. */
export function findOption({ options, surveyType }: SurveyEntry, caption: string) {
  const meaning = surveyType === SurveyType.BOOLEAN ? [YES, NO].find((words) => words.test(caption)) : undefined;
  return options.find(({ text = "" }) => text === caption || meaning?.test(text));
}
