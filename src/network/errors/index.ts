import { type ErrorRecord, Languages } from "../../types";
import { type ErrorTable, type FiledError, fileErrors } from "./fileErrors";

export { type ErrorTable, type FiledError, fileErrors };

/** The built-in error records of one language, loaded on the first call. */
export function getErrorCatalogue(language: Languages): readonly ErrorRecord[] {
  return language === Languages.ES
    ? (require("./spanish") as typeof import("./spanish")).spanishErrors
    : (require("./english") as typeof import("./english")).englishErrors;
}

/** The record of a code; of "500" when there is none. */
export const findError = (catalogue: ErrorTable, code: string): FiledError =>
  (catalogue.get(code) ?? catalogue.get("500")) as FiledError;
