import { Dimensions, PixelRatio, Platform, ScrollView, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { BodyCopy, H1, H2, Image, TextLink } from "../../../ui";
import type { ImageNames } from "../../../ui/theme/ImageNames";

interface RightImageStyle {
  bodyText: TextStyle;
  headerTitle: TextStyle;
  image: ViewStyle;
  imageContainer: ViewStyle;
  imageContainerUnderHeader: ViewStyle;
  link: ViewStyle;
  rootContainer: ViewStyle;
  row: ViewStyle;
  textContainer: ViewStyle;
  texts: ViewStyle;
}

/** The taller the window, the larger the picture beside the text can be. */
function getTextWidth(): `${number}%` {
  if (isTextLarge()) return "100%";
  const height = Dimensions.get("window").height - (Platform.OS === "android" ? 135 : 0);
  return `${Math.min(Math.max(40, -26.9 * Math.log(height) + 225), 60)}%`;
}

/** Large letters need the whole page: beside a picture, words would break. */
const isTextLarge = () => PixelRatio.getFontScale() > 1.3;

const IMAGE_WIDTH = 187;

const defaultStyle: StyleFunction<RightImageStyle> = ({ colorSchema }) => ({
  bodyText: { marginTop: 10 },
  headerTitle: {
    marginHorizontal: colorSchema.pages.layout.paddingHorizontal,
    marginVertical: 20,
    textAlign: "center",
  },
  image: { flexShrink: 1 },
  imageContainer: { flexShrink: 1, justifyContent: "flex-end", width: IMAGE_WIDTH },
  imageContainerUnderHeader: { marginRight: -10 },
  link: { marginTop: 10 },
  rootContainer: { flex: 1 },
  row: {
    alignSelf: "center",
    flex: 1,
    flexDirection: "row",
    justifyContent: "space-between",
    maxWidth: 480,
    width: "100%",
  },
  textContainer: { flexGrow: 0, width: getTextWidth() },
  texts: { paddingLeft: colorSchema.pages.layout.paddingHorizontal, paddingRight: 5, paddingVertical: 20 },
});

interface Props {
  description?: string;
  /** Stands across the page. */
  headerTitle?: string;
  imageName: ImageNames;
  onPressTextLink?: () => void;
  subtitle?: string;
  textLink?: string;
  title: string;
}

/** A page of an introduction with its text beside a picture. */
export class OnBoardingRightImageScreen extends StyledComponent<Props, RightImageStyle> {
  name = "OnBoardingRightImageScreen";
  defaultStyle = defaultStyle;

  Texts = () => {
    const { description, onPressTextLink, subtitle, textLink, title } = this.props;
    const { bodyText, link, textContainer, texts } = this.style;
    return (
      <ScrollView contentContainerStyle={texts} showsVerticalScrollIndicator={false} style={textContainer}>
        <H2>{title}</H2>
        {subtitle ? <BodyCopy style={{ bodyCopy: bodyText }}>{subtitle}</BodyCopy> : null}
        {description ? <BodyCopy style={{ bodyCopy: bodyText }}>{description}</BodyCopy> : null}
        {textLink ? (
          <View style={link}>
            <TextLink isUnderlined onPress={onPressTextLink}>
              {textLink}
            </TextLink>
          </View>
        ) : null}
      </ScrollView>
    );
  };

  render() {
    const { Texts } = this;
    const { headerTitle, imageName } = this.props;
    const {
      headerTitle: headerStyle,
      image,
      imageContainer,
      imageContainerUnderHeader,
      rootContainer,
      row,
    } = this.style;
    return (
      <View style={rootContainer}>
        {headerTitle ? <H1 style={{ h1: headerStyle }}>{headerTitle}</H1> : null}
        <View style={row}>
          <Texts />
          {!isTextLarge() && (
            <View style={[imageContainer, headerTitle ? imageContainerUnderHeader : undefined]}>
              <Image name={imageName} resizeMode="contain" style={image} width={IMAGE_WIDTH} />
            </View>
          )}
        </View>
      </View>
    );
  }
}
