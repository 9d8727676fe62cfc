/*
 * Draws a card of the kind that cardType names. Card itself only chooses: the small kind goes on
 * to Tile with all props, while the others become a line of text whose words and test ID come from
 * a lookup table. Tile reads the plain and the selected styles together, because its icon mixes
 * the two.
 */
import { Text, View } from "react-native";
import { spoken } from "../../platform/accessibility/spoken";
import { chosen } from "../../platform/interaction/chosen";
import { Touchable } from "../../platform/interaction/Touchable";
import { Icon, type IconProps } from "../icon/Icon";
import { useWords } from "../language/useWords";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { cardSmallStyles } from "./Card.style";
import { TILE_TEXT_SCALE } from "./tileWidth";

export enum CardType {
  /**
   * This member has the value 0, so compare kinds with === and don't test them for truth.
   */
  SMALL,
  MEDIUM,
  LARGE,
  LARGE_HORIZONTAL,
}

export interface CardProps extends Themed<typeof cardSmallStyles> {
  cardType: CardType;
  /** Presses count only while it is true. */
  editMode?: boolean;
  icon?: IconProps["name"];
  onPress?: () => void;
  /** Space outside the tile. */
  paddingLeft?: number;
  paddingTop?: number;
  selected?: boolean;
  title: string;
}

/**
 * Each kind is both a key of the words and the start of another: largeHorizontal leads to
 * largeHorizontal and largeHorizontalCard. The const assertion keeps these as literal types, so
 * the built key can be checked.
 */
const placeholders = {
  [CardType.MEDIUM]: { id: "medium", kind: "medium" },
  [CardType.LARGE]: { id: "large", kind: "large" },
  [CardType.LARGE_HORIZONTAL]: { id: "large_horizontal", kind: "largeHorizontal" },
} as const;

/** `SMALL` is a tile that can be selected. The other kinds are a line of text. */
export function Card(props: CardProps) {
  // Runs before the early return so that the hooks keep their order when cardType changes. Tile is
  // a component of its own for the same reason.
  const words = useWords();
  const { cardType, title } = props;
  if (cardType === CardType.SMALL) return <Tile {...props} />;
  // Reached by a value outside the enum, which the types can't rule out at run time.
  if (!placeholders[cardType]) throw new Error(`no card available for type : ${cardType}`);
  const { id, kind } = placeholders[cardType];
  return (
    <Text {...spoken(words[`${kind}Card`], title)} accessibilityRole="text" testID={`${id}_card_${title}`}>
      {`${words[kind]} - ${title}`}
    </Text>
  );
}

function Tile({
  editMode,
  icon,
  onPress,
  paddingLeft,
  paddingTop,
  selected = false,
  styleOverrides,
  title,
}: CardProps) {
  const plain = useStyles(({ card }) => card.small, styleOverrides);
  const marked = useStyles(({ card }) => card.smallSelected, styleOverrides);
  const words = useWords();
  // Picks the tile and title styles only. The icon's container comes from the selected sheet in
  // both states, as the plain one leaves it empty.
  const styles = selected ? marked : plain;
  // The two paddings become margins and stand after rootContainer, so they win over margins set
  // there. A padding of 0 adds no entry and leaves such a margin in force.
  return (
    <Touchable
      {...spoken(words.smallCard, title)}
      {...chosen(selected)}
      accessibilityRole="button"
      onPress={editMode ? onPress : undefined}
      testID={`small_card_${title}`}
    >
      <View
        style={[
          { flexGrow: 1 },
          styles.rootContainer,
          paddingTop ? { marginTop: paddingTop } : undefined,
          paddingLeft ? { marginLeft: paddingLeft } : undefined,
        ]}
      >
        {icon ? (
          <View style={marked.iconContainer}>
            {/* Each slice holds the glyph's colour for the other state. */}
            <Icon name={icon} size={32} style={selected ? plain.icon : marked.icon} />
          </View>
        ) : null}
        <View style={{ justifyContent: "center", marginBottom: 10 }}>
          <Text maxFontSizeMultiplier={TILE_TEXT_SCALE} style={styles.title}>
            {title}
          </Text>
        </View>
      </View>
    </Touchable>
  );
}
