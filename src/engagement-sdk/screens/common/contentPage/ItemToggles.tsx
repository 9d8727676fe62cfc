/*
 * Draws three toggles whose state belongs to the caller. A press only reports a value, so an icon
 * changes once the caller passes new props.
 */
import { IconNames, ToggleableIcon } from "../../../../components";
import { useContent } from "../../../core/hooks";
import { Liked } from "../../../model/healthNews/Liked";

export interface ItemTogglesProps {
  bookmarked?: boolean;
  /**
   * When undefined, neither thumb is selected.
   */
  liked?: Liked;
  /** Gets the state that the member asks for. */
  onPressBookmark?: (bookmarked: boolean) => void;
  onPressThumbsUpDown?: (liked: Liked) => void;
}

/** Thumb up, thumb down and bookmark, for a row of the caller's. */
export function ItemToggles({ bookmarked, liked, onPressBookmark, onPressThumbsUpDown }: ItemTogglesProps) {
  const { dislike, like, save } = useContent().healthNews.healthNews;
  // A thumb reports its own value even if it is already selected, so undoing a choice is up to the
  // caller. The bookmark reports the opposite of its state: undefined or false gives true.
  return (
    <>
      <ToggleableIcon
        accessibilityLabel={like}
        icon={IconNames.THUMB_UP}
        onPress={() => onPressThumbsUpDown?.(Liked.UP)}
        selected={liked === Liked.UP}
      />
      <ToggleableIcon
        accessibilityLabel={dislike}
        icon={IconNames.THUMB_DOWN}
        onPress={() => onPressThumbsUpDown?.(Liked.DOWN)}
        selected={liked === Liked.DOWN}
      />
      <ToggleableIcon
        accessibilityLabel={save}
        icon={IconNames.BOOKMARK_RIBBON}
        onPress={() => onPressBookmark?.(!bookmarked)}
        selected={bookmarked}
      />
    </>
  );
}
