/*
 * Builds the styles of both alerts from the theme's colours. Each result holds the base look, the
 * icon component beside it, and variants under the names that the alerts pass as their type. A
 * variant lists only what differs from the base.
 */
import { ErrorIcon, InfoIcon, SuccessIcon } from "../icons";
import type { ComponentsColors } from "../theme/defaultComponentsColors";
import { parts } from "../theme/parts";
import { scale, spacing } from "../theme/scale";
import { fill, square } from "../theme/shapes";

/**
 * Shared by the cross and its button, so that both keep the same side.
 */
const cross = square(scale(17));

/**
 * The bar and the icon are positioned absolutely and take no room in the row, so the left margin
 * of `contentContainer` has to keep the text clear of the icon. An error changes the bar, the icon
 * and its colour; background, border and cross stay those of the base.
 */
export const makeInlineAlertStyles = ({ inlineAlert: { base, error } }: ComponentsColors) => ({
  inlineAlert: {
    ...parts({
      container: {
        backgroundColor: base.background,
        borderColor: base.border,
        borderWidth: 1,
        flexDirection: "row",
        marginBottom: spacing.u30,
      },
      colorBar: { backgroundColor: base.colorbar, bottom: 0, left: 0, position: "absolute", top: 0, width: spacing.u5 },
      contentContainer: { flex: 1, marginLeft: spacing.u40, paddingRight: spacing.u20, paddingVertical: spacing.u15 },
      icon: { ...square(spacing.u20), color: base.iconFill, left: spacing.u15, position: "absolute", top: spacing.u20 },
      closeButton: { ...cross, alignSelf: "flex-start", margin: spacing.u20, marginLeft: 0 },
      closeIcon: { ...cross, color: base.closeIconFill },
    }),
    AlertIcon: InfoIcon,
    error: {
      ...parts({ colorBar: { backgroundColor: error.colorbar }, icon: { color: error.iconFill } }),
      AlertIcon: ErrorIcon,
    },
  },
});

/**
 * Leaves out the opacity, which stays with the base background.
 */
const tint = ({ background, iconFill }: ComponentsColors["pageAlert"]["error"]) =>
  parts({ alertIcon: { color: iconFill }, background: { backgroundColor: background } });

/**
 * The tint is a layer of its own at 5% opacity, because opacity on the container would fade the
 * texts and the icon too.
 */
export const makePageAlertStyles = ({ pageAlert: { base, error, success } }: ComponentsColors) => ({
  pageAlert: {
    ...parts({
      container: {
        alignItems: "flex-start",
        backgroundColor: base.container,
        flexDirection: "row",
        padding: spacing.u20,
        width: "100%",
      },
      background: { ...fill, backgroundColor: base.background, opacity: 0.05 },
      alertIcon: { ...square(scale(24)), color: base.iconFill },
      infoContainer: { flex: 1, marginLeft: spacing.u5 },
      titleText: { marginBottom: 0, marginTop: scale(2) },
      bodyText: { marginBottom: spacing.u10, marginTop: spacing.u5 },
      closeButton: { marginLeft: spacing.u15 },
      closeIcon: { ...cross, color: base.closeIconFill },
    }),
    AlertIcon: InfoIcon,
    error: { ...tint(error), AlertIcon: ErrorIcon },
    success: { ...tint(success), AlertIcon: SuccessIcon },
  },
});
