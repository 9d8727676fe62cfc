/*
 * Lays a picture behind optional children, in a container whose look the caller can adjust.
 */
import type { ReactNode } from "react";
import { type ImageSourcePropType, View } from "react-native";
import { FillImage } from "../../../../components/shared/FillImage";
import type { Style } from "../../../../components/theme/sheet";
import { useStyles } from "../../../core/hooks";

interface Props {
  children?: ReactNode;
  image: ImageSourcePropType;
  style?: Style;
}

/** The picture at the top of a page. It grows with its children. */
export function CustomImageBackground({ children, image, style }: Props) {
  const styles = useStyles().carePlan.carePlanCustomImage;
  // In a style array later entries win, so the caller's `style` overrides both defaults. The
  // picture comes before the children because later siblings are drawn on top.
  return (
    <View style={[styles.rootContainer, styles.imageBackgroundStyle, style]}>
      <FillImage source={image} style={styles.imageBackgroundImageStyle} />
      {children}
    </View>
  );
}
