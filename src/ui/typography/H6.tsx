/*
 * Draws its children in one bold 14-point style and accepts no other text props.
 */
import type { ReactNode } from "react";
import { Text, type TextStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";

interface H6Style {
  h6: TextStyle;
}

/**
 * The colour is the one `H5` uses, so changing `pages.text.h5` in the schema recolours both.
 */
const defaultStyle: StyleFunction<H6Style> = ({ colorSchema }) => ({
  h6: { color: colorSchema.pages.text.h5, fontFamily: colorSchema.typeFaceBold, fontSize: 14 },
});

/** A bold line that names what follows without being a heading. */
export class H6 extends StyledComponent<{ children?: ReactNode }, H6Style> {
  name = "H6";
  defaultStyle = defaultStyle;

  render() {
    return <Text style={this.style.h6}>{this.props.children}</Text>;
  }
}
