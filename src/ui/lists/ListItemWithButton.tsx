/*
 * Shows a title, lines of text below it and a select button, by filling the columns of ListItem.
 * The button goes in as componentRight and the texts as children, while this component's own
 * styles are passed on under the names that ListItem uses. With large text the row turns into a
 * column, so the button moves below the texts.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { P } from "../typography/P";
import { ListItem } from "./ListItem";
import { SelectorButton } from "./SelectorButton";

interface ListItemWithButtonStyle {
  buttonContainer: ViewStyle;
  buttonText: TextStyle;
  item: ViewStyle;
  subText: TextStyle;
  texts: ViewStyle;
}

/**
 * The middle column of ListItem has flex 1 to fill a row. Once stacked, flex 0 and an automatic
 * basis let the texts take their own height instead.
 */
const defaultStyle: StyleFunction<ListItemWithButtonStyle> = ({ isTextLarge }) => ({
  buttonContainer: isTextLarge ? { marginTop: 10 } : { marginLeft: 10, minWidth: 100 },
  buttonText: { fontWeight: "600" },
  item: isTextLarge ? { alignItems: "stretch", flexDirection: "column" } : {},
  texts: isTextLarge ? { flex: 0, flexBasis: "auto" } : {},
  subText: { fontSize: 14, marginTop: 10 },
});

interface Props {
  buttonLabel?: string;
  onPressButton?: () => void;
  subText: string[];
  title?: string;
}

/** A result with a button that selects it. */
export class ListItemWithButton extends StyledComponent<Props, ListItemWithButtonStyle> {
  name = "ListItemWithButton";
  defaultStyle = defaultStyle;

  /**
   * A label "Select" with the title "Clinic" gives the spoken name "Select Clinic"; a missing part
   * is dropped without leaving a stray space.
   */
  SelectButton = (label?: string) => (
    <View style={this.style.buttonContainer}>
      <SelectorButton
        // several results stand under each other with the same word on their buttons
        buttonProps={{ accessibilityLabel: [label, this.props.title].filter(Boolean).join(" ") }}
        onPress={this.props.onPressButton}
        style={{ text: this.style.buttonText }}
        title={label}
      />
    </View>
  );

  /**
   * The line is not read as one piece, so that screen readers can reach the button by itself. An
   * empty subText leaves just the title and the button.
   */
  render() {
    const { buttonLabel, subText, title } = this.props;
    return (
      <ListItem
        accessible={false}
        style={{ middleColumn: this.style.texts, rootContainer: this.style.item }}
        componentRight={this.SelectButton(buttonLabel)}
        title={title}
      >
        {subText.map((text, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a line is known by its place.
          <P key={index} style={{ paragraph: this.style.subText }}>
            {text}
          </P>
        ))}
      </ListItem>
    );
  }
}
