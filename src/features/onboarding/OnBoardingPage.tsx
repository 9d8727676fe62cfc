import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { TextScrollView } from "../../platform/accessibility/TextScrollView";
import { BodyCopy, H1, H2, Image, TextLink } from "../../ui";
import type { ImageNames } from "../../ui/theme/ImageNames";

interface OnBoardingPageStyle {
  bodyText: TextStyle;
  content: ViewStyle;
  headerTitle: TextStyle;
  image: ViewStyle;
  imageFromAbove: ViewStyle;
  link: TextStyle;
  panel: ViewStyle;
  panelFromAbove: ViewStyle;
  title: TextStyle;
}

const PANEL_PADDING = 24;

const defaultStyle: StyleFunction<OnBoardingPageStyle> = ({ colorSchema, windowWidth }) => {
  const { formColors, layout } = colorSchema.pages;
  return {
    bodyText: { marginTop: 10, textAlign: "center" },
    content: {
      flexGrow: 1,
      justifyContent: "center",
      paddingHorizontal: layout.paddingHorizontal,
      paddingVertical: 12,
    },
    headerTitle: { marginBottom: 20, textAlign: "center" },
    image: { height: "auto", inset: PANEL_PADDING, position: "absolute", width: "auto" },
    imageFromAbove: { top: 0 },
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
    // In a taller panel the picture would come off the edge.
    panelFromAbove: { maxHeight: windowWidth - 2 * (layout.paddingHorizontal + PANEL_PADDING) },
    title: { marginTop: 24, textAlign: "center" },
  };
};

interface Props {
  description?: string;
  /** Greets above the picture. */
  headerTitle?: string;
  imageName: ImageNames;
  /** The picture shows the lower end of something, and so hangs from the upper edge. */
  isImageFromAbove?: boolean;
  onPressTextLink?: () => void;
  subtitle?: string;
  textLink?: string;
  title?: string;
}

/** A page of an introduction: a picture with a few words under it. */
export class OnBoardingPage extends StyledComponent<Props, OnBoardingPageStyle> {
  name = "OnBoardingPage";
  defaultStyle = defaultStyle;

  render() {
    const { description, headerTitle, imageName, isImageFromAbove, onPressTextLink, subtitle, textLink, title } =
      this.props;
    const { style } = this;
    return (
      <TextScrollView contentContainerStyle={style.content}>
        {headerTitle ? <H1 style={{ h1: style.headerTitle }}>{headerTitle}</H1> : null}
        <View style={[style.panel, isImageFromAbove && style.panelFromAbove]}>
          <Image name={imageName} style={[style.image, isImageFromAbove && style.imageFromAbove]} />
        </View>
        {title ? <H2 style={{ h2: style.title }}>{title}</H2> : null}
        {subtitle ? <BodyCopy style={{ bodyCopy: style.bodyText }}>{subtitle}</BodyCopy> : null}
        {description ? <BodyCopy style={{ bodyCopy: style.bodyText }}>{description}</BodyCopy> : null}
        {textLink ? (
          <TextLink isUnderlined onPress={onPressTextLink} style={{ textLink: style.link }}>
            {textLink}
          </TextLink>
        ) : null}
      </TextScrollView>
    );
  }
}
