import { RenewalBenefits } from "../../features/profile/renewal/RenewalBenefits";
import { type StatePageName, statePages } from "../../features/profile/renewal/statePages";
import type { Exhibits } from "../Exhibit";

/** The sample member's plan is Iowa's: this is where the other states' pages can be seen. */
export const renewal: Exhibits = Object.fromEntries(
  Object.keys(statePages).map((page) => [page, () => <RenewalBenefits page={page as StatePageName} />]),
);
