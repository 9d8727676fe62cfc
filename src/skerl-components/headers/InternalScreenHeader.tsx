import { Image, type ImageSourcePropType, View } from "react-native";
import { type Themed, useStyles } from "../theme";

interface Props extends Themed<"internalScreenHeader"> {
  source?: ImageSourcePropType;
}

/** The picture behind the header of an inner screen. It fills its parent, which needs a size of its own. */
export function InternalScreenHeader({ source, styles }: Props) {
  const { container, image } = useStyles("internalScreenHeader", styles);
  return (
    <View aria-hidden style={container}>
      {source ? <Image source={source} style={image} /> : null}
    </View>
  );
}
