import { Dimensions, PixelRatio, Platform, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { TextScrollView } from "../../platform/accessibility/TextScrollView";
import { BodyCopy, H1, H2, Image, TextLink } from "../../ui";
import type { ImageNames } from "../../ui/theme/ImageNames";
import { getTextColumnPercent } from "./getTextColumnPercent";

interface OnBoardingPageStyle {
  bodyText: TextStyle;
  content: ViewStyle;
  headerTitle: TextStyle;
  image: ViewStyle;
  imageBeside: ViewStyle;
  imageFromAbove: ViewStyle;
  link: TextStyle;
  panel: ViewStyle;
  picture: ViewStyle;
  row: ViewStyle;
  textColumn: ViewStyle;
  texts: ViewStyle;
  title: TextStyle;
}

const PANEL_PADDING = 24;
/** What the longest texts of a page need. All pages leave it free, so that leafing doesn't move the picture. */
const TEXTS_HEIGHT = 210;
const TEXT_COLUMN_PERCENT = getTextColumnPercent(Dimensions.get("window").height, Platform.OS);
const atLeft: TextStyle = { alignSelf: "flex-start", textAlign: "left" };

const defaultStyle: StyleFunction<OnBoardingPageStyle> = ({ colorSchema, isTextLarge, windowWidth }) => {
  const { formColors, layout } = colorSchema.pages;
  return {
    bodyText: { marginTop: 10, textAlign: "center" },
    content: {
      flexGrow: 1,
      justifyContent: "center",
      paddingHorizontal: layout.paddingHorizontal,
      paddingVertical: 12,
    },
    headerTitle: { marginTop: 20, paddingHorizontal: isTextLarge ? 0 : 12, textAlign: "center" },
    image: { height: "auto", inset: PANEL_PADDING, position: "absolute", width: "auto" },
    imageBeside: { alignSelf: "flex-end", flexShrink: 1, height: 320, width: 187 },
    // In a taller frame the picture would come off the edge.
    imageFromAbove: { left: 0, maxHeight: 0.9 * (windowWidth - 2 * layout.paddingHorizontal), right: 0, top: 0 },
    link: { alignSelf: "center", marginTop: 16, textAlign: "center" },
    // It takes the height that the texts leave.
    panel: {
      backgroundColor: `${formColors.links}14`,
      borderRadius: 24,
      flexGrow: 1,
      maxHeight: 460,
      minHeight: 160,
      overflow: "hidden",
    },
    // Under a greeting it may be small, so that the texts stay in sight.
    picture: { flexGrow: 1, minHeight: 100 },
    row: { flexDirection: "row", justifyContent: "space-between" },
    textColumn: { width: `${TEXT_COLUMN_PERCENT}%` },
    texts: { minHeight: isTextLarge ? 0 : TEXTS_HEIGHT * PixelRatio.getFontScale() },
    title: { marginTop: 24, textAlign: "center" },
  };
};

export interface OnBoardingPageProps {
  description?: string;
  /** Greets above the picture; without a `title` it takes the place of one. */
  headerTitle?: string;
  imageName: ImageNames;
  /** The picture stands to the right of the texts. Large text needs the whole width, so no introduction asks for it. */
  isImageBeside?: boolean;
  /** The picture shows the lower end of something, and so hangs from the upper edge. */
  isImageFromAbove?: boolean;
  onPressTextLink?: () => void;
  subtitle?: string;
  textLink?: string;
  title?: string;
}

/** A page of an introduction: a picture with a few words under it. */
export class OnBoardingPage extends StyledComponent<OnBoardingPageProps, OnBoardingPageStyle> {
  name = "OnBoardingPage";
  defaultStyle = defaultStyle;

  private renderTexts(alignment?: TextStyle) {
    const { description, onPressTextLink, subtitle, textLink, title } = this.props;
    const { style } = this;
    const bodyCopy = { ...style.bodyText, ...alignment };
    return (
      <>
        {title ? <H2 style={{ h2: { ...style.title, ...alignment } }}>{title}</H2> : null}
        {subtitle ? <BodyCopy style={{ bodyCopy }}>{subtitle}</BodyCopy> : null}
        {description ? <BodyCopy style={{ bodyCopy }}>{description}</BodyCopy> : null}
        {textLink ? (
          <TextLink isUnderlined onPress={onPressTextLink} style={{ textLink: { ...style.link, ...alignment } }}>
            {textLink}
          </TextLink>
        ) : null}
      </>
    );
  }

  render() {
    const { headerTitle, imageName, isImageBeside, isImageFromAbove, title } = this.props;
    const { style } = this;
    const greeting = headerTitle ? <H1 style={{ h1: style.headerTitle }}>{headerTitle}</H1> : null;
    return (
      <TextScrollView contentContainerStyle={style.content}>
        {isImageBeside ? (
          <>
            {greeting}
            <View style={style.row}>
              <View style={style.textColumn}>{this.renderTexts(atLeft)}</View>
              <Image name={imageName} style={style.imageBeside} />
            </View>
          </>
        ) : (
          <>
            <View style={style.panel}>
              {title ? greeting : null}
              <View style={style.picture}>
                <Image name={imageName} style={[style.image, isImageFromAbove && style.imageFromAbove]} />
              </View>
            </View>
            <View style={style.texts}>
              {title ? null : greeting}
              {this.renderTexts()}
            </View>
          </>
        )}
      </TextScrollView>
    );
  }
}
