import { addresses } from "./addresses";
import { filters } from "./filters";
import { medicalProfile } from "./medicalProfile";
import { orderCards } from "./orderCards";
import { prescriptions } from "./prescriptions";
import { sharedForms } from "./sharedForms";

/** One page for each topic of `features/common`. */
export const common = { sharedForms, filters, addresses, prescriptions, orderCards, medicalProfile };
