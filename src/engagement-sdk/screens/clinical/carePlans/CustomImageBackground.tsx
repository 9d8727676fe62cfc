import type { ReactNode } from "react";
import { type ImageSourcePropType, View } from "react-native";
import { FillImage } from "../../../../components/shared/FillImage";
import { useStyles } from "../../../core/hooks";

/** The picture at the top of a page. It grows with its children. */
export function CustomImageBackground({ children, image }: { children?: ReactNode; image: ImageSourcePropType }) {
  return (
    <View style={useStyles().carePlan.carePlanCustomImage.imageBackgroundImageStyle}>
      <FillImage source={image} />
      {children}
    </View>
  );
}
