import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { TabBar } from "../tabBar/TabBar";
import { createTabs } from "../tree/createTabs";
import { MedicaidHotStateMoreMenuNav } from "./MedicaidHotStateMoreMenuNav";
import { MedicaidIdCardNav } from "./MedicaidIdCardNav";
import { ZelbronaDashboardNav } from "./ZelbronaDashboardNav";
import { ZelbronaFindCareNav } from "./ZelbronaFindCareNav";
import { ZelbronaPharmacyNav } from "./ZelbronaPharmacyNav";

/** What a signed-in member sees. Whether there is a Pharmacy tab at all is settled when the app starts. */
export const MedicaidHotStateNav = (context: AppContextInterface) =>
  createTabs({
    first: "Home",
    routes: {
      Home: ZelbronaDashboardNav(context),
      "ID Card": MedicaidIdCardNav(),
      "Find Care": ZelbronaFindCareNav(context),
      ...(context.features.isRendered("PHARMACY") && { Pharmacy: ZelbronaPharmacyNav(context) }),
      More: MedicaidHotStateMoreMenuNav(context),
    },
    tabBar: (props) => <TabBar {...props} />,
    options: { popToTopOnBlur: true },
  });
