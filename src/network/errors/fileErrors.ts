import { isRecord } from "../../app/shared/merge";
import type { ErrorRecord } from "../../types";

export type FiledError = ErrorRecord & { errorCode: string };

/** Records by error code. A map, so that a code from the server never meets an inherited key. */
export type ErrorTable = Map<string, FiledError>;

/** Anything but texts in their places would stop the app when the member is told. */
function canBeShown({ errorMessage, errorTitle, links, ...buttons }: ErrorRecord) {
  const { primaryButtonTitle, secondaryButtonTitle, tertiaryButtonTitle } = buttons;
  const texts = [errorMessage, errorTitle, primaryButtonTitle, secondaryButtonTitle, tertiaryButtonTitle];
  const areLinksFine = !links || (Array.isArray(links) && links.every((link) => isRecord(link) && isText(link.text)));
  return areLinksFine && texts.every(isText);
}

const isText = (value: unknown) => value == null || typeof value === "string";

/**
 * Files each record under its code, or once under each code of its list. A later record replaces an earlier one whole.
 * What isn't a list, and records without a code or with other things than texts, are skipped.
 */
export function fileErrors(table: ErrorTable, records: unknown): ErrorTable {
  if (!Array.isArray(records)) return table;
  for (const record of records as (ErrorRecord | null | undefined)[]) {
    if (!record || !canBeShown(record)) continue;
    for (const errorCode of [record.errorCode].flat()) {
      if (typeof errorCode === "string") table.set(errorCode, { ...record, errorCode });
    }
  }
  return table;
}
