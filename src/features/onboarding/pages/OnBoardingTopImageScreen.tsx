/*
 * Renders an introduction page with the picture at the top and the title and optional subtitle in
 * a scrolling area below. The two areas share the height through the styles: the text area is
 * fixed at 65% and may not grow, and the picture's `flex: 1` takes the remaining 35%. In a
 * container 600 high that is 390 for the text and 210 for the picture. Longer texts scroll inside
 * their area instead of shrinking the picture.
 */
import { ScrollView, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { BodyCopy, H2, Image } from "../../../ui";
import type { ImageNames } from "../../../ui/theme/ImageNames";

interface TopImageStyle {
  image: ViewStyle;
  rootContainer: ViewStyle;
  subtitle: TextStyle;
  textContainer: ViewStyle;
  texts: ViewStyle;
}

const defaultStyle: StyleFunction<TopImageStyle> = ({ colorSchema }) => ({
  image: { flex: 1, height: undefined, width: "100%" },
  rootContainer: { flex: 1 },
  subtitle: { marginTop: 10 },
  textContainer: { flexGrow: 0, height: "65%" },
  texts: { paddingHorizontal: colorSchema.pages.layout.paddingHorizontal, paddingVertical: 20 },
});

interface Props {
  imageName: ImageNames;
  subtitle?: string;
  title: string;
}

/** A page of an introduction whose picture comes in from above. */
export class OnBoardingTopImageScreen extends StyledComponent<Props, TopImageStyle> {
  name = "OnBoardingTopImageScreen";
  defaultStyle = defaultStyle;

  render() {
    const { imageName, subtitle, title } = this.props;
    const { image, rootContainer, subtitle: subtitleStyle, textContainer, texts } = this.style;
    return (
      <View style={rootContainer}>
        <Image name={imageName} resizeMode="contain" style={image} />
        <ScrollView contentContainerStyle={texts} showsVerticalScrollIndicator={false} style={textContainer}>
          <H2>{title}</H2>
          {subtitle ? <BodyCopy style={{ bodyCopy: subtitleStyle }}>{subtitle}</BodyCopy> : null}
        </ScrollView>
      </View>
    );
  }
}
