/*
 * Draws one framed View and puts a FlatCard in it for each entry. The frame comes from the same
 * CardStyle function that styles cards, while each FlatCard clears its own, so the group reads as
 * a single card.
 */
import type { ReactNode } from "react";
import { View, type ViewStyle } from "react-native";
import { StyledComponent, type StyledProps, type StyleFunction } from "../../app/base/StyledComponent";
import type { IconNames } from "../theme/IconNames";
import { CardStyle, type CardStyleSchema } from "./CardStyle";
import { FlatCard } from "./FlatCard";

interface FlatCardContainerStyle {
  rootContainer: ViewStyle;
}

const defaultStyle: StyleFunction<FlatCardContainerStyle> = (input) => ({
  rootContainer: CardStyle(input).rootContainer,
});

interface FlatCardEntry {
  content?: ReactNode[];
  icon?: IconNames;
  style?: StyledProps<CardStyleSchema>["style"];
  /** Tells the card from the others. */
  title: string;
}

/** Several cards in one frame. */
export class FlatCardContainer extends StyledComponent<{ cards?: FlatCardEntry[] }, FlatCardContainerStyle> {
  /**
   * Covers cards being left out. React doesn't apply a default to null, which the `?.` in render
   * handles.
   */
  static defaultProps = { cards: [] };
  name = "FlatCardContainer";
  defaultStyle = defaultStyle;

  /**
   * Titles serve as React keys, so they must differ within one container.
   */
  render() {
    return (
      <View style={this.style.rootContainer}>
        {this.props.cards?.map(({ content, icon, style, title }) => (
          <FlatCard content={content} key={title} leftIconName={icon} style={style} title={title} />
        ))}
      </View>
    );
  }
}
