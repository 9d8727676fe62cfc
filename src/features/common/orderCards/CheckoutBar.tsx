/*
 * Draws a bar with lines of text and one button, and holds no state of its own. The caller passes
 * finished strings, and a press goes straight to its callback. The style function picks the layout
 * by text size: side by side at normal size, stacked with a button of full width when text is
 * large.
 */
import { View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { P, PrimaryButton } from "../../../ui";

type CheckoutBarStyle = Record<"button" | "rootContainer" | "texts", ViewStyle>;

/**
 * In a row the texts take the width that the 44% button leaves. In a column that flex is dropped,
 * so they keep their natural height.
 */
const defaultStyle: StyleFunction<CheckoutBarStyle> = ({ colorSchema: { pages }, isTextLarge }) => ({
  button: { alignSelf: "center", width: isTextLarge ? "100%" : "44%" },
  rootContainer: {
    backgroundColor: pages.backgroundColor,
    borderColor: pages.formColors.horizontalSeparators,
    borderTopWidth: 1,
    flexDirection: isTextLarge ? "column" : "row",
    gap: 10,
    minHeight: 70,
    paddingHorizontal: pages.layout.paddingHorizontal,
    paddingVertical: 10,
  },
  texts: { flex: isTextLarge ? undefined : 1, justifyContent: "center" },
});

interface Props {
  isDisabled?: boolean;
  /**
   * The first line is bold. Each line is also its own React key, so no two may be equal.
   */
  lines: string[];
  onPress: () => void;
  title: string;
}

/** A bar under a list: a summary, and a button that acts on it. */
export class CheckoutBar extends StyledComponent<Props, CheckoutBarStyle> {
  name = "CheckoutSection";
  defaultStyle = defaultStyle;

  render() {
    const { isDisabled, lines, onPress, title } = this.props;
    const { button, rootContainer, texts } = this.style;
    return (
      <View style={rootContainer}>
        <View accessible style={texts}>
          {lines.map((line, index) => (
            <P accessible={false} isBold={index === 0} key={line}>
              {line}
            </P>
          ))}
        </View>
        <PrimaryButton isDisabled={isDisabled} onPress={onPress} style={{ buttonContainer: button }} title={title} />
      </View>
    );
  }
}
