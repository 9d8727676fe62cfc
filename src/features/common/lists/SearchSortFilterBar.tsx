/*
 * Draws one row between two rules: an optional search field, then a Sort and a Filter link. The
 * search text belongs to the owner, which passes it in as `searchText` and hears of changes
 * through `onUpdateSearchText`; the class itself keeps only whether the field has the focus.
 * `onFocus` sets that flag and `onBlur` clears it, and it decides the styles of the field, its
 * placeholder, whether an empty field gets a dismiss button, and whether the links take their
 * hidden style.
 */
import { createRef } from "react";
import { Pressable, TextInput, View } from "react-native";
import { StyledComponent } from "../../../app/base/StyledComponent";
import { noOutline } from "../../../platform/interaction/noOutline";
import { DisclaimerCopy, HorizontalRule } from "../../../ui";
import { keepFocus } from "../../../ui/elements/keepFocus";
import { IconButton } from "../../../ui/icons/IconButton";
import { IconNames } from "../../../ui/theme";
import { SearchSortFilterBarStyle, type SearchSortFilterBarStyleSchema } from "./SearchSortFilterBar.style";

interface Props {
  /**
   * Leaves out the field together with its dismiss button; the two links stay.
   */
  hideSearch?: boolean;
  /** The field took the focus; the argument is always false. */
  onFocusSearchBar?: (isBlurred: boolean) => void;
  /** The owner clears its search text here. */
  onPressCancelSearch?: () => void;
  onPressFilter: () => void;
  onPressSort: () => void;
  /** Called on every keystroke. */
  onUpdateSearchText?: (text: string) => void;
  searchText?: string;
  textPlaceholder?: string;
}

interface State {
  isSearchBarFocused: boolean;
}

/**
 * Presses on the icon and on the dismiss button are tracked under this object, while focus and
 * blur are tracked under the component itself.
 */
const searchField = { name: "SortFilterSearchBar" };

/** The bar above a list: a search field, which takes the whole row while it has the focus, and Sort and Filter. */
export class SearchSortFilterBar extends StyledComponent<Props, SearchSortFilterBarStyleSchema, State> {
  name = "SearchSortFilterBar";
  defaultStyle = SearchSortFilterBarStyle;
  state: State = { isSearchBarFocused: false };

  /**
   * Lets the icon move the focus into the field and Cancel take it out. It is null while no field
   * is mounted, as with `hideSearch`, hence the optional calls.
   */
  private input = createRef<TextInput>();

  private onFocus = () => {
    this.setState({ isSearchBarFocused: true });
    this.trackEvent(this, "SearchBar Focused");
    this.props.onFocusSearchBar?.(false);
  };

  private onBlur = () => {
    this.trackEvent(this, "SearchBar Blur");
    this.setState({ isSearchBarFocused: false });
  };

  private onPressSearchIcon = () => {
    this.trackEvent(searchField, "SearchIcon Pressed");
    this.input.current?.focus();
  };

  /**
   * Calls `onBlur` itself as well as blurring the field, because a field that holds text without
   * having the focus brings no blur event. The text is not touched here: the owner has to empty it
   * in `onPressCancelSearch`, or the button stays beside the remaining text.
   */
  private onPressCancel = () => {
    this.trackEvent(searchField, "Cancel Pressed");
    this.input.current?.blur();
    this.onBlur();
    this.props.onPressCancelSearch?.();
  };

  private renderSearch() {
    const { appContext, labels, style } = this;
    const { textPlaceholder: placeholder } = labels.pharmacy.prescriptions.prescriptionSearchBar.searchBar;
    // Without a `searchText` the field gets an empty string, which keeps the input controlled. The
    // owner's placeholder wins over the label, which steps in only for undefined.
    const { onUpdateSearchText, searchText = "", textPlaceholder = placeholder } = this.props;
    const { isSearchBarFocused } = this.state;
    // Spreading `false` adds nothing, so the plain icon style holds until the focus arrives; then
    // the keys of `focusedIcon` win. The search icon and the dismiss icon share the result.
    const iconStyle = { ...style.icon, ...(isSearchBarFocused && style.focusedIcon) };
    return (
      <View style={[style.search, isSearchBarFocused && style.focusedSearch]}>
        <Pressable
          {...keepFocus}
          aria-hidden
          onPress={this.onPressSearchIcon}
          style={style.searchIconButton}
          tabIndex={-1}
        >
          {this.getIcon(IconNames.INPUT_SEARCH_ICON, { style: iconStyle })}
        </Pressable>
        <TextInput
          accessibilityLabel={textPlaceholder}
          autoCorrect={false}
          onBlur={this.onBlur}
          onChangeText={onUpdateSearchText}
          onFocus={this.onFocus}
          placeholder={isSearchBarFocused ? undefined : textPlaceholder}
          placeholderTextColor={appContext.colorSchema.pages.formColors.links}
          ref={this.input}
          returnKeyType="search"
          role="searchbox"
          style={[noOutline, style.searchField]}
          value={searchText}
        />
        {isSearchBarFocused || searchText ? (
          <IconButton
            {...keepFocus}
            accessibilityLabel={labels.searchBar.clearField}
            iconStyle={iconStyle}
            name={IconNames.INPUT_DISMISS_ICON}
            onPress={this.onPressCancel}
            // Beside an empty field it goes away with the focus, so the Tab key must not stop at it.
            tabIndex={searchText ? 0 : -1}
          />
        ) : null}
      </View>
    );
  }

  /**
   * The arrow around `onPress` keeps the press event from reaching the owner's callback, which
   * takes no arguments.
   */
  private renderLink(icon: IconNames, text: string, onPress: () => void) {
    const { style } = this;
    return (
      <Pressable accessibilityLabel={text} accessibilityRole="button" onPress={() => onPress()} style={style.link}>
        {this.getIcon(icon, { style: style.icon })}
        <DisclaimerCopy style={{ disclaimerCopy: style.linkText }}>{text}</DisclaimerCopy>
      </Pressable>
    );
  }

  render() {
    const { hideSearch, onPressFilter, onPressSort } = this.props;
    const { filter, sort } = this.labels.pharmacy.prescriptions;
    const { contentContainer, hiddenLinks, links } = this.style;
    return (
      <View>
        <HorizontalRule />
        <View style={contentContainer}>
          {!hideSearch && this.renderSearch()}
          <View style={[links, this.state.isSearchBarFocused && hiddenLinks]}>
            {this.renderLink(IconNames.SORT, sort, onPressSort)}
            {this.renderLink(IconNames.FILTER, filter, onPressFilter)}
          </View>
        </View>
        <HorizontalRule />
      </View>
    );
  }
}
