import {
  type BottomTabBarProps,
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from "@react-navigation/bottom-tabs";
import { type ReactNode, useContext } from "react";
import { Platform } from "react-native";
import { SafeAreaInsetsContext, SafeAreaProvider } from "react-native-safe-area-context";
import { enableScreens } from "react-native-screens";
import { contentOf, describe } from "./createNavigators";
import type { Navigator } from "./Navigator";

// Without it the keyboard reaches the controls of hidden tabs in a browser.
if (Platform.OS === "web") enableScreens(true);

/** What is around the tabs gives the colour. */
const sceneStyle = { backgroundColor: "transparent" };

/**
 * A tab bar along the bottom keeps clear of the phone's own bar; pages above it have nothing to avoid there. The sheets
 * that they open lie over both, so the insets in the context stay the window's.
 */
function OwnArea({ children }: { children: ReactNode }) {
  const insets = useContext(SafeAreaInsetsContext);
  return (
    <SafeAreaProvider>
      <SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>
    </SafeAreaProvider>
  );
}

const inOwnArea = ({ children }: { children: ReactNode }) => <OwnArea>{children}</OwnArea>;

interface TabOptions extends Pick<Navigator, "first" | "routes"> {
  tabBar: (props: BottomTabBarProps) => ReactNode;
  options?: BottomTabNavigationOptions;
}

export function createTabs({ first, routes, tabBar, options }: TabOptions): Navigator {
  const Tabs = createBottomTabNavigator();
  const screens = Object.entries(routes).map(([name, target]) => (
    <Tabs.Screen key={name} name={name} {...contentOf(target)} />
  ));
  return describe({ first, kind: "tabs", routes }, () => (
    <Tabs.Navigator
      initialRouteName={first}
      tabBar={tabBar}
      screenLayout={inOwnArea}
      screenOptions={{ headerShown: false, sceneStyle, ...options }}
    >
      {screens}
    </Tabs.Navigator>
  ));
}
