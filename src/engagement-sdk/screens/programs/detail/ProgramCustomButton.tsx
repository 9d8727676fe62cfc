/*
 * Draws a link as its picture, in the size that the link's own parameters give. The picture has no
 * text, so the caller must supply a label.
 */
import { Image } from "react-native";
import { Touchable } from "../../../../platform/interaction/Touchable";
import { useStyles } from "../../../core/hooks";
import type { SsoAdditionalParams } from "../../../model/SsoPayload";

/**
 * React Native can't size a remote image by itself, so a height or width must be set. Number turns
 * "120" into 120; a missing, zero or non-numeric value falls back to this, each dimension by
 * itself.
 */
const DEFAULT_SIZE = 200;

interface Props {
  accessibilityLabel: string;
  additionalParams: SsoAdditionalParams;
  onPress: () => void;
}

/** A link that is drawn as a picture. */
export function ProgramCustomButton({ accessibilityLabel, additionalParams, onPress }: Props) {
  const { customImage, imageHeight, imageWidth } = additionalParams;
  const { customButton } = useStyles().programs.programDetail;
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="button"
      onPress={onPress}
      style={customButton}
    >
      <Image
        resizeMode="contain"
        source={{ uri: customImage }}
        style={{
          height: Number(imageHeight) || DEFAULT_SIZE,
          maxWidth: "100%",
          width: Number(imageWidth) || DEFAULT_SIZE,
        }}
      />
    </Touchable>
  );
}
