/*
 * Draws a text field with optional icons, a cancel link and a list of suggestions. The typed text
 * lives in the component's state, while the owner holds a copy that lags behind. Each change shows
 * at once and restarts a timer; when the timer runs out, the text goes to the owner. Text coming
 * back from the owner is compared with the last text exchanged, so an echo does not overwrite
 * newer typing. Focus opens the list, and a blur, the cancel link or a chosen suggestion can close
 * it.
 */
import { createRef, type ReactElement } from "react";
import { type BlurEvent, type ColorValue, type FocusEvent, Platform, Pressable, TextInput, View } from "react-native";
import { StyledComponent, type StyledProps } from "../../app/base/StyledComponent";
import { noOutline } from "../../platform/interaction/noOutline";
import { keepFocus } from "../elements/keepFocus";
import { AutoCompleteSuggestions, type SuggestionItem } from "../forms/AutoCompleteSuggestions";
import { IconButton } from "../icons/IconButton";
import { TextLink } from "../links/TextLink";
import { IconNames } from "../theme/IconNames";
import { SearchBarStyle, type SearchBarStyleSchema } from "./SearchBar.style";

export interface SearchBarProps {
  /**
   * Also makes a blur count as a cancel, unless the owner is forcing open a list that has items.
   */
  hasCancelButton?: boolean;
  /** The suggestions fill the page below the field. */
  isAutoCompleteFullScreen?: boolean;
  /**
   * Its presence also picks the frame's style, so passing an icon changes the look of the field
   * itself.
   */
  leftIcon?: ReactElement;
  onBlur?: (event: BlurEvent) => void;
  /** Receives the text once the typing pauses. */
  onChangeText: (text: string) => void;
  onFocus?: (event: FocusEvent) => void;
  /**
   * Runs for the cancel link, and for a blur while there is a cancel button, so a handler must not
   * assume a press.
   */
  onPressCancel?: () => void;
  onPressPredictedSearchResult?(item: SuggestionItem): void;
  /** Called after the field was cleared. */
  onPressRightIcon?: () => void;
  /**
   * Skipped while the textInputValue prop is empty or absent, because the check reads the owner's
   * text and not the field's.
   */
  onSubmitEditing?: () => void;
  placeholderTextColor?: ColorValue;
  predictedSearchResults?: SuggestionItem[];
  /**
   * True keeps the list visible whatever the component's state says; false or absent leaves it to
   * focus, blur and choice.
   */
  showPredictedSearchResults?: boolean;
  showRightIcon?: boolean;
  /** The owner's text. The field follows its changes. */
  textInputValue?: string;
  textPlaceholder?: string;
}

interface State {
  isFocused: boolean;
  /**
   * Kept apart from isFocused because the list may outlast the focus, for instance until a press
   * in a browser has ended.
   */
  showPredictedSearchResults: boolean;
  /**
   * Runs ahead of the prop of the same name until the pause has passed and the owner has answered.
   */
  textInputValue: string;
}

/**
 * In milliseconds, counted from the last keystroke: keys at 0, 300 and 500 lead to a single report
 * at about 1100.
 */
const PAUSE = 600;

/** A search field with suggestions. What is typed stays in the field until the typing pauses. */
export class SearchBar<P extends SearchBarProps = SearchBarProps> extends StyledComponent<
  P,
  SearchBarStyleSchema,
  State
> {
  /**
   * React applies these only where a prop is undefined, so hiding the right icon takes an explicit
   * false.
   */
  static defaultProps = {
    hasCancelButton: false,
    isAutoCompleteFullScreen: false,
    onFocus: () => {},
    onPressCancel: () => {},
    onPressRightIcon: () => {},
    predictedSearchResults: [] as SuggestionItem[],
    showRightIcon: true,
  };
  name = "SearchBar";
  defaultStyle = SearchBarStyle;
  /**
   * Has to stay above agreedText, whose initializer reads it; class fields are set in the order
   * they are written.
   */
  state: State = {
    isFocused: false,
    showPredictedSearchResults: false,
    textInputValue: this.props.textInputValue ?? "",
  };
  textInput = createRef<TextInput>();
  /**
   * Set only in a browser, for the 200 ms between a blur and the cancel that follows it.
   */
  private leaving?: ReturnType<typeof setTimeout>;
  private pause?: ReturnType<typeof setTimeout>;
  /** The text that the owner has last heard or said. */
  private agreedText = this.state.textInputValue;

  /**
   * Suppose "flu" was reported and the field already holds "flu s". A prop that now changes to
   * "flu" equals agreedText and is ignored, so the extra letters survive. A change to "cold"
   * differs and replaces the field. An absent prop counts as empty text.
   */
  componentDidUpdate(before: Readonly<P & StyledProps<SearchBarStyleSchema>>) {
    const { textInputValue = "" } = this.props;
    // The owner's echo of a report may come late, when more has been typed.
    if (textInputValue === (before.textInputValue ?? "") || textInputValue === this.agreedText) return;
    this.agreedText = textInputValue;
    this.setState({ textInputValue });
  }

  /**
   * Without this a timer could call the owner or set state after the field is gone. Text still
   * waiting for its pause is dropped, not reported.
   */
  componentWillUnmount() {
    clearTimeout(this.leaving);
    clearTimeout(this.pause);
  }

  /**
   * Stopping the timer first matters for an immediate report such as the one from onClear: an
   * older text would otherwise arrive after it.
   */
  private report(text: string) {
    clearTimeout(this.pause);
    // Set before the call, because the owner may answer with a new prop straight away and
    // componentDidUpdate must already recognise the echo.
    this.agreedText = text;
    this.props.onChangeText(text);
  }

  /**
   * The input shows the state's value, so the state has to change at once; holding it back for the
   * pause would undo the letters just typed.
   */
  onChangeText = (textInputValue: string) => {
    this.setState({ textInputValue });
    clearTimeout(this.pause);
    this.pause = setTimeout(() => this.report(textInputValue), PAUSE);
  };

  /**
   * Skips the pause. The owner hears the empty text first and the icon press second, so
   * onPressRightIcon may count on the text having been handed over.
   */
  onClear = () => {
    this.setState({ textInputValue: "" });
    this.report("");
    this.props.onPressRightIcon?.();
  };

  /**
   * Coming back to the field within the 200 ms stops the pending cancel, which would otherwise
   * close the list under a focused field.
   */
  onFocus = (event: FocusEvent) => {
    clearTimeout(this.leaving);
    this.setState({ isFocused: true, showPredictedSearchResults: true });
    this.props.onFocus?.(event);
  };

  /**
   * The owner's onBlur runs before any cancel. Without a cancel button the list's own flag stays
   * true after the blur.
   */
  onBlur = (event: BlurEvent) => {
    const { hasCancelButton, onBlur, predictedSearchResults, showPredictedSearchResults } = this.props;
    this.setState({ isFocused: false });
    onBlur?.(event);
    // Truthy only if the owner forces the list open and it has items; an empty or missing list
    // lets the cancel go ahead.
    const isChoosing = showPredictedSearchResults && predictedSearchResults?.length;
    if (!hasCancelButton || isChoosing) return;
    // In a browser the press that took the focus away ends later; hiding the list now would move its target.
    if (Platform.OS === "web") this.leaving = setTimeout(this.onCancel, 200);
    else this.onCancel();
  };

  /**
   * Leaves the text alone; an owner that wants the field emptied has to change textInputValue
   * itself.
   */
  onCancel = () => {
    this.setState({ showPredictedSearchResults: false });
    this.props.onPressCancel?.();
  };

  /**
   * The item is not written into the field. The text changes only if the owner answers with a new
   * textInputValue.
   */
  onPressPredictedSearchResult = (item: SuggestionItem) => {
    this.setState({ showPredictedSearchResults: false });
    this.props.onPressPredictedSearchResult?.(item);
  };

  onSubmitEditing = () => {
    if (this.props.textInputValue) this.props.onSubmitEditing?.();
  };

  LeftIcon = () =>
    this.props.leftIcon ? <View style={this.style.leftIconPosition}>{this.props.leftIcon}</View> : null;

  /**
   * Called as a plain function by drawFrame, so the input sits directly in this component's tree,
   * and its ref lets the Android frame pass focus on.
   */
  TextBox = () => {
    const { placeholderTextColor, textPlaceholder } = this.props;
    return (
      <TextInput
        accessibilityLabel={textPlaceholder || this.labels.searchBar.search}
        importantForAccessibility="no"
        onBlur={this.onBlur}
        onChangeText={this.onChangeText}
        onFocus={this.onFocus}
        onSubmitEditing={this.onSubmitEditing}
        placeholder={textPlaceholder}
        placeholderTextColor={placeholderTextColor ?? this.appContext.colorSchema.pages.formColors.descriptiveText}
        ref={this.textInput}
        returnKeyType="search"
        role="searchbox"
        style={[noOutline, this.style.searchField]}
        value={this.state.textInputValue}
      />
    );
  };

  /** On Android screen readers meet the frame, and a press on it starts the typing. */
  private drawFrame() {
    const { leftIcon, textPlaceholder } = this.props;
    const { androidIconContainer, androidIconlessContainer, androidSearchField, focusedField } = this.style;
    // Later entries win, so the focus style can override the two before it; a false entry is
    // ignored.
    const look = [
      androidSearchField,
      leftIcon ? androidIconContainer : androidIconlessContainer,
      this.state.isFocused && focusedField,
    ];
    if (Platform.OS !== "android") return <View style={look}>{this.TextBox()}</View>;
    // An accessible parent is read as one element, so its label has to carry the typed text
    // itself. With nothing typed it falls back to the placeholder, then to the general search
    // label.
    return (
      <Pressable
        accessibilityLabel={this.state.textInputValue || textPlaceholder || this.labels.searchBar.search}
        accessibilityRole="search"
        accessible
        onPress={() => this.textInput.current?.focus()}
        style={look}
      >
        {this.TextBox()}
      </Pressable>
    );
  }

  RightIcon = () => {
    const { clearInputIcon, clearInputIconButton, rightIconButton, searchIcon, searchIconButton } = this.style;
    const { clearField, search } = this.labels.searchBar;
    // Read from the state, so the icon turns into the clear button with the first letter and not a
    // pause later.
    const isEmpty = !this.state.textInputValue;
    return (
      <IconButton
        {...keepFocus}
        accessibilityLabel={isEmpty ? search : clearField}
        containerStyle={[rightIconButton, isEmpty ? searchIconButton : clearInputIconButton]}
        iconStyle={isEmpty ? searchIcon : clearInputIcon}
        name={isEmpty ? IconNames.INPUT_SEARCH_ICON : IconNames.INPUT_DISMISS_ICON}
        onPress={isEmpty ? undefined : this.onClear}
      />
    );
  };

  CancelButton = () => (
    <TextLink alternateColor onPress={this.onCancel} style={{ textLink: this.style.searchCancelButton }}>
      {this.labels.searchBar.cancelButtonText}
    </TextLink>
  );

  DropDown = () => {
    const { isAutoCompleteFullScreen, predictedSearchResults = [], showPredictedSearchResults } = this.props;
    return (
      <AutoCompleteSuggestions
        isFullScreen={isAutoCompleteFullScreen}
        isVisible={showPredictedSearchResults || this.state.showPredictedSearchResults}
        items={predictedSearchResults}
        onPressItem={this.onPressPredictedSearchResult}
      />
    );
  };

  /**
   * Full-screen mode styles both the outer view and the wrapper of the list, since the inner one
   * can only fill space that its parent has.
   */
  render() {
    const { hasCancelButton, isAutoCompleteFullScreen, showRightIcon } = this.props;
    const { fullScreenContainer, inputContainer, rightIconContainer, rootContainer } = this.style;
    return (
      <View style={isAutoCompleteFullScreen && fullScreenContainer}>
        <View style={rootContainer}>
          <View style={inputContainer}>
            {this.drawFrame()}
            {this.LeftIcon()}
            {showRightIcon && <View style={rightIconContainer}>{this.RightIcon()}</View>}
          </View>
          {hasCancelButton && this.CancelButton()}
        </View>
        <View {...keepFocus} style={isAutoCompleteFullScreen && fullScreenContainer}>
          {this.DropDown()}
        </View>
      </View>
    );
  }
}
