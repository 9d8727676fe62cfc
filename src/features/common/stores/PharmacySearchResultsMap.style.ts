/*
 * Derives the styles of the map's markers, card and empty notice from the colour schema. The
 * notice and the pharmacy card spread the same `card` object, so a change to its background or
 * border shows in both.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../../app/base/StyledComponent";

export interface MapStyleSchema {
  cardIcon: TextStyle;
  cardTexts: ViewStyle;
  /**
   * Automatic vertical margins take up the free space, which centres the notice although its
   * container aligns to the end.
   */
  mapEmpty: ViewStyle;
  /**
   * Lies over the map. `box-none` lets touches beside the card through to the map, while the card
   * itself can still be pressed.
   */
  mapFloatingContentsContainer: ViewStyle;
  mapMarker: ViewStyle;
  mapMarkerActive: TextStyle;
  mapMarkerDefault: TextStyle;
  /**
   * The percentages refer to the marker's container, so the dot grows with the icon.
   */
  mapMarkerDot: ViewStyle;
  mapPharmacyInfoContainer: ViewStyle;
  subText: TextStyle;
}

export const defaultMapStyle: StyleFunction<MapStyleSchema> = ({ colorSchema }) => {
  const { iconSizes, map, menus, pages } = colorSchema;
  const card = { backgroundColor: pages.backgroundColor, borderColor: menus.menuItems.borders, borderWidth: 1 };
  return {
    cardIcon: { color: pages.formColors.links, fontSize: iconSizes.small },
    cardTexts: { flex: 1 },
    mapEmpty: { ...card, alignSelf: "center", borderRadius: 2, marginVertical: "auto", padding: 16, width: 280 },
    mapFloatingContentsContainer: { flexGrow: 1, justifyContent: "flex-end", pointerEvents: "box-none" },
    mapMarker: { alignItems: "center", justifyContent: "center" },
    // The selected marker differs by more than its colour.
    mapMarkerActive: { color: map.activeMarker, fontSize: iconSizes.large * 1.5 },
    mapMarkerDefault: { color: map.defaultMarker, fontSize: iconSizes.large },
    // Fills the hole of the pin.
    mapMarkerDot: { backgroundColor: map.dot, height: "30%", position: "absolute", top: "22%", width: "30%" },
    mapPharmacyInfoContainer: {
      ...card,
      alignItems: "center",
      columnGap: 10,
      flexDirection: "row",
      paddingHorizontal: pages.layout.paddingHorizontal,
      paddingVertical: 10,
    },
    subText: { marginTop: 0 },
  };
};
