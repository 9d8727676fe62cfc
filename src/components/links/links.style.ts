/*
 * Style factories for the text link and the list row, which share the look of their icon.
 */
import { legible } from "../../platform/colors/legible";
import type { ColorScheme } from "../theme/colorScheme";
import { type Style, sheet } from "../theme/sheet";

/**
 * The line height equals that of the link's text, so the icon doesn't make the row taller.
 */
const linkIcon = ({ links }: ColorScheme): Style => ({
  color: links.bodyLink.icon,
  fontSize: 20,
  lineHeight: 22,
  marginLeft: 6,
});

/**
 * `flexShrink` lets a long text wrap instead of pushing the icon out of the row.
 */
export const bodyLinkStyles = (colors: ColorScheme) =>
  sheet({
    bodyLink: {
      // Links also stand on light grey pages.
      color: legible(colors.links.bodyLink.text, "#f7f7f7"),
      flexShrink: 1,
      fontFamily: "SFProText-Semibold",
      fontSize: 16,
      lineHeight: 22,
    },
    linkIcon: linkIcon(colors),
    rootContainer: { alignItems: "center", flexDirection: "row" },
  });

/**
 * The empty entries are read by `NavigationLink` and give overrides a place to go.
 */
export const navigationLinkStyles = (colors: ColorScheme) =>
  sheet({
    buttonContainer: {},
    contentContainer: {},
    description: {},
    iconContainer: { alignItems: "center", justifyContent: "center", width: "15%" },
    linkContainer: { alignItems: "center", justifyContent: "center", width: "5%" },
    linkIcon: linkIcon(colors),
    rootContainer: { flex: 1, flexDirection: "row", paddingVertical: 12 },
    title: { flexGrow: 1 },
  });
