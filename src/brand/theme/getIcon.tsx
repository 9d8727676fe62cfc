import type { TextProps } from "react-native";
import { Glyph } from "../../platform/fonts/Glyph";
import { IconNames } from "../../ui/theme/IconNames";
import { iconConfig } from "./iconConfig";
import { ZelbronaIconNames } from "./ZelbronaIconNames";

/** Glyphs for roles that mark a choice or a place on a screen, but have none in the brand's table. */
const spareGlyphs: { [role in IconNames]?: string } = {
  [IconNames.APP_MAIN_NAVIGATE_MISC_ICON_ACTIVE]: "star-filled",
  [IconNames.CHECK]: "checkmark",
  [IconNames.INPUT_TIME_PICKER_ICON]: "clock-outline",
  [IconNames.LIST_ITEM_ACTIONABLE_ICON]: "right",
  [IconNames.LIST_ITEM_SELECTED_ICON]: "checkmark",
  [IconNames.MAP_PIN_ICON]: "location-marker-filled",
  [IconNames.RADIO_BUTTON_ANDROID_CHECKED_ICON]: "bullet",
  [IconNames.RADIO_BUTTON_ANDROID_EMPTY_ICON]: "bullet-sub",
  [IconNames.RADIO_BUTTON_IOS_CHECKED_ICON]: "bullet",
  [IconNames.RADIO_BUTTON_IOS_EMPTY_ICON]: "bullet-sub",
  [IconNames.RESEND_CODE]: "refresh",
  [IconNames.SHIPPING_DETAILS_ICON]: "truck",
  [IconNames.SHIPPING_OPTIONS_ICON]: "truck",
};

/** The brand's icon for a role. */
export const getIcon = (role: IconNames, props?: Omit<TextProps, "children">) => (
  <Glyph {...props} codePoint={iconConfig[spareGlyphs[role] ?? ZelbronaIconNames[role] ?? ""]} fontFamily="AppIcons" />
);
