import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { createSwitch } from "../tree/createNavigators";
import type { Navigator } from "../tree/Navigator";
import { laterPages } from "./laterPages";
import { ZelbronaColdStateNav } from "./ZelbronaColdStateNav";

/** Shows while the splash screen still covers the app, and while the logout of an absent member is under way. */
export const EMPTY_PAGE = "LoadingScreen";
const LoadingScreen = () => null;

/** The whole route tree. It is built once and lives as long as the process. */
export function createRootNavigator(context: AppContextInterface): Navigator {
  const later = laterPages(context);
  return createSwitch(EMPTY_PAGE, {
    ColdStateNavigator: ZelbronaColdStateNav(context, later),
    HotStateNavigator: later.navigator("HotStateNavigator", "tabs"),
    [EMPTY_PAGE]: () => LoadingScreen,
  });
}
