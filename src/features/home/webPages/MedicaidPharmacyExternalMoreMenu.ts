import { InAppBrowserActions } from "../../../navigation/actions";
import { MedicaidPharmacyExternal } from "./MedicaidPharmacyExternal";

/** The same page, opened from the More menu. */
export class MedicaidPharmacyExternalMoreMenu extends MedicaidPharmacyExternal {
  protected backAction = InAppBrowserActions.BACK_TO_MOREMENU_PRESSED;
}
