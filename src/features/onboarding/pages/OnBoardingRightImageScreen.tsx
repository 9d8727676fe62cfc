/*
 * Renders an introduction page in one of two layouts, chosen on each render by the system's font
 * scale. At normal sizes the titles stay in place above a row, where the texts scroll in a column
 * beside the picture. With large letters everything stands in one scrolling column, with the
 * picture last. Both layouts share `renderTitles` and `renderTexts`, so a change to the texts
 * reaches both. The column's width comes from the window's height through `getTextWidth`, which
 * runs when the style function does.
 */
import { Dimensions, PixelRatio, Platform, ScrollView, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { BodyCopy, H1, H2, Image, TextLink } from "../../../ui";
import type { ImageNames } from "../../../ui/theme/ImageNames";

interface RightImageStyle {
  bodyText: TextStyle;
  headerTitle: TextStyle;
  image: ViewStyle;
  imageBelow: ViewStyle;
  imageContainer: ViewStyle;
  imageContainerUnderHeader: ViewStyle;
  link: ViewStyle;
  rootContainer: ViewStyle;
  row: ViewStyle;
  textContainer: ViewStyle;
  texts: ViewStyle;
  title: TextStyle;
}

/** The taller the window, the larger the picture beside the text can be. */
function getTextWidth(): `${number}%` {
  // The logarithm lets the column narrow quickly in short windows and slowly in tall ones, within
  // 40 and 60 percent. A height of 800 gives about 45.2% on iOS; on Android 665 remains, which
  // gives about 50.2%. The limits take over at remaining heights below about 461 (60%) and above
  // about 970 (40%).
  const height = Dimensions.get("window").height - (Platform.OS === "android" ? 135 : 0);
  return `${Math.min(Math.max(40, -26.9 * Math.log(height) + 225), 60)}%`;
}

/** Large letters need the whole width, and the picture takes what they leave: beside it, words would break. */
const isTextLarge = () => PixelRatio.getFontScale() > 1.3;

/**
 * Width and height also give the aspect ratio, about 0.5, so a picture squeezed to a width of 150
 * becomes about 298 high.
 */
const IMAGE_WIDTH = 187;
const IMAGE_HEIGHT = 372;

const defaultStyle: StyleFunction<RightImageStyle> = ({ colorSchema }) => {
  const { paddingHorizontal } = colorSchema.pages.layout;
  return {
    bodyText: { marginTop: 10 },
    headerTitle: { marginHorizontal: paddingHorizontal, marginTop: 20, textAlign: "center" },
    // In a narrow window the picture is smaller, or it would reach into the next page.
    image: { aspectRatio: IMAGE_WIDTH / IMAGE_HEIGHT, flexShrink: 1, height: "auto", maxWidth: "100%" },
    imageBelow: { alignSelf: "center" },
    imageContainer: { flexShrink: 1, justifyContent: "flex-end", width: IMAGE_WIDTH },
    imageContainerUnderHeader: { marginRight: -10 },
    link: { marginTop: 10 },
    rootContainer: { alignSelf: "center", flex: 1, maxWidth: 480, width: "100%" },
    row: { flex: 1, flexDirection: "row", justifyContent: "space-between", paddingRight: 10 },
    textContainer: { flexGrow: 0, width: getTextWidth() },
    texts: { paddingBottom: 20, paddingLeft: paddingHorizontal, paddingRight: 5 },
    title: { marginHorizontal: paddingHorizontal, marginTop: 20 },
  };
};

interface Props {
  description?: string;
  /** Greets above the title. */
  headerTitle?: string;
  imageName: ImageNames;
  /**
   * The link appears whenever `textLink` is set, whether or not there is a handler, so pass the
   * two together.
   */
  onPressTextLink?: () => void;
  subtitle?: string;
  textLink?: string;
  title: string;
}

/** A page of an introduction with its text beside a picture. */
export class OnBoardingRightImageScreen extends StyledComponent<Props, RightImageStyle> {
  name = "OnBoardingRightImageScreen";
  defaultStyle = defaultStyle;

  private renderTitles() {
    const { headerTitle, title } = this.props;
    return (
      <>
        {headerTitle ? <H1 style={{ h1: this.style.headerTitle }}>{headerTitle}</H1> : null}
        <H2 style={{ h2: this.style.title }}>{title}</H2>
      </>
    );
  }

  private renderTexts() {
    const { description, onPressTextLink, subtitle, textLink } = this.props;
    const { bodyText, link, texts } = this.style;
    return (
      <View style={texts}>
        {subtitle ? <BodyCopy style={{ bodyCopy: bodyText }}>{subtitle}</BodyCopy> : null}
        {description ? <BodyCopy style={{ bodyCopy: bodyText }}>{description}</BodyCopy> : null}
        {textLink ? (
          <View style={link}>
            <TextLink isUnderlined onPress={onPressTextLink}>
              {textLink}
            </TextLink>
          </View>
        ) : null}
      </View>
    );
  }

  render() {
    const { headerTitle, imageName } = this.props;
    const { image, imageBelow, imageContainer, imageContainerUnderHeader, rootContainer, row, textContainer } =
      this.style;
    // The comparison is strict: a scale of exactly 1.3 still gets the row. Here the titles scroll
    // along with the texts, as enlarged titles may fill much of the window.
    if (isTextLarge()) {
      return (
        <ScrollView showsVerticalScrollIndicator={false} style={rootContainer}>
          {this.renderTitles()}
          {this.renderTexts()}
          <Image name={imageName} resizeMode="contain" style={imageBelow} />
        </ScrollView>
      );
    }
    // Only the texts scroll here, so long ones cannot push the picture out of view. Under a header
    // title the picture's negative margin of 10 cancels the row's right padding of 10, and the
    // picture moves to the row's edge.
    return (
      <View style={rootContainer}>
        {this.renderTitles()}
        <View style={row}>
          <ScrollView showsVerticalScrollIndicator={false} style={textContainer}>
            {this.renderTexts()}
          </ScrollView>
          <View style={[imageContainer, headerTitle ? imageContainerUnderHeader : undefined]}>
            <Image name={imageName} resizeMode="contain" style={image} width={IMAGE_WIDTH} />
          </View>
        </View>
      </View>
    );
  }
}
