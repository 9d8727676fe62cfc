/*
 * Draws the bar with a plain view instead of a path. In a box of 50 it is 44.5 wide and 4 high.
 */
import { View } from "react-native";
import { centered } from "../theme/shapes";
import { type IconComponent, readIconProps } from "./createIcon";

/** A minus sign. */
export const CollapseIcon: IconComponent = (props) => {
  const { box, color } = readIconProps(props);
  return (
    <View style={[centered, box]}>
      <View style={{ backgroundColor: color, height: "8%", width: "89%" }} />
    </View>
  );
};
