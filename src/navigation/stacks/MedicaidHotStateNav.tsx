import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { TabBar } from "../tabBar/TabBar";
import { createTabs } from "../tree/createTabs";
import { MedicaidHotStateMoreMenuNav } from "./MedicaidHotStateMoreMenuNav";
import { MedicaidIdCardNav } from "./MedicaidIdCardNav";
import { ZelbronaDashboardNav } from "./ZelbronaDashboardNav";
import { ZelbronaFindCareNav } from "./ZelbronaFindCareNav";
import { ZelbronaPharmacyNav } from "./ZelbronaPharmacyNav";

/** What a signed-in member sees. The routes serve every member; the tab bar leaves out Pharmacy for those without it. */
export const MedicaidHotStateNav = (context: AppContextInterface) =>
  createTabs({
    first: "Home",
    routes: {
      Home: ZelbronaDashboardNav(context),
      "ID Card": MedicaidIdCardNav(),
      "Find Care": ZelbronaFindCareNav(context),
      Pharmacy: ZelbronaPharmacyNav(context),
      More: MedicaidHotStateMoreMenuNav(context),
    },
    tabBar: (props) => <TabBar {...props} />,
    options: { popToTopOnBlur: true },
  });
