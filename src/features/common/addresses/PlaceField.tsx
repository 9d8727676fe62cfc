import { Keyboard, Platform, type TextInput, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { FormField } from "../../../ui";
import { PlaceSuggestions, type Suggestion } from "./PlaceSuggestions";

type PlaceFieldStyle = Record<"field" | "floating" | "rootContainer", ViewStyle>;

const defaultStyle: StyleFunction<PlaceFieldStyle> = () => ({
  field: { marginTop: 30 },
  floating: { boxShadow: "0 4px 8px rgba(0, 0, 0, 0.2)", left: 0, position: "absolute", right: 0, top: "100%" },
  rootContainer: { zIndex: 1 },
});

interface Props {
  errorMessage?: string;
  /** The suggestions cover what follows the field. Otherwise they push it down. */
  isListFloating?: boolean;
  label: string;
  onBlur: () => void;
  onChangeText: (text: string) => void;
  onFocus: () => void;
  onPressSuggestion: (suggestion: Suggestion) => void;
  suggestions: Suggestion[];
  value: string;
}

/** A field for a city or ZIP code, with the places that match under it. */
export class PlaceField extends StyledComponent<Props, PlaceFieldStyle> {
  name = "PlaceField";
  defaultStyle = defaultStyle;
  private input: TextInput | null = null;

  private keepInput = (input: TextInput | null) => {
    this.input = input;
  };

  /** In a browser the Tab key leads from the field into the list, which must stay for that. */
  private get blurHandlers() {
    const { onBlur } = this.props;
    if (Platform.OS !== "web") return { field: { onBlur } };
    const onBlurArea = ({ currentTarget, relatedTarget }: FocusEvent) => {
      if (!(currentTarget as Node).contains(relatedTarget as Node | null)) onBlur();
    };
    return { area: { onBlur: onBlurArea } as object };
  }

  private onPressSuggestion = (suggestion: Suggestion) => {
    // The pressed row goes away. A phone needs the keyboard's room for Search; a browser needs a place for the focus.
    if (Platform.OS === "web") this.input?.focus();
    else Keyboard.dismiss();
    this.props.onPressSuggestion(suggestion);
  };

  render() {
    const { errorMessage, isListFloating, label, onChangeText, onFocus, suggestions, value } = this.props;
    const { blurHandlers, style } = this;
    return (
      <View {...blurHandlers.area} style={style.rootContainer}>
        <FormField
          {...blurHandlers.field}
          autoCorrect={false}
          containerStyle={style.field}
          errorMessage={errorMessage}
          label={label}
          onChangeText={onChangeText}
          onFocus={onFocus}
          provideRef={this.keepInput}
          submitBehavior="submit"
          value={value}
        />
        {suggestions.length > 0 && (
          <View style={isListFloating && style.floating}>
            <PlaceSuggestions onPress={this.onPressSuggestion} suggestions={suggestions} />
          </View>
        )}
      </View>
    );
  }
}
