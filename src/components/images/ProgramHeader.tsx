/*
 * Stacks a header picture and a large button, and the container's styles pull the button up over
 * the picture's edge. It keeps no state and passes presses straight to onPressButton.
 */
import { type ImageSourcePropType, View } from "react-native";
import { Button, ButtonType } from "../buttons/Button";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import { HeaderImage } from "./HeaderImage";
import type { programHeaderStyles } from "./images.style";

interface Props extends Themed<typeof programHeaderStyles> {
  backgroundImage?: ImageSourcePropType;
  buttonText: string;
  onPressButton?: () => void;
}

/** A header picture with a button across its lower edge. */
export function ProgramHeader({ backgroundImage, buttonText, onPressButton, styleOverrides }: Props) {
  const styles = useStyles(({ programHeader }) => programHeader, styleOverrides);
  // The button must follow the picture, both to be painted over it and to start at its lower edge.
  return (
    <View style={styles.container}>
      <HeaderImage image={backgroundImage} />
      <View style={styles.buttonContainer}>
        <Button buttonText={buttonText} onPress={onPressButton} type={ButtonType.LARGE_PRIMARY_ACTIVE} />
      </View>
    </View>
  );
}
