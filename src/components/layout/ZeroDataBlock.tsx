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
  // The bullet stands apart, so that a line which wraps stays indented.
  const renderLine = (line: string) => (
    <View accessible key={line} style={styles.line}>
      {line.startsWith("•") && <BodyCopy style={styles.marker}>•</BodyCopy>}
      <BodyCopy styleOverrides={{ bodyCopy: styles.bullets }}>{line.replace(/^•\s*/, "")}</BodyCopy>
    </View>
  );
  return (
    <View style={styles.rootContainer}>
      <Icon />
      <H5 styleOverrides={{ h5: styles.title }} testID={title}>
        {title}
      </H5>
      {bullets.split("\n").map(renderLine)}
    </View>
  );
}
