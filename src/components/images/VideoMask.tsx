/*
 * Covers a video with a half-transparent layer and a round Play button in its middle. It doesn't
 * control the video: the caller renders the mask while it is wanted and starts playback in
 * onPress.
 */
import { View } from "react-native";
import { Touchable } from "../../platform/interaction/Touchable";
import { useWords } from "../language/useWords";
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import type { videoMaskStyles } from "./images.style";

interface Props {
  /** Of the video that it covers. */
  height: number;
  onPress?: () => void;
  styles?: Themed<typeof videoMaskStyles>["styleOverrides"];
}

/** A shade with a Play button, over a video that is paused. */
export function VideoMask({ height, onPress, styles: overrides }: Props) {
  const styles = useStyles(({ videoMask }) => videoMask, overrides);
  const words = useWords();
  // The height comes last, so it wins over one set in the overrides.
  return (
    <View style={[styles.maskContainer, { height }]}>
      <Touchable
        accessibilityLabel={words.play}
        accessibilityRole="button"
        onPress={onPress}
        style={styles.playIconContainer}
      >
        <View style={styles.playIconTriangle} />
      </Touchable>
    </View>
  );
}
