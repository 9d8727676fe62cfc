import type { ComponentType } from "react";
import { View } from "react-native";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import { BodyCopy } from "../typography/BodyCopy";
import { H5 } from "../typography/headings";
import type { zeroDataBlockStyles } from "./layout.style";

interface Props extends Themed<typeof zeroDataBlockStyles> {
  /** With its own bullet characters and line breaks. */
  bullets: string;
  Icon: ComponentType;
  title: string;
}

/** Says that nothing was found, with suggestions. */
export function ZeroDataBlock({ bullets, Icon, styleOverrides, title }: Props) {
  const styles = useStyles(({ zeroDataBlock }) => zeroDataBlock, styleOverrides);
  return (
    <View style={styles.rootContainer}>
      <Icon />
      <H5 styleOverrides={{ h5: styles.title }} testID={title}>
        {title}
      </H5>
      <BodyCopy styleOverrides={{ bodyCopy: styles.bullets }}>{bullets}</BodyCopy>
    </View>
  );
}
