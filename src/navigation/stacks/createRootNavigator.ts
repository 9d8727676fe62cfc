import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { createSwitch } from "../tree/createNavigators";
import type { Navigator } from "../tree/Navigator";
import { MedicaidHotStateNav } from "./MedicaidHotStateNav";
import { ZelbronaColdStateNav } from "./ZelbronaColdStateNav";

/** An empty page while the splash screen still covers the app. */
const LoadingScreen = () => null;

/** The whole route tree. It is built once and lives as long as the process. */
export const createRootNavigator = (context: AppContextInterface): Navigator =>
  createSwitch("LoadingScreen", {
    ColdStateNavigator: ZelbronaColdStateNav(context),
    HotStateNavigator: MedicaidHotStateNav(context),
    LoadingScreen: () => LoadingScreen,
  });
