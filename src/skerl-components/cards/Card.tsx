import { type ReactNode, useContext, useMemo } from "react";
import { View, type ViewStyle } from "react-native";
import { merge } from "../../platform/merge";
import { presetsList } from "../text/presets";
import { ComponentsContext, type Styles, type Themed, useVariants } from "../theme";

interface Props extends Themed<"card"> {
  children?: ReactNode;
  /** A dark card, which recolours the texts and circles inside it. */
  inverted?: boolean;
  /** Takes an equal share of a row. */
  row?: boolean;
  size?: "small" | "medium" | "large";
  testID?: string;
}

const invert = (styles: Styles): Styles => ({
  ...styles,
  ...Object.fromEntries(
    presetsList.map((preset) => [preset, { ...styles[preset], color: styles[`${preset}Inverted`].color }]),
  ),
  circle: merge(styles.circle, styles.circle.dark),
});

const without = (style: ViewStyle, names: RegExp): ViewStyle =>
  Object.fromEntries(Object.entries(style).filter(([name]) => !names.test(name)));

/** What places, sizes and frames the card, and so must not apply twice. */
const OUTER_ONLY = /^(margin|shadow|elevation|flex$|(min|max)?(width|height)$|border\w*width)/i;

const clipping = { alignSelf: "stretch", flexGrow: 1, overflow: "hidden" } as const;

/** Two views, since the one that clips the children would clip a shadow too. */
export function Card({ children, inverted, row, size = "large", styles: overrides, testID }: Props) {
  const { container } = useVariants("card", overrides, row && "row", size !== "large" && size, inverted && "inverted");
  const { styles } = useContext(ComponentsContext);
  const inside = useMemo(() => ({ styles: inverted ? invert(styles) : styles }), [inverted, styles]);
  return (
    <View style={without(container, /^padding/)} testID={testID}>
      <View style={[without(container, OUTER_ONLY), clipping]}>
        <ComponentsContext value={inside}>{children}</ComponentsContext>
      </View>
    </View>
  );
}
