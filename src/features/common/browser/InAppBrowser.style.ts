/*
 * Derives the styles of the in-app browser from the colour schema and the hairline width, so a
 * change of schema reaches its bar, notices and page background alike.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../../app/base/StyledComponent";

export interface InAppBrowserStyleSchema {
  arrow: TextStyle;
  arrowContainer: ViewStyle;
  back: TextStyle;
  loadingIndicator: ViewStyle;
  navBar: ViewStyle;
  notShowing: TextStyle;
  notShowingContainer: ViewStyle;
  page: ViewStyle;
  rootContainer: ViewStyle;
  unavailable: TextStyle;
}

export const defaultStyle: StyleFunction<InAppBrowserStyleSchema> = ({ colorSchema, hairlineWidth }) => {
  const { iconSizes, pages } = colorSchema;
  // The bar's left edge, the notice under it and the unavailable text share this padding, which
  // lines them up.
  const { paddingHorizontal } = pages.layout;
  // Spread into both the bar and the notice so that the same thin rule closes each. The spread
  // comes first, so a key written after it would win.
  const line: ViewStyle = {
    borderBottomColor: pages.formColors.horizontalSeparators,
    borderBottomWidth: hairlineWidth,
  };
  // The arrow's icon is small, so its container is at least 44 by 44 to give a finger enough room.
  return {
    arrow: { color: pages.formColors.links, fontSize: iconSizes.small },
    arrowContainer: { alignItems: "center", justifyContent: "center", minHeight: 44, minWidth: 44 },
    back: {},
    loadingIndicator: { alignItems: "center", bottom: 0, justifyContent: "center", left: 0, right: 0, top: 0 },
    navBar: { ...line, alignItems: "center", flexDirection: "row", paddingLeft: paddingHorizontal, paddingRight: 8 },
    notShowing: { fontSize: 14, marginTop: 0 },
    notShowingContainer: { ...line, paddingHorizontal, paddingVertical: 10 },
    page: { flex: 1 },
    rootContainer: { backgroundColor: pages.backgroundColor, flex: 1 },
    unavailable: { marginHorizontal: paddingHorizontal },
  };
};
