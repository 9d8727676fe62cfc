/*
 * Puts two nodes into equal halves of a row, or stacks them when the text is large. The style
 * function makes that choice, so `render` builds the same three views either way.
 */
import type { ReactNode } from "react";
import { View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";

type AddressRowStyle = Record<"half" | "row", ViewStyle>;

/**
 * With large text both styles are empty, so the views fall back to React Native's column layout.
 * Otherwise `flex: 1` splits what the gap leaves: a row 316 wide gives each half (316 - 16) / 2 =
 * 150.
 */
const defaultStyle: StyleFunction<AddressRowStyle> = ({ isTextLarge }) =>
  isTextLarge ? { half: {}, row: {} } : { half: { flex: 1 }, row: { columnGap: 16, flexDirection: "row" } };

/** Two short fields side by side, or one under the other with large text. */
export class AddressRow extends StyledComponent<{ left: ReactNode; right?: ReactNode }, AddressRowStyle> {
  name = "AddressRow";
  defaultStyle = defaultStyle;

  render() {
    const { half, row } = this.style;
    // The second half is rendered even without `right`, so a lone `left` keeps to half of the row.
    return (
      <View style={row}>
        <View style={half}>{this.props.left}</View>
        <View style={half}>{this.props.right}</View>
      </View>
    );
  }
}
