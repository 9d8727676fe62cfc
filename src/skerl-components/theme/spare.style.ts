// Slices for a host's own components: none of this package draws them.
import { CollapseIcon, PlusIcon } from "../icons";
import type { makeLinkStyles } from "../links/links.style";
import type { ComponentsColors } from "./defaultComponentsColors";
import { overridesFor, parts } from "./parts";
import { scale, spacing } from "./scale";
import { centered, row, square } from "./shapes";

/**
 * The base parts come first; `expanded` and `singleLine` hold only what differs from them. The
 * icons stand outside `parts` because they are components, not styles. `description` is empty but
 * gives overrides a typed place. In `singleLine`, `paddingTop` is more specific than
 * `paddingVertical` and wins in either order: the content gets 15 points above and 0 below, in
 * place of 30 on both sides. `link` is meant for a link inside the accordion, so its shape is
 * checked against the link's own slice.
 */
export const makeAccordionStyles = ({ accordion }: ComponentsColors) => ({
  accordion: {
    ...parts({
      container: { borderColor: accordion.container.border, borderWidth: 1 },
      headerContainer: {
        ...row,
        backgroundColor: accordion.headerContainer.background,
        justifyContent: "space-between",
        paddingHorizontal: spacing.u20,
        paddingVertical: spacing.u15,
      },
      label: { color: accordion.label.text, marginBottom: 0 },
      description: {},
      icon: { ...square(scale(24)), color: accordion.icon.fill },
      contentContainer: {
        backgroundColor: accordion.contentContainer.background,
        borderColor: accordion.contentContainer.border,
        borderTopWidth: 1,
        paddingHorizontal: spacing.u20,
        paddingVertical: spacing.u30,
      },
    }),
    Icon: PlusIcon,
    expanded: { Icon: CollapseIcon },
    singleLine: {
      ...parts({
        container: { borderWidth: 0 },
        contentContainer: {
          backgroundColor: accordion.singleLine.contentContainer,
          borderTopWidth: 0,
          paddingHorizontal: 0,
          paddingTop: spacing.u15,
          paddingVertical: 0,
        },
      }),
      link: overridesFor<typeof makeLinkStyles>({
        iconEnd: {
          container: { marginBottom: 0 },
          icon: { ...square(scale(16)), color: accordion.link.iconEnd },
        },
        label: { color: accordion.link.baseLabel },
      }),
    },
  },
});

/**
 * The look that `inline` and `inlineDark` share, apart from colours. The tabs have square
 * backgrounds, and `overflow: "hidden"` cuts them to the container's rounded ends. The radius of
 * 20 is more than half the height of 30, and both scale alike, so the ends stay fully round on any
 * width.
 */
const inlineTabs = (colors: ComponentsColors["tabs"]["inline"]) =>
  parts({
    container: { borderRadius: spacing.u20, height: spacing.u30, overflow: "hidden" },
    activeTab: { backgroundColor: colors.activeBackground },
    inactiveTab: { backgroundColor: colors.inactiveBackground },
    activeText: { color: colors.activeText },
    inactiveText: { color: colors.inactiveText },
  });

/**
 * The empty parts in the base keep the names known, so that each variant can fill them in. In
 * `fullWidth` the line under a tab comes from two parts: `tabContainer` gives its width,
 * `activeTab` or `inactiveTab` its colour. One without the other doesn't give the intended line.
 * That width is a fixed 4, while the height of 50 is scaled.
 */
export const makeTabsStyles = ({ tabs: { fullWidth, inline, inlineDark } }: ComponentsColors) => ({
  tabs: {
    ...parts({
      container: { flexDirection: "row" },
      tabContainer: { ...centered, flex: 1, flexDirection: "row", padding: spacing.u5 },
      activeTab: {},
      inactiveTab: {},
      activeText: {},
      inactiveText: {},
      tabText: { marginBottom: 0 },
    }),
    fullWidth: parts({
      container: { height: scale(50) },
      tabContainer: { borderBottomWidth: 4 },
      activeTab: { borderColor: fullWidth.activeBorder },
      inactiveTab: { borderColor: fullWidth.inactiveBorder },
      activeText: { color: fullWidth.activeText },
      inactiveText: { color: fullWidth.inactiveText },
    }),
    inline: inlineTabs(inline),
    inlineDark: inlineTabs(inlineDark),
  },
});

/** The pattern for a new slice. */
export const makeExampleStylesSimple = ({ example }: ComponentsColors) => ({
  example: parts({
    container: { flex: 1 },
    templateText: { borderRadius: scale(14), color: example.templateText, marginBottom: spacing.u10 },
  }),
});
