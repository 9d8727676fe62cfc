import type { ErrorRecord } from "../../types";

export type FiledError = ErrorRecord & { errorCode: string };

/** Records by error code. A map, so that a code from the server never meets an inherited key. */
export type ErrorTable = Map<string, FiledError>;

/**
 * Files each record under its code, or once under each code of its list. A later record replaces an earlier one whole.
 * What isn't a list, and records without a code, are skipped.
 */
export function fileErrors(table: ErrorTable, records: unknown): ErrorTable {
  if (!Array.isArray(records)) return table;
  for (const record of records as (ErrorRecord | null | undefined)[]) {
    for (const errorCode of [record?.errorCode].flat()) {
      if (typeof errorCode === "string") table.set(errorCode, { ...record, errorCode });
    }
  }
  return table;
}
