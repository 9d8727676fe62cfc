/*
 * A search field with a button to search and one to clear. It holds no text itself: each change
 * goes out through onQueryChanged, and the parent must send it back as query, or the field won't
 * change.
 */
import { TextInput, View } from "react-native";
import { Icon, IconNames } from "../../../../components";
import { Touchable } from "../../../../platform/interaction/Touchable";
import { useContent, useStyles } from "../../../core/hooks";
import { useWords } from "../../../core/words";
import { colorNames } from "../../../styles/colorNames";

interface Props {
  onQueryChanged: (query: string) => void;
  /** Gets the query without blanks around it, and is not called for an empty one. */
  onSearch: (query: string) => void;
  /**
   * Called on each press of the clear button, even when the field is already empty.
   */
  onSearchDelete?: () => void;
  query: string;
}

export function SearchInput({ onQueryChanged, onSearch, onSearchDelete, query }: Props) {
  const { clearSearch, exploreSearch } = useContent().healthNews.healthNews;
  const words = useWords();
  const styles = useStyles().healthNews.card;

  // The search button and the keyboard's submit key both end here. " sore back " is passed on as
  // "sore back", and " " does nothing. The field keeps its blanks, since only the passed value is
  // trimmed.
  function search() {
    if (query.trim()) onSearch(query.trim());
  }

  // Tells the parent of the press before the text is emptied. It starts no search, so results on
  // screen stay.
  function clear() {
    onSearchDelete?.();
    onQueryChanged("");
  }

  return (
    <View style={styles.searchContainer}>
      <View style={styles.searchInput}>
        <Touchable
          accessibilityLabel={words.search}
          accessibilityRole="button"
          onPress={search}
          style={styles.searchButton}
        >
          <Icon name={IconNames.SEARCH} size={20} style={styles.searchIcon} />
        </Touchable>
        <TextInput
          accessibilityLabel={`${words.search}: ${exploreSearch}`}
          // A larger placeholder would be cut off.
          maxFontSizeMultiplier={query ? 1.5 : 1}
          onChangeText={onQueryChanged}
          onSubmitEditing={search}
          placeholder={exploreSearch}
          placeholderTextColor={colorNames.graniteGray}
          returnKeyType="search"
          style={styles.searchText}
          value={query}
        />
        <Touchable
          accessibilityLabel={clearSearch}
          accessibilityRole="button"
          onPress={clear}
          style={styles.searchButton}
        >
          <Icon name={IconNames.CANCEL} size={20} style={styles.clearIcon} />
        </Touchable>
      </View>
    </View>
  );
}
