/*
 * Draws a title in a themed container and gives it the header role, so screen readers announce it
 * as a heading. `testID` lands on the text, not the band.
 */
import { View } from "react-native";
import { Text } from "../text/Text";
import { type Themed, useStyles } from "../theme";

interface Props extends Themed<"subsectionHeader"> {
  testID?: string;
  title: string;
}

/** A grey band that opens a section of a screen. */
export function SubsectionHeader({ styles, testID, title }: Props) {
  const { container, headerText } = useStyles("subsectionHeader", styles);
  return (
    <View style={container}>
      <Text accessibilityRole="header" h6 styles={headerText} testID={testID}>
        {title}
      </Text>
    </View>
  );
}
