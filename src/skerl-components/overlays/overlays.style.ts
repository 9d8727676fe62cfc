/*
 * Turns the theme's colours and the shared size scale into the styles of drawers and popups. Each
 * exported function returns an object with one key, the component's name, and takes only the
 * colour groups that it reads. The `inverted` groups repeat nothing but colours, so they make
 * sense only on top of the base parts beside them. Styles of nested components aren't copied here:
 * `overridesFor` ties such a slot to the type of the function that makes them.
 */
import type { makeButtonStyles } from "../buttons/buttons.style";
import type { ComponentsColors } from "../theme/defaultComponentsColors";
import { overridesFor, parts } from "../theme/parts";
import { scale, spacing } from "../theme/scale";
import { centered, shadow, square } from "../theme/shapes";

/**
 * Only the upper corners are round, because `makeDrawerStyles` puts the content at the lower edge.
 * The limit of 90% leaves a strip of backdrop above a tall drawer.
 */
export const makeDrawerContainerStyles = ({ drawerContainer: { base, inverted } }: ComponentsColors) => ({
  drawerContainer: {
    ...parts({
      container: {
        backgroundColor: base.container.backgroundColor,
        borderTopLeftRadius: 32,
        borderTopRightRadius: 32,
        maxHeight: "90%",
        paddingBottom: scale(10),
        paddingHorizontal: scale(20),
        paddingTop: scale(30),
      },
    }),
    inverted: parts({ container: { backgroundColor: inverted.container.backgroundColor } }),
  },
});

/**
 * The text's `flex: 1` takes the width that the icon and a button leave, so a long title wraps
 * instead of pushing them out of the row.
 */
export const makeDrawerHeaderStyles = ({ drawerHeader: { base, inverted } }: ComponentsColors) => ({
  drawerHeader: {
    ...parts({
      container: {
        alignItems: "flex-start",
        flexDirection: "row",
        justifyContent: "space-between",
        marginBottom: scale(20),
        minHeight: scale(40),
      },
      headerIcon: { height: scale(30), marginRight: scale(5), resizeMode: "contain" },
      headerText: { color: base.headerText.color, flex: 1, letterSpacing: 0, marginBottom: 0 },
    }),
    inverted: parts({ headerText: { color: inverted.headerText.color } }),
  },
});

export const makeDrawerCloseButtonStyles = () => ({
  drawerCloseButton: parts({ closeIcon: square(scale(17)), container: { marginLeft: scale(20) } }),
});

/**
 * `backdropColor` is a bare colour and no style object, hence it stays outside `parts`.
 */
export const makeDrawerStyles = ({ backdrop }: ComponentsColors) => ({
  drawer: {
    backdropColor: backdrop.backdrop,
    ...parts({ container: { justifyContent: "flex-end", margin: 0 } }),
    drawerContainer: overridesFor<typeof makeDrawerContainerStyles>(),
    drawerHeader: overridesFor<typeof makeDrawerHeaderStyles>(),
  },
});

/**
 * `as const` keeps "center" a literal type; widened to string, it would no longer fit a text
 * style's `textAlign`.
 */
const popupText = { letterSpacing: 0.07, textAlign: "center" } as const;

/**
 * The box fills a narrow screen up to the outer padding and stops growing at `scale(400)`.
 * `paddingBottom` wins over `padding` for that one side. With `flex: 1` the buttons share their
 * row equally.
 */
export const makePopupStyles = ({ backdrop, popup }: ComponentsColors) => ({
  popup: {
    backdropColor: backdrop.backdrop,
    ...parts({
      modalContentContainer: { ...centered, margin: 0, paddingHorizontal: spacing.u20 },
      popupContainer: {
        ...shadow(popup.popupContainer.popupShadowColor, -8, 24),
        backgroundColor: popup.popupContainer.popupBackgroundColor,
        borderRadius: spacing.u10,
        justifyContent: "center",
        maxHeight: "90%",
        maxWidth: scale(400),
        padding: spacing.u20,
        paddingBottom: scale(23),
        width: "100%",
      },
      titleText: { ...popupText, color: popup.titleText, marginBottom: spacing.u10 },
      messageText: { ...popupText, color: popup.messageText, marginBottom: spacing.u20 },
      buttonsContainer: {
        borderColor: popup.buttonsContainer,
        borderTopWidth: 1,
        flexDirection: "row",
        flexWrap: "wrap",
        justifyContent: "space-between",
        paddingTop: spacing.u20,
      },
      buttonSpacer: { height: 1, width: spacing.u10 },
    }),
    button: overridesFor<typeof makeButtonStyles>({ container: { flex: 1, marginBottom: 0 } }),
  },
});
