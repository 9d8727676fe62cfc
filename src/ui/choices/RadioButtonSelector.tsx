/*
 * Draws a bordered card with a radio mark and lines of text in one area and an action in the
 * other. The pieces are arrow function fields, so `children` can take them off the instance and
 * arrange them, and the default in defaultProps is the usual arrangement. The card keeps no
 * selection: a press on the mark hands `item` to onRadioPress, and the parent answers by changing
 * isSelected. A press on the action area hands `action` to onActionPress in the same way.
 */
import type { ReactNode } from "react";
import { Pressable, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { Icon } from "../icons/Icon";
import type { IconNames } from "../theme/IconNames";
import { RadioButton } from "./RadioButton";

export interface RadioButtonSelectorStyleSchema {
  actionText: TextStyle;
  contentContainer: ViewStyle;
  defaultText: TextStyle;
  expiredText: TextStyle;
  hasNoRadioButtonTextContainer: ViewStyle;
  hasRadioButtontextContainer: ViewStyle;
  iconStyle: TextStyle;
  radioButtonContainer: ViewStyle;
  /**
   * Puts text and action side by side, or one above the other when isTextLarge is set, which gives
   * large text the full width.
   */
  rootContainer: ViewStyle;
  /**
   * Laid over rootContainer, so it changes only the background and keeps the frame.
   */
  selectedContainerColor: ViewStyle;
  /**
   * Aligning to flex-end means the bottom in a row and the right edge in a column, so the action
   * stays at the lower right in both layouts. The minimum of 44 keeps a short action easy to
   * press.
   */
  subContentContainer: ViewStyle;
  text: TextStyle;
}

export const defaultStyle: StyleFunction<RadioButtonSelectorStyleSchema> = ({
  colorSchema,
  hairlineWidth,
  isTextLarge,
}) => {
  const { actionButtons, cards, formField, paragraphs, validation } = colorSchema.pages.formColors;
  return {
    actionText: { color: actionButtons.backgroundColor, fontSize: 16, fontWeight: "500" },
    contentContainer: { alignItems: "flex-start", flexDirection: "row", flexShrink: 1 },
    defaultText: { color: colorSchema.pages.text.h1, fontSize: 14, fontStyle: "italic" },
    expiredText: { color: validation.invalid },
    hasNoRadioButtonTextContainer: { flexShrink: 1, marginLeft: 10 },
    hasRadioButtontextContainer: { flexShrink: 1, marginLeft: 20 },
    iconStyle: { color: actionButtons.backgroundColor, fontSize: 16, marginLeft: 5 },
    radioButtonContainer: { alignItems: "flex-start", width: 20 },
    rootContainer: {
      backgroundColor: actionButtons.foregroundColor,
      borderColor: colorSchema.menus.menuItems.borders,
      borderRadius: 5,
      borderWidth: hairlineWidth,
      elevation: 1,
      flexDirection: isTextLarge ? "column" : "row",
      justifyContent: "space-between",
      minHeight: 100,
      padding: 10,
      shadowColor: formField.inputBorders,
      shadowOffset: { height: 2, width: 0 },
      shadowOpacity: 0.4,
      shadowRadius: 2,
    },
    selectedContainerColor: { backgroundColor: cards.backgroundColor },
    subContentContainer: {
      alignItems: "center",
      alignSelf: "flex-end",
      flexDirection: "row",
      justifyContent: "flex-end",
      minHeight: 44,
      minWidth: 44,
    },
    text: { color: paragraphs, fontSize: 16 },
  };
};

/**
 * Item and Action are opaque here: the card passes them back to the handlers and never looks
 * inside.
 */
export interface RadioButtonSelectorProps<Item = unknown, Action = unknown> {
  /** What the action area does. */
  accessibilityLabel?: string;
  action?: Action;
  actionText?: string;
  children?: (card: RadioButtonSelector) => ReactNode;
  content?: string[];
  /** What the radio mark is called; the lines of `content` unless given. */
  contentAccessibilityLabel?: string;
  /**
   * Also sets the gap before the text, 20 with a mark and 10 without.
   */
  hasRadioButtons?: boolean;
  isSelected?: boolean;
  item?: Item;
  lowerRightIconName?: IconNames;
  /**
   * Written as a method, not as a function property, so TypeScript compares its parameter loosely.
   * Props with a specific Item or Action can then still extend the version with unknown. Leaving
   * this handler out turns the action area into a plain View.
   */
  onActionPress?(action: Action): void;
  onRadioPress?(item: Item): void;
}

/** A card that can be chosen by its radio mark, with an action at its lower right. */
export class RadioButtonSelector<P extends RadioButtonSelectorProps = RadioButtonSelectorProps> extends StyledComponent<
  P,
  RadioButtonSelectorStyleSchema
> {
  static defaultProps = {
    accessibilityLabel: "",
    // SubContent and CardText get their data as props instead of reading it from the card, so
    // another arrangement can show several of them with different actions or lines.
    children: ({
      CardAction,
      CardRadioButton,
      CardText,
      MainContent,
      props,
      style,
      SubContent,
    }: RadioButtonSelector) => (
      <>
        <MainContent>
          {props.hasRadioButtons && <CardRadioButton />}
          <CardText content={props.content} />
        </MainContent>
        <SubContent action={props.action} onActionPress={props.onActionPress}>
          <CardAction actionText={props.actionText} />
          <Icon name={props.lowerRightIconName} style={{ rootItem: style.iconStyle }} />
        </SubContent>
      </>
    ),
    hasRadioButtons: true,
    isSelected: false,
  };
  name = "RadioButtonSelector";
  defaultStyle = defaultStyle;

  /**
   * As a field it is the same function at each render of one card. Defined inside render it would
   * be a new component type each time, and React would remount everything in it.
   */
  Container = ({ children }: { children?: ReactNode }) => (
    <View style={[this.style.rootContainer, this.props.isSelected && this.style.selectedContainerColor]}>
      {children}
    </View>
  );

  MainContent = ({ children }: { children?: ReactNode }) => <View style={this.style.contentContainer}>{children}</View>;

  CardRadioButton = () => {
    // Blank lines are left out of the name, so ["Visa", "", "Expires soon"] is spoken as "Visa,
    // Expires soon".
    const { content = [], contentAccessibilityLabel, isSelected, item, onRadioPress } = this.props;
    return (
      <View style={this.style.radioButtonContainer}>
        <RadioButton
          accessibilityLabel={contentAccessibilityLabel ?? content.filter(Boolean).join(", ")}
          onPress={() => onRadioPress?.(item)}
          selected={isSelected}
        />
      </View>
    );
  };

  /**
   * The lines are read as one element. Blank ones are skipped, and the text is the React key, so
   * the lines of one card must differ.
   */
  CardText = ({ content = [] }: { content?: string[] }) => {
    const { hasNoRadioButtonTextContainer, hasRadioButtontextContainer, text } = this.style;
    return (
      <View accessible style={this.props.hasRadioButtons ? hasRadioButtontextContainer : hasNoRadioButtonTextContainer}>
        {content.filter(Boolean).map((line) => (
          <Text key={line} style={text}>
            {line}
          </Text>
        ))}
      </View>
    );
  };

  /**
   * The button and the plain View share one style, so the layout is the same with or without a
   * handler. An empty label is turned into undefined, which leaves the button to be named by its
   * content.
   */
  SubContent = ({ action, children, onActionPress }: Pick<P, "action" | "onActionPress"> & { children?: ReactNode }) =>
    onActionPress ? (
      <Pressable
        accessibilityLabel={this.props.accessibilityLabel || undefined}
        accessibilityRole="button"
        onPress={() => onActionPress(action)}
        style={this.style.subContentContainer}
      >
        {children}
      </Pressable>
    ) : (
      <View style={this.style.subContentContainer}>{children}</View>
    );

  CardAction = ({ actionText }: { actionText?: string }) => <Text style={this.style.actionText}>{actionText}</Text>;

  render() {
    const { Container } = this;
    // The cast is needed because `children` is typed for the base props, while this card may carry
    // a narrower P.
    return <Container>{this.props.children?.(this as unknown as RadioButtonSelector)}</Container>;
  }
}
