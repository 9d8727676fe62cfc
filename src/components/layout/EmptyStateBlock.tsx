/*
 * A card that stacks an optional icon, an optional picture, a text and a button as wide as the
 * card.
 */
import type { ComponentType } from "react";
import { Image, type ImageSourcePropType, View } from "react-native";
import { Button, ButtonType } from "../buttons/Button";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import { H4 } from "../typography/headings";
import type { emptyStateBlockStyles } from "./layout.style";

interface Props extends Themed<typeof emptyStateBlockStyles> {
  buttonText: string;
  /**
   * Rendered without props, so it has to bring its own size and colour. Given together with
   * `image`, it stands above it.
   */
  Icon?: ComponentType;
  image?: ImageSourcePropType;
  onPress?: () => void;
  /**
   * Also serves as the `testID` of the heading, so a new wording changes that too.
   */
  text: string;
}

/** Says that there is nothing yet, and offers the way on. */
export function EmptyStateBlock({ buttonText, Icon, image, onPress, styleOverrides, text }: Props) {
  // `buttonContainer` is applied to two layers of the button, so one override changes both.
  const styles = useStyles(({ emptyStateBlock }) => emptyStateBlock, styleOverrides);
  return (
    <View style={styles.rootContainer}>
      {Icon && <Icon />}
      {image ? (
        <View style={styles.imageContainer}>
          <Image resizeMode="contain" source={image} style={styles.image} />
        </View>
      ) : null}
      <H4 styleOverrides={{ h4: styles.text }} testID={text}>
        {text}
      </H4>
      <Button
        buttonText={buttonText}
        onPress={onPress}
        styleOverrides={{ buttonContainer: styles.buttonContainer, stretchGuard: styles.buttonContainer }}
        type={ButtonType.LARGE_PRIMARY_ACTIVE}
      />
    </View>
  );
}
