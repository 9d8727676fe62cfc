/*
 * Renders an introduction page as a centred title with a picture filling the height that is left.
 * The component takes both from its props and the layout from `defaultStyle`, which reads the side
 * padding from the theme. `flex: 1` on the container and on the picture makes the picture shrink
 * when a long title wraps, and `contain` keeps its proportions without cropping.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { H1, Image } from "../../../ui";
import type { ImageNames } from "../../../ui/theme/ImageNames";

interface CenterImageStyle {
  image: ViewStyle;
  rootContainer: ViewStyle;
  title: TextStyle;
}

const defaultStyle: StyleFunction<CenterImageStyle> = ({ colorSchema }) => ({
  image: { flex: 1, height: undefined, width: "100%" },
  rootContainer: { flex: 1, paddingHorizontal: colorSchema.pages.layout.paddingHorizontal },
  title: { marginVertical: 20, textAlign: "center" },
});

interface Props {
  imageName: ImageNames;
  title: string;
}

/** A page of an introduction with its title over a large picture. */
export class OnBoardingCenterImageScreen extends StyledComponent<Props, CenterImageStyle> {
  name = "OnBoardingCenterImageScreen";
  defaultStyle = defaultStyle;

  render() {
    const { imageName, title } = this.props;
    const { image, rootContainer, title: titleStyle } = this.style;
    return (
      <View style={rootContainer}>
        <H1 style={{ h1: titleStyle }}>{title}</H1>
        <Image name={imageName} resizeMode="contain" style={image} />
      </View>
    );
  }
}
