/*
 * Shows a row of labels as joined buttons and reports the index and label of a press.
 * RadioButtonGroup does the arranging and calls back for the look of each entry, which is built
 * here from the kit's Button. Nothing is remembered about a press: the marked button follows
 * activeIndex, so the owner has to pass the new index back.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { chosen } from "../../platform/interaction/chosen";
import { Button } from "../elements/Button";
import { RadioButtonGroup } from "../radioButtonGroup";

interface SelectorStyle {
  activeButton: ViewStyle;
  activeButtonLabel: TextStyle;
  buttonContainer: ViewStyle;
  buttonText: TextStyle;
  inactiveButton: ViewStyle;
  inactiveButtonLabel: TextStyle;
  leftButton: ViewStyle;
  rightButton: ViewStyle;
  rootContainer: ViewStyle;
  selectorContainer: ViewStyle;
}

const defaultStyle: StyleFunction<SelectorStyle> = ({ colorSchema }) => {
  const { actionButtons, links } = colorSchema.pages.formColors;
  // Active and inactive buttons share this border, so a change of the active one alters colours
  // but not sizes.
  const border: ViewStyle = { borderColor: links, borderWidth: 1 };
  return {
    activeButton: { ...border, backgroundColor: actionButtons.backgroundColor },
    activeButtonLabel: { color: colorSchema.menus.menuItems.backgroundColor, fontWeight: "700" },
    buttonContainer: { flex: 1 },
    buttonText: { fontSize: 12 },
    // the schema's grey for inactive buttons hides the blue text
    inactiveButton: { ...border, backgroundColor: actionButtons.foregroundColor },
    inactiveButtonLabel: { color: links, fontWeight: "700" },
    leftButton: { borderBottomLeftRadius: 18, borderTopLeftRadius: 18 },
    // neighbouring borders lie on each other
    rightButton: { borderBottomRightRadius: 18, borderTopRightRadius: 18, marginLeft: -1 },
    rootContainer: { flex: 1 },
    selectorContainer: { paddingHorizontal: 15 },
  };
};

interface Props {
  /**
   * Counted from 0. While it is undefined, no button is marked.
   */
  activeIndex?: number;
  isVertical?: boolean;
  labels: string[];
  onPress: (index: number, label: string) => void;
}

/** Joined buttons of which one is active. */
export class Selector extends StyledComponent<Props, SelectorStyle> {
  static defaultProps = { isVertical: false };
  name = "Selector";
  defaultStyle = defaultStyle;

  /**
   * Index 0 is falsy and gets the left rounding, a later index the right one: of "Card" and
   * "Bank", "Card" is rounded at the left and "Bank" at the right. A press is reported for the
   * active button too.
   */
  PaymentTypeButton = (title: string, index: number) => {
    const { style } = this;
    const isActive = index === this.props.activeIndex;
    return (
      <Button
        {...chosen(isActive)}
        buttonStyle={[
          style.buttonContainer,
          index ? style.rightButton : style.leftButton,
          isActive ? style.activeButton : style.inactiveButton,
        ]}
        containerStyle={style.rootContainer}
        onPress={() => this.props.onPress(index, title)}
        title={title}
        titleStyle={[style.buttonText, isActive ? style.activeButtonLabel : style.inactiveButtonLabel]}
      />
    );
  };

  /**
   * Takes the labels from its argument but the direction from the props. Stretching gives
   * neighbours the same height when one label runs over more lines, and without wrapping they stay
   * joined in one row.
   */
  PaymentTypeSelection = ({ labels }: Pick<Props, "labels">) => (
    <View style={this.style.selectorContainer}>
      <RadioButtonGroup
        customButton={({ buttonInfo, index }) => this.PaymentTypeButton(buttonInfo, index)}
        isVertical={this.props.isVertical}
        radioButtonItems={labels}
        style={{ horizontalOptionsContainer: { alignItems: "stretch", flexWrap: "nowrap" } }}
      />
    </View>
  );

  render() {
    return this.PaymentTypeSelection(this.props);
  }
}
