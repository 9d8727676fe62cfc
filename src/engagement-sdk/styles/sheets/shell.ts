import { sheet } from "../../../components/theme/sheet";
import { colorNames } from "../colorNames";
import type { SdkColors } from "../defaultSdkColors";
import { getAndroidStatusBarHeight } from "../device";
import { centered, circle, GUTTER, row, spreadRow, square } from "../mixins";

export function headerStyles(colors: SdkColors) {
  const button = { ...centered, minHeight: 44, paddingHorizontal: GUTTER };
  return sheet({
    buttonContainer: { minWidth: 57 },
    contentContainer: { ...row, justifyContent: "center", marginBottom: 17 },
    imageContainer: {
      height: 46,
      justifyContent: "flex-end",
      position: "absolute",
      resizeMode: "contain",
      top: 0,
      width: "100%",
    },
    leftButton: button,
    rightButton: button,
    title: { color: colors.common.header.title, flex: 1, paddingLeft: 10, textAlign: "center" },
    transparent: { backgroundColor: "transparent" },
  });
}

export const imageIconHeaderStyles = sheet({
  categoryText: { color: colorNames.graniteGray, marginBottom: 8 },
  contentContainer: { paddingHorizontal: GUTTER },
  contentHeader: { marginBottom: 12, marginTop: 16 },
  iconPanelContainer: { ...spreadRow, marginTop: -20, paddingHorizontal: GUTTER, width: "100%", zIndex: 150 },
  image: { width: "100%" },
  rightIconContainer: { ...row, gap: 12 },
  rootContainer: { flexDirection: "column", height: "100%", width: "100%" },
});

export const scrollToTopStyles = (colors: SdkColors) =>
  sheet({
    icon: { color: "white" },
    innerContainer: { ...circle(40), backgroundColor: colors.dashboard.scrollToTopBackgroundColor },
    outerContainer: { ...square(40), alignSelf: "flex-end", marginBottom: 20, marginRight: 30 },
  });

export function rootContainerStyles(colors: SdkColors) {
  const { icon, innerContainer } = scrollToTopStyles(colors);
  return sheet({
    rootContainer: { backgroundColor: "#f7f7f7", flex: 1, marginTop: getAndroidStatusBarHeight() },
    scrollToTopIcon: icon,
    scrollToTopInnerContainer: innerContainer,
    scrollToTopOuterContainer: { ...square(40), alignSelf: "flex-end", marginRight: 30 },
  });
}
