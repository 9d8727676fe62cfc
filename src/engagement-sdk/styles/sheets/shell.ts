/*
 * Styles for the frame around a screen: its header, root container, wide buttons and busy or error
 * states. Sheets that need colours are functions of the colour scheme. The others are constants
 * built once, when the module loads, so a host's colours can't reach them. The root container
 * borrows from the scroll-to-top sheet, so an edit there can show in both.
 */
import { sheet } from "../../../components/theme/sheet";
import type { SdkColors } from "../defaultSdkColors";
import { centered, circle, coverParent, fonts, GUTTER, noFlex, pillButton, row, square, text } from "../mixins";

/** Measures and title are those of the host's own headers. */
export function headerStyles(colors: SdkColors) {
  const button = { ...centered, ...square(44) };
  return sheet({
    buttonContainer: { alignItems: "center", minWidth: 57 },
    contentContainer: { ...row, minHeight: 56, paddingVertical: 2 },
    imageContainer: { ...coverParent, height: "100%", resizeMode: "cover", width: "100%" },
    leftButton: button,
    rightButton: button,
    title: {
      ...text(fonts.semibold, 18, 26),
      color: colors.common.header.title,
      flex: 1,

      textAlign: "center",
    },
    transparent: { backgroundColor: "transparent" },
  });
}

export const scrollToTopStyles = (colors: SdkColors) =>
  sheet({
    icon: { color: "white" },
    innerContainer: { ...circle(40), backgroundColor: colors.dashboard.scrollToTopBackgroundColor },
    outerContainer: { ...square(40), alignSelf: "flex-end", marginRight: 30, marginVertical: GUTTER },
  });

export function rootContainerStyles(colors: SdkColors) {
  // Only the icon and the circle are shared. The outer container is written out again below
  // because it has no vertical margin here, while the one in `scrollToTopStyles` has `GUTTER`.
  const { icon, innerContainer } = scrollToTopStyles(colors);
  return sheet({
    rootContainer: { backgroundColor: "#f7f7f7", flex: 1 },
    scrollToTopIcon: icon,
    scrollToTopInnerContainer: innerContainer,
    scrollToTopOuterContainer: { ...square(40), alignSelf: "flex-end", marginRight: 30 },
  });
}

/** What a screen's own button styles are laid over. */
export const wideButtonStyles = sheet({
  buttonContainer: pillButton("100%"),
  stretchGuard: { ...noFlex, justifyContent: "center", marginTop: 12 },
});

export const statusStyles = sheet({
  busy: { ...coverParent, ...centered, backgroundColor: "rgba(0, 0, 0, 0.4)" },
  error: { padding: GUTTER },
  loading: { backgroundColor: "transparent", flexGrow: 1, justifyContent: "center", shadowOpacity: 0 },
  page: { flex: 1 },
  pageContent: { flexGrow: 1 },
});
