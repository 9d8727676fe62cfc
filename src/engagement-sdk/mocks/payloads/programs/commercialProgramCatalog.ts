/*
 * Assembles the commercial catalog, in English only, from its records, the shared labels and the
 * partner sign-on.
 */
import { inEnglish } from "../localized";
import { signOnFor } from "../ssoLinks";
import { catalogLabels, vendorDrawerLabels } from "./catalogLabels";
import { commercialPrograms } from "./commercialPrograms";

/**
 * There is no EN or ES level here, unlike in programCatalog, so readers take programs straight
 * from this object.
 */
export const commercialProgramCatalog = {
  programs: commercialPrograms,
  ...catalogLabels(inEnglish),
  vendorProgramSso: signOnFor("peloraHealthSSO", "PARTNER"),
  vendorProgramsDrawer: vendorDrawerLabels(
    inEnglish,
    "Your employer offers this program through a partner. Its own privacy rules apply on its site.",
  ),
};
