/*
 * Builds the default styles of the two kinds of link from the component colours. The base parts
 * stand at the top level, and each variant is a nested object that holds only what differs. Its
 * part names must match those of the base, since that is how a component finds them. The circle's
 * styles are imported as a type only, to check the nested overrides.
 */
import type { makeCircleStyles } from "../buttons/buttons.style";
import { ExternalLinkIcon, LinkIcon } from "../icons";
import type { ComponentsColors } from "../theme/defaultComponentsColors";
import { overridesFor, parts } from "../theme/parts";
import { scale, spacing } from "../theme/scale";
import { row, ruleBelow, square } from "../theme/shapes";

/**
 * In "iconEnd" the reversed row puts the icon after the label, and "flex-end" then means the left
 * edge, so the pair stays on the left. In "large" the gap sits on the label instead of the icon,
 * because a circle stands between them.
 */
export const makeLinkStyles = ({ link }: ComponentsColors) => ({
  link: {
    ...parts({
      container: { ...row, justifyContent: "flex-start", marginBottom: scale(20) },
      icon: { ...square(scale(24)), color: link.icon, marginRight: scale(5) },
      label: { color: link.baseLabel, flexShrink: 1, marginBottom: 0 },
    }),
    small: parts({ icon: square(scale(20)), label: { textTransform: "uppercase" } }),
    large: parts({
      icon: { color: link.largeIcon, marginRight: undefined },
      label: { color: link.largeLabel, marginLeft: scale(10), textTransform: "uppercase" },
    }),
    iconEnd: parts({
      container: { flexDirection: "row-reverse", justifyContent: "flex-end" },
      icon: { ...square(scale(20)), color: link.iconEnd, marginLeft: scale(5) },
    }),
  },
});

/**
 * The bottom line is positioned absolutely and takes no room from the row. "withIcon" and
 * "multiline" both set its left end, 36 and 0, so for a row with both the order of merging
 * decides. `actionIconCircle` is handed on to another component, hence its own `container` inside.
 */
export const makeNavigationLinkStyles = ({ navigationLink: { base, inverted } }: ComponentsColors) => ({
  navigationLink: {
    ...parts({
      container: { ...row, minHeight: scale(51) },
      icon: {
        ...square(scale(28)),
        alignSelf: "flex-start",
        color: base.iconFill,
        marginRight: spacing.u10,
        marginTop: scale(13),
      },
      labelsContainer: { flex: 1, justifyContent: "center", paddingVertical: spacing.u5 },
      actionIcon: { ...square(scale(15)), color: base.actionIconFill },
      labelText: { color: base.labelText, marginBottom: undefined },
      subtitleText: { color: base.subtitleText },
      linkText: { color: base.linkText, marginBottom: undefined },
      linkIcon: { ...square(spacing.u20), color: base.linkIconFill, marginLeft: spacing.u10 },
      borderBottom: { ...ruleBelow(base.borderColor), bottom: 0, left: 0, position: "absolute", right: spacing.u5 },
    }),
    actionIconCircle: overridesFor<typeof makeCircleStyles>({
      container: { backgroundColor: base.actionIconCircle, marginLeft: spacing.u10 },
    }),
    LinkIcon,
    ExternalLinkIcon,
    inverted: {
      ...parts({
        icon: { color: inverted.iconFill },
        labelText: { color: inverted.labelText },
        subtitleText: { color: inverted.subtitleText },
        linkText: { color: inverted.linkText },
        linkIcon: { color: inverted.linkIconFill },
        borderBottom: { borderColor: inverted.borderBottom },
        actionIcon: { color: inverted.actionIconFill },
      }),
      actionIconCircle: parts({ container: { backgroundColor: inverted.actionIconCircle } }),
    },
    withIcon: parts({ borderBottom: { left: scale(36) } }),
    multiline: parts({ borderBottom: { left: 0 }, container: { minHeight: scale(72) } }),
    withLink: parts({ icon: { alignSelf: undefined, color: base.withLinkIconFill, marginTop: undefined } }),
  },
});
