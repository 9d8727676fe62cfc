/*
 * Lists options and marks the one at `activeIndex`. The group stores no choice: a press reports
 * the option's index, and the mark moves when the owner passes a new `activeIndex`. Drawing runs
 * from `ButtonContainer` through `RadioButton` to either the owner's `customButton` or
 * `DefaultButton`. An owner that passes `children` lays out the title and the options itself.
 */
import { Fragment, type ReactNode } from "react";
import { Pressable, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { RadioButton } from "../choices/RadioButton";
import { H2 } from "../typography/H2";
import { P } from "../typography/P";

export interface RadioButtonGroupStyleSchema {
  button: ViewStyle;
  buttonLabel: TextStyle;
  horizontalOptionsContainer: ViewStyle;
  rootContainer: ViewStyle;
  title: TextStyle;
  verticalOptionsContainer: ViewStyle;
}

const defaultStyle: StyleFunction<RadioButtonGroupStyleSchema> = () => ({
  button: { alignItems: "center", flexDirection: "row", minHeight: 44, paddingRight: 20 },
  buttonLabel: { flexShrink: 1, marginLeft: 10, paddingVertical: 8 },
  horizontalOptionsContainer: { alignItems: "center", flexDirection: "row", flexWrap: "wrap", width: "100%" },
  rootContainer: { justifyContent: "center", marginVertical: 10 },
  title: {},
  verticalOptionsContainer: { flexDirection: "column" },
});

interface Props<Item> {
  /**
   * Counted from 0 in the order of `radioButtonItems`; left undefined, no option is marked.
   */
  activeIndex?: number;
  children?: (group: RadioButtonGroup<Item>) => ReactNode;
  /** Draws an option in place of the usual mark and text; presses are then its business. */
  customButton?: (option: { buttonInfo: Item; index: number; style: RadioButtonGroupStyleSchema }) => ReactNode;
  isVertical?: boolean;
  onPress?: (index: number) => void;
  radioButtonGroupAccessibilityLabel?: string;
  radioButtonGroupTitle?: string;
  /** Texts, or whatever `customButton` can draw. */
  radioButtonItems?: readonly Item[];
}

/** A list of options, one of them active. Its owner keeps the choice. */
export class RadioButtonGroup<Item = string> extends StyledComponent<Props<Item>, RadioButtonGroupStyleSchema> {
  name = "RadioButtonGroup";
  defaultStyle = defaultStyle;

  /** Like a function as `children`, `customButton` may read anything of its owner. */
  shouldComponentUpdate(props: this["props"], state: this["state"]) {
    return Boolean(props.customButton) || super.shouldComponentUpdate(props, state);
  }

  Title = () => {
    const { radioButtonGroupTitle } = this.props;
    return radioButtonGroupTitle ? <H2 style={{ h2: this.style.title }}>{radioButtonGroupTitle}</H2> : null;
  };

  /**
   * The outer area is hidden from screen readers and from the tab key, so an option isn't met
   * twice: the mark inside carries the label and the same handler.
   */
  DefaultButton = (text: string, index: number) => {
    const { activeIndex, onPress } = this.props;
    // Reports the place and not the text, and doesn't compare it with the active one, so pressing
    // the text of the active option reports it again. For the items "A" and "B" a press on "B"
    // calls `onPress(1)`.
    const choose = () => onPress?.(index);
    return (
      // the text takes the press, too, the mark speaks for it
      <Pressable accessible={false} onPress={choose} style={this.style.button} tabIndex={-1}>
        <RadioButton accessibilityLabel={text} onPress={choose} selected={index === activeIndex} />
        <P onPress={null} style={{ paragraph: this.style.buttonLabel }}>
          {text}
        </P>
      </Pressable>
    );
  };

  /**
   * A custom option gets its item untouched along with the group's styles, but no press handler,
   * so it has to tell the owner itself. Without `customButton` the item is turned into text, which
   * suits strings and numbers but makes "[object Object]" of a plain object.
   */
  RadioButton = (item: Item, index: number) => {
    const { customButton } = this.props;
    if (customButton) return customButton({ buttonInfo: item, index, style: this.style });
    return this.DefaultButton(String(item), index);
  };

  /**
   * The role is "radiogroup" just for the group's own marks; what a custom option draws need not
   * be a radio button. Options are keyed by their place, so after a reordering any state inside
   * them stays with the place and doesn't follow the item.
   */
  ButtonContainer = () => {
    const { customButton, isVertical = true, radioButtonItems = [] } = this.props;
    const { radioButtonGroupAccessibilityLabel = this.labels.radioButton.group } = this.props;
    const { horizontalOptionsContainer, verticalOptionsContainer } = this.style;
    return (
      <View
        accessibilityLabel={radioButtonGroupAccessibilityLabel}
        role={customButton ? "group" : "radiogroup"}
        style={isVertical ? verticalOptionsContainer : horizontalOptionsContainer}
      >
        {radioButtonItems.map((item, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: an option is known by its place.
          <Fragment key={index}>{this.RadioButton(item, index)}</Fragment>
        ))}
      </View>
    );
  };

  render() {
    const { children } = this.props;
    // The function replaces the title and the options together, inside the same outer container.
    // It may take `Title` and `ButtonContainer` out of the group, as these are arrow functions and
    // keep their `this`.
    if (children) return <View style={this.style.rootContainer}>{children(this)}</View>;
    return (
      <View style={this.style.rootContainer}>
        {this.Title()}
        {this.ButtonContainer()}
      </View>
    );
  }
}
