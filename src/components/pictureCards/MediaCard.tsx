/*
 * Shows a picture with a bookmark next to a category and a title. `MediaCard` chooses styles,
 * heading and the place of the picture by `type`, and hands its props and the finished styles on
 * to `Bookmark`. The bookmark's state belongs to the owner: `selected` comes in, a press reports
 * the wanted value through `onIconPress`, and the look changes once the owner passes that value
 * back.
 */
import { useEffect } from "react";
import { type AccessibilityRole, type ImageSourcePropType, PixelRatio, View } from "react-native";
import { spoken } from "../../platform/accessibility/spoken";
import { chosen } from "../../platform/interaction/chosen";
import { Touchable } from "../../platform/interaction/Touchable";
import { Icon } from "../icon/Icon";
import { IconNames } from "../icon/IconNames";
import { useWords } from "../language/useWords";
import { useStyles } from "../theme/hooks";
import type { Overrides } from "../theme/sheet";
import { H3, H5, H6 } from "../typography/headings";
import type { MediaCardStyles } from "./MediaCard.style";
import { MediaPicture } from "./MediaPicture";

export enum MediaCardType {
  HORIZONTAL,
  SMALL,
  VERTICAL,
}

/**
 * Names of the slices in `mediaCards`; a type without an entry makes `MediaCard` throw.
 */
const slices = {
  [MediaCardType.HORIZONTAL]: "horizontal",
  [MediaCardType.SMALL]: "small",
  [MediaCardType.VERTICAL]: "vertical",
} as const;

/** Large text has no room beside the picture. */
const stacked = { flexDirection: "column-reverse", rowGap: 28 } as const;

interface Props {
  /** Label and role of the bookmark. */
  accessibilityLabel?: string;
  accessibilityRole?: AccessibilityRole;
  category?: string;
  /**
   * Swaps the whole root style, so a horizontal card also loses its white ground and its side
   * paddings, and overrides of `rootContainer` don't apply.
   */
  hideShadow?: boolean;
  /** Leaves the bookmark out. */
  iconHidden?: boolean;
  image?: ImageSourcePropType;
  /**
   * Gets the value to change to, not the present one: a press on an unset bookmark calls it with
   * `true`.
   */
  onIconPress?: (selected: boolean) => void;
  /** Without it the card is disabled; its bookmark is not. */
  onPress?: () => void;
  /** Whether the bookmark is set. */
  selected?: boolean;
  styleOverrides?: Overrides<MediaCardStyles>;
  title?: string;
  type: MediaCardType;
}

/** An article or a programme: picture, category and title, with a bookmark. */
export function MediaCard(props: Props) {
  const { category, hideShadow, iconHidden, image, onPress, styleOverrides, title, type } = props;
  const styles = useStyles(({ mediaCards }) => mediaCards[slices[type]], styleOverrides);
  const isVertical = type === MediaCardType.VERTICAL;
  const lacksImage = isVertical && !image;
  // Logs from an effect, so a new render with the same `lacksImage` doesn't repeat the message.
  // The card is drawn all the same.
  useEffect(() => {
    if (lacksImage) console.log("Vertical Media Card missing image");
  }, [lacksImage]);
  // Stands after the hooks to keep their order the same on each render. It tests the slice name,
  // since `HORIZONTAL` is 0 and would fail a test of `type`.
  if (!slices[type]) throw new Error(`cannot create media card for type ${type}`);

  // Placed before the texts in the small and the vertical card, and after them in the horizontal
  // one, where it ends the row.
  const picture = (
    <View style={styles.imageContainer}>
      <MediaPicture image={image} style={styles.image} />
      {!iconHidden && <Bookmark {...props} styles={styles} />}
    </View>
  );
  // At a font scale of 1.4 the row becomes a column, at 1.3 it doesn't yet. `column-reverse`
  // brings the picture, last in the tree, to the top, and the gap of 28 leaves 8 under a bookmark
  // that hangs down by 20. The texts then need `flexBasis: "auto"` to start from their own height,
  // as `flex: 1` starts from 0.
  const isStacked = type === MediaCardType.HORIZONTAL && PixelRatio.getFontScale() > 1.3;
  const Title = isVertical ? H3 : H5;
  // Holds both keys, so one object serves whichever heading `Title` is.
  const titleStyles = { h3: styles.title, h5: styles.title };

  // The whole card takes a tap, but its texts are the button: screen readers can't reach a button inside another.
  return (
    <Touchable
      accessible={false}
      dims={Boolean(onPress)}
      onPress={onPress}
      style={[hideShadow ? styles.rootContainerSuppressShadow : styles.rootContainer, isStacked && stacked]}
      tabIndex={-1}
    >
      {type !== MediaCardType.HORIZONTAL && picture}
      <Touchable
        accessibilityRole="button"
        disabled={!onPress}
        onPress={onPress}
        style={[styles.contentContainer, isStacked && { flexBasis: "auto" }]}
      >
        <H6
          accessibilityRole={category ? "header" : "none"}
          maxFontSizeMultiplier={1.5}
          styleOverrides={{ h6: styles.category }}
          testID={category}
        >
          {category}
        </H6>
        {title ? (
          <Title maxFontSizeMultiplier={1.5} styleOverrides={titleStyles} testID={title}>
            {title}
          </Title>
        ) : null}
      </Touchable>
      {type === MediaCardType.HORIZONTAL && picture}
    </Touchable>
  );
}

/**
 * Has its own press handler and works on a card without `onPress` too. A given label wins;
 * otherwise the spoken text is made from the word for saving and the card's title. With the role
 * `button` the state is told through `chosen`, with another one, such as `checkbox`, through
 * `aria-checked`.
 */
function Bookmark({
  accessibilityLabel,
  accessibilityRole = "button",
  onIconPress,
  selected = false,
  styles,
  title,
}: Props & { styles: MediaCardStyles }) {
  const words = useWords();
  return (
    <Touchable
      {...(accessibilityLabel ? { accessibilityLabel } : spoken(words.save, title))}
      {...(accessibilityRole === "button" ? chosen(selected) : { "aria-checked": selected })}
      accessibilityRole={accessibilityRole}
      isSmall
      onPress={() => onIconPress?.(!selected)}
      style={styles.iconContainer}
    >
      <View style={selected ? styles.iconSelected : styles.iconUnselected}>
        <Icon
          name={IconNames.BOOKMARK_RIBBON}
          size={21}
          style={selected ? styles.iconContentSelected : styles.iconContentUnselected}
        />
      </View>
    </Touchable>
  );
}
