/*
 * Builds a route tree of placeholder pages under a switch that names the empty page first. The
 * logged-out side is a stack of one page, and the member's side is a set of five tabs, each again
 * a stack of one page, drawn with the standard bottom tab bar.
 */
import { BottomTabBar } from "@react-navigation/bottom-tabs";
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { createStack, createSwitch, createTabs } from "../tree/createNavigators";
import type { Navigator } from "../tree/Navigator";
import { placeholder } from "./placeholder";

const LoadingScreen = () => null;

/** The whole route tree: the empty page under the splash screen, the logged-out stack and the member's tabs. */
export function createRootNavigator(_context: AppContextInterface): Navigator {
  const single = (name: string) => createStack({ first: name, routes: { [name]: placeholder(name) } });
  return createSwitch("LoadingScreen", {
    ColdStateNavigator: single("Login"),
    HotStateNavigator: createTabs(
      "Home",
      {
        Home: single("Dashboard"),
        "ID Card": single("ViewIdCard"),
        "Find Care": single("FindCare"),
        Pharmacy: single("PharmacyLandingPage"),
        More: single("MoreMenuHot"),
      },
      (props) => <BottomTabBar {...props} />,
    ),
    // The outer function is the loader that the tree expects; the inner one is the component,
    // which draws nothing.
    LoadingScreen: () => LoadingScreen,
  });
}
