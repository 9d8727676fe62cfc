/*
 * Holds the style sheets of the alert components, each made by a function so that a colour scheme
 * can be fed in where one is needed. The components read the entries by name, so the keys here and
 * their use there must change together.
 */
import { legible } from "../../platform/colors/legible";
import type { ColorScheme } from "../theme/colorScheme";
import { floatingShadow } from "../theme/shadowStyles";
import { sheet } from "../theme/sheet";

export const apiErrorStyles = () =>
  sheet({
    errorContainer: { borderRadius: 10, flexGrow: 1, flexShrink: 1, rowGap: 10 },
    refNumContainer: {},
  });

/**
 * The banner covers the whole screen with two layers. `container` is fully transparent, and
 * `containerView` dims the app with black at 20% (hex 33 of FF) and takes the touches. The dialog
 * is pinned 20 from the left, right and bottom inside it.
 */
export const defaultBannerAlertStyle = ({ typography }: ColorScheme) =>
  sheet({
    bodyText: {
      color: typography.bodyCopy,
      fontFamily: "SFProText-Regular",
      fontSize: 16,
      lineHeight: 20,
      marginTop: 10,
    },
    container: { backgroundColor: "#00000000", height: "100%", maxHeight: "100%", padding: 0, width: "100%" },
    containerView: { backgroundColor: "#00000033", flex: 1, overflow: "hidden" },
    dialog: {
      ...floatingShadow,
      backgroundColor: "white",
      borderRadius: 20,
      bottom: 20,
      left: 20,
      padding: 20,
      position: "absolute",
      right: 20,
    },
    titleContainer: { alignItems: "center", flexDirection: "row" },
    titleIcon: { color: typography.headerEmphasized, fontSize: 20, marginRight: 10 },
    titleText: { color: typography.headerEmphasized, flexShrink: 1, fontFamily: "SFProText-Semibold", fontSize: 18 },
  });

/**
 * `errorContainer` holds only the colour of the thick left border, because it is laid over
 * `alertContainer` and the rest should stay.
 */
export const inlineAlertStyles = () =>
  sheet({
    alertContainer: {
      backgroundColor: "#ffffff",
      borderColor: "#cccccc",
      borderLeftColor: "#286ce2",
      borderLeftWidth: 5,
      borderWidth: 1,
      flexDirection: "row",
      height: "auto",
      padding: 15,
    },
    alertImage: { height: 22, width: 22 },
    errorContainer: { borderLeftColor: "#cc0033" },
    leftContainer: { width: 32 },
    rightContainer: { flex: 1 },
  });

/** Body and link start under the headline's text. */
const INDENT = 29;

/**
 * `INDENT` is the icon's font size plus its right margin, 24 + 5 = 29, so a change to either must
 * be carried over to it. The link colour is passed through `legible` with the band's background,
 * since one link colour serves three backgrounds.
 */
const pageAlert = ({ background, icon }: ColorScheme["pageAlert"]["info"], linkColor: string) =>
  sheet({
    bodyContainer: { flexDirection: "row", marginTop: 5 },
    bodyCopy: { marginLeft: INDENT },
    bodyLink: { marginLeft: INDENT, marginTop: 10 },
    bodyLinkText: { color: legible(linkColor, background) },
    close: { color: "#949494", fontSize: 20 },
    container: { backgroundColor: background, padding: 20, width: "100%" },
    headlineContainer: { alignItems: "flex-start", flexDirection: "row" },
    headlineSpacer: { flex: 1 },
    icon: { color: icon, fontSize: 24, marginRight: 5 },
  });

export type PageAlertStyles = ReturnType<typeof pageAlert>;

/**
 * `PageAlert` picks a slice by its `type`, so these keys have to match its table of kinds.
 */
export const defaultPageAlertStyles = ({ links, pageAlert: { error, info, success } }: ColorScheme) => ({
  error: pageAlert(error, links.bodyLink.text),
  info: pageAlert(info, links.bodyLink.text),
  success: pageAlert(success, links.bodyLink.text),
});
