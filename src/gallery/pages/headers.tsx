/*
 * Exhibits of the app's headers in their variants. The Medicaid headers expect the props a
 * navigator would give them, so headerProps builds a stand-alone set from a title. Moving back
 * only writes to the console, so the gallery itself stays where it is.
 */
import { View } from "react-native";
import { BrandedHeader } from "../../ui/brandedHeader";
import { GradientHeader, HeaderIcon, MedicaidHeader, MedicaidTransparentHeader } from "../../ui/headers";
import type { HeaderProps } from "../../ui/headers/HeaderProps";
import { IconNames } from "../../ui/theme";
import type { Exhibits } from "../Exhibit";

/**
 * Supplies just the parts of navigation and scene that are listed here. A header that begins to
 * read another navigation member would need it added, or it would find undefined.
 */
const headerProps = (title: string): HeaderProps => ({
  navigation: {
    goBack: () => console.info("back"),
    pop: () => console.info("pop"),
    state: { index: 1, routes: [{ key: "first", name: "First" }] },
  },
  scene: { descriptor: { options: { title } } },
});

export const headers: Exhibits = {
  BrandedHeader: () => <BrandedHeader showEmptyCart />,
  MedicaidHeader: () => <MedicaidHeader headerProps={headerProps("Prescriptions")} />,
  "MedicaidHeader, with the cart": () => (
    <MedicaidHeader headerProps={headerProps("Communication preferences")} showEmptyCart />
  ),
  "MedicaidHeader, without a way back": () => (
    <MedicaidHeader headerProps={headerProps("Welcome")} isBackButtonVisible={false} />
  ),
  MedicaidTransparentHeader: () => <MedicaidTransparentHeader headerProps={headerProps("")} />,
  GradientHeader: () => <GradientHeader title="Find Care" />,
  // Shows the icon with no items, one digit and two digits. The count is also the key, so the
  // counts must differ.
  HeaderIcon: () => (
    <View style={{ flexDirection: "row" }}>
      {[0, 3, 12].map((count) => (
        <HeaderIcon
          icon={IconNames.APP_MAIN_NAVIGATE_CART_ICON}
          iconAccessibilityLabel="Cart, %1 items"
          itemCount={count}
          key={count}
          title="Cart"
        />
      ))}
    </View>
  ),
};
