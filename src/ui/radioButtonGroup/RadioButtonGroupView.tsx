/*
 * Draws a group of text options whose arrangement is always decided by a `children` function; the
 * default one puts the title above the options. The function receives the view and uses its parts
 * as components. The active option comes in through the props and a press goes out as an index, so
 * the mark moves only after the owner has answered with a new `activeIndex`.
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

export const defaultStyle: StyleFunction<RadioButtonGroupStyleSchema> = () => ({
  button: { alignItems: "center", flexDirection: "row", minHeight: 44, paddingRight: 20 },
  buttonLabel: { flexShrink: 1, marginLeft: 10 },
  horizontalOptionsContainer: { alignItems: "center", flexDirection: "row", flexWrap: "wrap", width: "100%" },
  rootContainer: { justifyContent: "center", marginVertical: 10 },
  title: {},
  verticalOptionsContainer: { flexDirection: "column" },
});

export interface ViewProps {
  /**
   * Compared strictly with the position of an option: with 1 the second of the texts is marked,
   * and without a value none is.
   */
  activeIndex?: number;
  children?: (view: RadioButtonGroupView) => ReactNode;
  /** Draws an option in place of the usual mark and text; presses are then its business. */
  customButton?: (option: { buttonInfo: string; index: number; style: RadioButtonGroupStyleSchema }) => ReactNode;
  isVertical?: boolean;
  onPress?: (index: number) => void;
  radioButtonGroupAccessibilityLabel?: string;
  radioButtonGroupTitle?: string;
  radioButtonItems?: string[];
}

/**
 * Exported apart from the class, which takes it as its static defaults. The values fill in for
 * props that are undefined, not for null.
 */
export const defaultProps = {
  children: ({ ButtonContainer, Title }: RadioButtonGroupView) => (
    <>
      <Title />
      <ButtonContainer />
    </>
  ),
  isVertical: true,
  radioButtonGroupAccessibilityLabel: "Please choose an option.",
};

export class RadioButtonGroupView extends StyledComponent<ViewProps, RadioButtonGroupStyleSchema> {
  static defaultProps = defaultProps;
  name = "RadioButtonGroup";
  defaultStyle = defaultStyle;

  /**
   * Returns null for a missing or empty title, so no empty heading is left for screen readers.
   */
  Title = () => {
    const { radioButtonGroupTitle } = this.props;
    return radioButtonGroupTitle ? <H2 style={{ h2: this.style.title }}>{radioButtonGroupTitle}</H2> : null;
  };

  /**
   * Mark and text share one handler, so a press on either reports the same index. Only the mark is
   * offered to screen readers and the tab key, with the text as its label.
   */
  DefaultButton = (text: string, index: number) => {
    const { activeIndex, onPress } = this.props;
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
   * `customButton` goes first and replaces the whole option, press area included. It receives no
   * handler and has to report presses on its own.
   */
  RadioButton = (text: string, index: number) => {
    const { customButton } = this.props;
    if (customButton) return customButton({ buttonInfo: text, index, style: this.style });
    return this.DefaultButton(text, index);
  };

  ButtonContainer = () => {
    // The list has no entry in `defaultProps`, so its default stands here: without it a group that
    // has no options yet would fail at `map`. It draws an empty container in that case.
    const { customButton, isVertical, radioButtonGroupAccessibilityLabel, radioButtonItems = [] } = this.props;
    const { horizontalOptionsContainer, verticalOptionsContainer } = this.style;
    return (
      <View
        accessibilityLabel={radioButtonGroupAccessibilityLabel}
        role={customButton ? "group" : "radiogroup"}
        style={isVertical ? verticalOptionsContainer : horizontalOptionsContainer}
      >
        {radioButtonItems.map((text, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: an option is known by its place.
          <Fragment key={index}>{this.RadioButton(text, index)}</Fragment>
        ))}
      </View>
    );
  };

  render() {
    // The outer container is drawn even when `children` is null; it is empty then.
    return <View style={this.style.rootContainer}>{this.props.children?.(this)}</View>;
  }
}
