import type { ReactNode } from "react";
import { type TextStyle, View } from "react-native";
import { StyledComponent } from "../../app/base/StyledComponent";
import { BodyCopy } from "../typography/BodyCopy";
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
    const { additionalRowStyles = {}, alternateStripes, data = [] } = this.props;
    const { style } = this;
    const shaded = alternateStripes ? 1 : 0;
    return (
      <View style={style.rootContainer}>
        {data.map(({ title, value }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a line is known by its place.
          <View accessible key={index} style={[style.row, index % 2 === shaded && style.oddRow]}>
            <View style={style.leftContent}>
              <BodyCopy style={{ bodyCopy: { ...style.leftContentText, ...additionalRowStyles[index] } }}>
                {title}
              </BodyCopy>
            </View>
            <View style={style.rightContent}>
              <BodyCopy style={{ bodyCopy: { ...style.rightContentText, ...additionalRowStyles[index] } }}>
                {value}
              </BodyCopy>
            </View>
          </View>
        ))}
      </View>
    );
  }
}
