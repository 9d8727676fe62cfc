import type { VendorProgram } from "../../../model/programs/Program";
import { textOf } from "../../../utils/answers";

/** Some documents end their labels in a colon already. */
const labelled = (label: string | undefined, text: string) => `${textOf(label).replace(/:\s*$/, "")}: ${text}`;

/** The opening hours of all of a partner's contacts; none unless the very first entry has days. */
export function getVendorHourLines({ contact }: VendorProgram, labels?: { days?: string; hours?: string }): string[] {
  if (!contact?.[0]?.hours_of_operation[0]?.days) return [];
  return contact
    .flatMap(({ hours_of_operation }) => hours_of_operation)
    .flatMap(({ closes, days, opens, timezone }) => [
      ...(days ? [labelled(labels?.days, days)] : []),
      ...(opens && closes ? [labelled(labels?.hours, `${opens} - ${closes} ${textOf(timezone)}`.trim())] : []),
    ]);
}
