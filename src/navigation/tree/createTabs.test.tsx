/*
 * Renders one page inside tabs under window insets set by hand and reads the bottom inset from the
 * page's own context.
 */
import { NavigationContainer } from "@react-navigation/native";
import { render, screen } from "@testing-library/react-native";
import { useContext } from "react";
import { Text } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { createTabs } from "./createTabs";

const Page = () => <Text>{useContext(SafeAreaInsetsContext)?.bottom}</Text>;

test("a page above the tab bar knows of the phone's own bar, for the sheets that it opens over both", () => {
  const Tabs = createTabs({ first: "Home", routes: { Home: () => Page }, tabBar: () => null });
  render(
    <SafeAreaInsetsContext value={{ bottom: 48, left: 0, right: 0, top: 24 }}>
      <NavigationContainer>
        <Tabs />
      </NavigationContainer>
    </SafeAreaInsetsContext>,
  );
  // `OwnArea` sets up a new `SafeAreaProvider` but hands the outer insets on beneath it, so 48
  // must arrive unchanged.
  expect(screen.getByText("48")).toBeOnTheScreen();
});
