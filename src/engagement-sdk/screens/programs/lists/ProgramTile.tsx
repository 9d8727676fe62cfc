/*
 * Wraps a MediaCard in a box of half or whole width, for programs and partners alike.
 */
import { PixelRatio, View } from "react-native";
import { MediaCard, MediaCardType } from "../../../../components";
import type { Style } from "../../../../components/theme/sheet";
import { useStyles } from "../../../core/hooks";

interface Props {
  description?: string;
  /** An address. */
  image?: string;
  isLarge?: boolean;
  onPress: () => void;
  style?: Style;
  /**
   * Goes to the card's category slot; the description takes the card's title slot.
   */
  title?: string;
}

/** A program or a partner. Two small ones share a row, unless the text is large. */
export function ProgramTile({ description, image, isLarge, onPress, style, title }: Props) {
  const { half, large, small, whole } = useStyles().programs.tile;
  // Large text widens the box but leaves the card small: at a font scale of 1.3 a small tile gets
  // a whole row, at exactly 1.15 it still shares one.
  return (
    <View style={[isLarge || PixelRatio.getFontScale() > 1.15 ? whole : half, style]}>
      <MediaCard
        category={title}
        iconHidden
        image={image ? { uri: image } : undefined}
        onPress={onPress}
        styleOverrides={isLarge ? large : small}
        title={description}
        type={isLarge ? MediaCardType.VERTICAL : MediaCardType.SMALL}
      />
    </View>
  );
}
