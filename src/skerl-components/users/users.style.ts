/*
 * Turns a theme's colours into the styles of two controls that show users: a strip with the users
 * side by side, and a drawer that lists them. Each factory takes the full colour set, picks its
 * own section and returns its styles under a single key of the same name. Both draw on the size
 * and ring below. The strip's styles also hold a slot of overrides, typed after the drawer's
 * factory and empty here.
 */
import type { makeDrawerContainerStyles, makeDrawerHeaderStyles } from "../overlays/overlays.style";
import type { ComponentsColors } from "../theme/defaultComponentsColors";
import { overridesFor, parts } from "../theme/parts";
import { scale } from "../theme/scale";
import { centered, row, ruleBelow, square } from "../theme/shapes";

/**
 * A bare number, handed out next to the style parts; the strip's `moreIcon` is a square of the
 * same size, so it changes along with the users.
 */
const userSize = scale(26);

/**
 * Transparent, not absent: the border takes up its width at all times, so `selectedUserBorder`
 * only swaps the colour and selecting a user doesn't move its neighbours.
 */
const ring = { borderColor: "transparent", borderRadius: scale(20), borderWidth: scale(4) };

export const makeUserToggleDrawerStyles = ({ userToggleDrawer: colors }: ComponentsColors) => ({
  userToggleDrawer: {
    ...parts({
      container: { marginBottom: scale(20) },
      userListItemContainer: {
        ...row,
        backgroundColor: colors.userListContainer,
        borderColor: colors.userListContainerBorder,
        borderTopWidth: 0.5,
        flexGrow: 1,
        paddingHorizontal: scale(20),
        paddingVertical: scale(10),
      },
      itemWrapper: { ...ring, ...centered },
      user: { backgroundColor: colors.userBackground, borderWidth: 0 },
      selectedUser: { backgroundColor: colors.selectedUserBackground },
      selectedUserBorder: { borderColor: colors.selectedUserBorder },
      fullName: { color: colors.fullName, marginBottom: 0 },
      intialsText: { color: colors.intialsText },
      userItem: { flexShrink: 1, marginLeft: scale(16) },
    }),
    drawerHeader: overridesFor<typeof makeDrawerHeaderStyles>({
      container: { paddingHorizontal: scale(20) },
      headerText: { color: colors.title },
    }),
    drawerContainer: overridesFor<typeof makeDrawerContainerStyles>({ container: { paddingHorizontal: 0 } }),
    userSize,
  },
});

export const makeUserToggleStyles = ({ userToggle: colors }: ComponentsColors) => ({
  userToggle: {
    ...parts({
      container: { ...ruleBelow(colors.border), paddingHorizontal: scale(20) },
      headerText: { color: colors.headerText, paddingTop: scale(6), textTransform: "uppercase" },
      selectorContainer: { ...row, minHeight: scale(45) },
      selectedMemberNameText: { flex: 1, marginBottom: 0 },
      userListContainer: { flexDirection: "row", marginRight: scale(-4) },
      itemWrapper: { ...ring, marginLeft: scale(5) },
      selectedUserBorder: { borderColor: colors.selectedUserBorder },
      user: { backgroundColor: colors.user, borderWidth: 0 },
      selectedUser: { backgroundColor: colors.selectedUser },
      initialsText: { color: colors.text },
      moreIcon: square(userSize),
    }),
    userSize,
    userToggleDrawer: overridesFor<typeof makeUserToggleDrawerStyles>(),
  },
});
