/*
 * A heading in a coloured band, whose text may grow to twice its size.
 */
import { View } from "react-native";
import { growing } from "../shared/growing";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import { H6, type H6Props } from "../typography/headings";
import type { defaultSubsectionHeaderStyles } from "./layout.style";

/**
 * Overrides are those of the band, not of `H6`; the key `h6` among them reaches the text.
 */
type Props = Omit<H6Props, "styleOverrides"> & Themed<typeof defaultSubsectionHeaderStyles>;

export function SubsectionHeader({ styleOverrides, ...props }: Props) {
  const styles = useStyles(({ header }) => header.subsection, styleOverrides);
  return (
    <View style={growing(styles.container)}>
      <H6 {...props} maxFontSizeMultiplier={2} styleOverrides={styles} />
    </View>
  );
}
