/*
 * Shows matching places as pressable rows and tells screen readers how many there are. The places
 * come in through props, and the pressed one goes back whole through `onPress`. The count is
 * announced on mount and again when it changes. `PlaceField` mounts the list only while there are
 * places, so a list that returns after an empty result is announced anew.
 */
import { Pressable, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { formatText } from "../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { accessibility } from "../../../platform/accessibility";
import { TOUCH_HEIGHT } from "../../../platform/interaction/touchArea";
import { keepFocus } from "../../../ui/elements/keepFocus";

/**
 * `data` is also the React key of the row, so it must be unique within one list.
 */
export interface Suggestion {
  /** The id of the place. */
  data: string;
  display: string;
}

interface PlaceSuggestionsStyle {
  item: ViewStyle;
  list: ViewStyle;
  searchFieldResultsItemText: TextStyle;
}

const defaultStyle: StyleFunction<PlaceSuggestionsStyle> = ({ colorSchema: { pages, typeFaceParagraph } }) => {
  const { inputBorders: borderColor, inputTexts } = pages.formColors.formField;
  // The list draws only its sides and each row its own bottom line, so the last row closes the
  // box.
  return {
    item: { borderBottomWidth: 1, borderColor, justifyContent: "center", minHeight: TOUCH_HEIGHT, padding: 12 },
    list: { backgroundColor: pages.backgroundColor, borderColor, borderLeftWidth: 1, borderRightWidth: 1 },
    searchFieldResultsItemText: { color: inputTexts, fontFamily: typeFaceParagraph },
  };
};

interface Props {
  onPress: (suggestion: Suggestion) => void;
  suggestions: Suggestion[];
}

export class PlaceSuggestions extends StyledComponent<Props, PlaceSuggestionsStyle> {
  name = "PharmacySearch";
  defaultStyle = defaultStyle;

  componentDidMount() {
    this.announceCount();
  }

  componentDidUpdate({ suggestions }: Props) {
    // Only the number is compared. Going from three places to two is announced, but three places
    // giving way to three others is not.
    if (suggestions.length !== this.props.suggestions.length) this.announceCount();
  }

  /** The focus stays in the field, so nothing else tells that the list has come. */
  private announceCount() {
    const { placeFound, placesFound } = this.labels.pharmacy.pharmacySearchInitialScreen;
    // A count of 1 takes the singular text; other counts take the plural, with the number filled
    // in.
    const { length } = this.props.suggestions;
    accessibility.announce(formatText(length === 1 ? placeFound : placesFound, length));
  }

  render() {
    const { onPress, suggestions } = this.props;
    const { item, list, searchFieldResultsItemText } = this.style;
    return (
      <View {...keepFocus} style={list}>
        {suggestions.map((suggestion) => (
          <Pressable accessibilityRole="button" key={suggestion.data} onPress={() => onPress(suggestion)} style={item}>
            <Text style={searchFieldResultsItemText}>{suggestion.display}</Text>
          </Pressable>
        ))}
      </View>
    );
  }
}
