/*
 * Lays out an optional icon, an optional picture and a column of texts in one row. It holds no
 * state and handles no press; the look comes from the cardLargeHorizontal slice and the caller's
 * overrides.
 */
import type { ComponentType } from "react";
import { Image, type ImageSourcePropType, type StyleProp, Text, View, type ViewStyle } from "react-native";
import { growing } from "../shared/growing";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import { H5 } from "../typography/headings";
import type { defaultCardLargeHorizontalStyles } from "./CardLargeHorizontal.style";

interface Props extends Themed<typeof defaultCardLargeHorizontalStyles> {
  body?: string;
  headline?: string;
  /**
   * Mounted without props, so it has to bring its own size and colour. It doesn't replace the
   * image: with both given, the icon stands first.
   */
  Icon?: ComponentType;
  image?: ImageSourcePropType;
  /**
   * Placed after the container style, so its values win.
   */
  style?: StyleProp<ViewStyle>;
}

/** A wide card with a picture beside two texts. Wrap it to make it pressable. */
export function CardLargeHorizontal({ body, headline, Icon, image, style, styleOverrides }: Props) {
  const styles = useStyles(({ cardLargeHorizontal }) => cardLargeHorizontal, styleOverrides);
  return (
    <View style={growing([styles.container, style])}>
      {Icon && <Icon />}
      {image ? <Image resizeMode="contain" source={image} style={styles.image} /> : null}
      <View style={styles.textContainer}>
        {headline ? (
          <H5 styleOverrides={{ h5: styles.h5 }} testID={headline}>
            {headline}
          </H5>
        ) : null}
        {body ? <Text style={styles.body}>{body}</Text> : null}
      </View>
    </View>
  );
}
