/*
 * Lists suggestions as pressable rows in a scroll view and hands the pressed item back to the
 * owner. The list is shown only when the owner asks for it and there are items; otherwise the
 * container stays mounted with no height and no rows. It either follows a field or, with
 * isFullScreen, sits in a container that fills the page. It keeps no state, so hiding the list
 * after a press is up to the owner.
 */
import { Platform, Pressable, ScrollView, Text, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { TOUCH_HEIGHT } from "../../platform/interaction/touchArea";

export interface SuggestionItem {
  /** Whatever the field's owner wants back when the suggestion is taken. */
  data?: unknown;
  display: string;
}

interface AutoCompleteSuggestionsStyle {
  androidContainer: ViewStyle;
  iosContainer: ViewStyle;
  iosFullScreenContainer: ViewStyle;
  itemContainer: ViewStyle;
  itemText: TextStyle;
  rootContainer: ViewStyle;
  rootContainerHidden: ViewStyle;
}

/**
 * On iOS the list floats over what follows the field, starting 36 below the top of its parent. On
 * the other platforms it takes 200 of height in the layout and pushes the rest down.
 */
const defaultStyle: StyleFunction<AutoCompleteSuggestionsStyle> = ({ colorSchema }) => {
  const { backgroundColor, formColors } = colorSchema.pages;
  return {
    androidContainer: { flexGrow: 0, height: 200 },
    iosContainer: { backgroundColor, position: "absolute", top: 36, width: "100%", zIndex: 1 },
    iosFullScreenContainer: { marginTop: 5, width: "100%" },
    itemContainer: {
      borderBottomColor: formColors.formField.inputBorders,
      borderBottomWidth: 1,
      justifyContent: "center",
      minHeight: TOUCH_HEIGHT,
      paddingVertical: 8,
    },
    itemText: { color: formColors.formField.inputTexts, fontSize: 14, textAlign: "center" },
    rootContainer: { backgroundColor, flex: 1 },
    rootContainerHidden: { flex: 0, flexGrow: 0, height: 0 },
  };
};

interface Props {
  /** Fills the page instead of following a field. */
  isFullScreen?: boolean;
  isVisible?: boolean;
  items: SuggestionItem[];
  onPressItem: (item: SuggestionItem) => void;
}

export class AutoCompleteSuggestions extends StyledComponent<Props, AutoCompleteSuggestionsStyle> {
  static defaultProps = { isFullScreen: false, isVisible: false };
  name = "AutoCompleteSuggestions";
  defaultStyle = defaultStyle;

  /**
   * Guards the rows and both containers, so an empty list takes no room even while isVisible is
   * true.
   */
  get isShown() {
    return Boolean(this.props.isVisible && this.props.items.length);
  }

  AutoCompleteFlatList = () => {
    const { isFullScreen, items, onPressItem } = this.props;
    const { androidContainer, iosContainer, iosFullScreenContainer, itemContainer, itemText, rootContainerHidden } =
      this.style;
    // The choice matters on iOS alone, since Platform.select below falls back to androidContainer
    // everywhere else.
    const iosStyle = isFullScreen ? iosFullScreenContainer : iosContainer;
    // With "handled" the first tap on a row reaches it while the keyboard is up, instead of only
    // closing the keyboard; a drag does close it. The hidden style comes last so that its zero
    // height wins over the 200.
    return (
      <ScrollView
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        nestedScrollEnabled
        style={[Platform.select({ ios: iosStyle, default: androidContainer }), !this.isShown && rootContainerHidden]}
      >
        {this.isShown &&
          items.map((item, index) => (
            <Pressable
              accessibilityRole="button"
              // biome-ignore lint/suspicious/noArrayIndexKey: suggestions may repeat.
              key={index}
              onPress={() => onPressItem(item)}
              style={itemContainer}
            >
              <Text style={itemText}>{item.display}</Text>
            </Pressable>
          ))}
      </ScrollView>
    );
  };

  /**
   * Calls the list as a plain function, so its elements become part of this view's own output and
   * no further component is mounted.
   */
  AutoCompleteFullPageContainer = () => (
    <View style={[this.style.rootContainer, !this.isShown && this.style.rootContainerHidden]}>
      {this.AutoCompleteFlatList()}
    </View>
  );

  render() {
    return this.props.isFullScreen ? this.AutoCompleteFullPageContainer() : this.AutoCompleteFlatList();
  }
}
