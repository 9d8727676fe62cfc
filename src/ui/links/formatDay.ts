import { Languages } from "../../types";
import { dateSuffix } from "./dateSuffix";

/** "23rd" in English; Spanish names a day by its number alone. */
export const formatDay = (day: number | string, language: Languages) =>
  language === Languages.EN ? `${day}${dateSuffix(Number(day))}` : String(day);
