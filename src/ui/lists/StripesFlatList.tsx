import type { ReactNode } from "react";
import { type TextStyle, View } from "react-native";
import { StyledComponent } from "../../app/base/StyledComponent";
import { P } from "../typography/P";
import { StripesFlatListStyle, type StripesFlatListStyleSchema } from "./StripesFlatList.style";

export interface StripesFlatListProps {
  /** Text styles by line. */
  additionalRowStyles?: Record<number, TextStyle | undefined>;
  /** Shades the second, fourth and later lines instead of the first, third and so on. */
  alternateStripes?: boolean;
  data?: { title: ReactNode; value: ReactNode }[];
}

/** Titles and their values in two columns, every other line shaded. */
export class StripesFlatList extends StyledComponent<StripesFlatListProps, StripesFlatListStyleSchema> {
  static defaultProps: StripesFlatListProps = { additionalRowStyles: {}, data: [{ title: "", value: "" }] };
  name = "StripesFlatList";
  defaultStyle = StripesFlatListStyle;

  render() {
    const Override = this.appContext.getComponentOverride(this.name);
    // The list stays the same object, so its properties go along to tell when to draw again.
    if (Override) return <Override context={this} listProps={this.props} />;
    return drawStripes(this.props, this.style, (text, paragraph) => <P style={{ paragraph }}>{text}</P>);
  }
}

/** The lines, with the texts in the given way. */
export function drawStripes(
  { additionalRowStyles = {}, alternateStripes, data = [] }: StripesFlatListProps,
  style: StripesFlatListStyleSchema,
  drawText: (text: ReactNode, style: TextStyle) => ReactNode,
) {
  const shaded = alternateStripes ? 1 : 0;
  return (
    <View style={style.rootContainer}>
      {data.map(({ title, value }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a line is known by its place.
        <View accessible key={index} style={[style.row, index % 2 === shaded && style.oddRow]}>
          <View style={style.leftContent}>
            {drawText(title, { ...style.leftContentText, ...additionalRowStyles[index] })}
          </View>
          <View style={style.rightContent}>
            {drawText(value, { ...style.rightContentText, ...additionalRowStyles[index] })}
          </View>
        </View>
      ))}
    </View>
  );
}
