import { type ErrorRecord, Languages } from "../../types";
import { type ErrorTable, type FiledError, fileErrors } from "./fileErrors";

export { type ErrorTable, type FiledError, fileErrors };

/** The built-in error records of one language, loaded on the first call. */
export function getErrorCatalogue(language: Languages): readonly ErrorRecord[] {
  return language === Languages.ES
    ? (require("./spanish") as typeof import("./spanish")).spanishErrors
    : (require("./english") as typeof import("./english")).englishErrors;
}

let english: ErrorTable | undefined;

/** The English record of a code; of "500" when there is none. */
export function getBuiltInError(code: string): FiledError {
  english ??= fileErrors(new Map(), getErrorCatalogue(Languages.EN));
  return (english.get(code) ?? english.get("500")) as FiledError;
}
