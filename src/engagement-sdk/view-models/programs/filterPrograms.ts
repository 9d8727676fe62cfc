/*
 * Drops displayed programs that are tied to a feature the member's set lacks, and passes the rest
 * of the answer through.
 */
import { EngagementFeatures } from "../../model/EngagementFeatures";
import type { Programs } from "../../model/programs/Program";

const featureOfProgram = new Map([
  ["CH", EngagementFeatures.PROGRAMS_CHOOSE_HEALTHY],
  ["WHRA", EngagementFeatures.PROGRAMS_WEBMD_HEALTH_RISK],
  ["YCP", EngagementFeatures.PROGRAMS_YOUR_CARE],
]);

/** Without the programs whose feature is off. */
export const filterPrograms = (list: Programs, features: ReadonlySet<string>): Programs => ({
  ...list,
  displayPrograms: list.displayPrograms.filter(({ id }) => {
    const feature = featureOfProgram.get(id);
    // An id without an entry in the map stays whatever the features are.
    return !feature || features.has(feature);
  }),
});
