/*
 * Draws the frame around an introduction: a header with the brand and a closing cross, and under
 * it a carousel of the given pages. The pages arrive as finished elements, and their props are
 * read here as well, to tell a screen reader what is on each slide. The cross and the last page's
 * footer link both end in `onClose`, which belongs to the caller, so nothing about having seen the
 * introduction is stored here.
 */
import type { ReactElement } from "react";
import { PixelRatio, Pressable, StatusBar, type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { Image } from "../../ui";
import { Icon } from "../../ui/icons/Icon";
import { IconNames } from "../../ui/theme/IconNames";
import { ImageNames } from "../../ui/theme/ImageNames";
import { CardCarousel } from "../common/cardCarousel/CardCarousel";
import type { OnBoardingPageProps } from "./OnBoardingPage";

interface OnboardStyle {
  activeDot: ViewStyle;
  brandImage: ViewStyle;
  closeButton: ViewStyle;
  closeIcon: TextStyle;
  footer: ViewStyle;
  headerContainer: ViewStyle;
  inactiveDot: ViewStyle;
  rootContainer: ViewStyle;
}

/**
 * The empty entries still matter: they are part of the style's shape and are handed on to the
 * image and the carousel.
 */
const defaultStyle: StyleFunction<OnboardStyle> = ({ colorSchema }) => {
  const { layout } = colorSchema.pages;
  return {
    activeDot: {},
    brandImage: {},
    closeButton: { alignItems: "center", height: 44, justifyContent: "center", marginRight: -12, width: 44 },
    closeIcon: { color: colorSchema.pages.text.paragraph, fontSize: colorSchema.iconSizes.medium },
    footer: { paddingHorizontal: layout.paddingHorizontal },
    headerContainer: {
      alignItems: "center",
      flexDirection: "row",
      justifyContent: "space-between",
      paddingHorizontal: layout.paddingHorizontal,
      paddingVertical: 10,
    },
    inactiveDot: {},
    rootContainer: { backgroundColor: colorSchema.pages.backgroundColor, flex: 1 },
  };
};

/**
 * Given to both the carousel's root and its strip, so that the pages get the height left under the
 * header.
 */
const fill = { flex: 1, flexGrow: 1 };

/**
 * The contents must be `OnBoardingPage` elements themselves. A component wrapped around one would
 * hide the texts from `getSpokenTexts`, which looks at the outer props and renders nothing.
 */
type Page = ReactElement<OnBoardingPageProps>;

/**
 * Joins the texts in reading order, one to a line, and skips missing ones: a page with just a
 * `headerTitle` gives that title without blank lines. The text of a link isn't included.
 */
const getSpokenTexts = ({ props: { description, headerTitle, subtitle, title } }: Page) =>
  [headerTitle, title, subtitle, description].filter(Boolean).join("\n");

interface Props {
  contents: Page[];
  onClose: () => void;
}

/** The frame of an introduction: pages to leaf through, which can be closed at any time. */
export class Onboard extends StyledComponent<Props, OnboardStyle> {
  name = "Onboard";
  defaultStyle = defaultStyle;

  render() {
    const { contents, onClose } = this.props;
    const { accessibilityLabel, close, next, previous } = this.labels.onboard;
    const { activeDot, brandImage, closeButton, closeIcon, footer, headerContainer, inactiveDot, rootContainer } =
      this.style;
    // Supplies one footer label for each page but one. With four pages the left labels are nothing
    // and three times "previous", the right ones three times "next" and then "close", so both
    // lists match `contents` in length. That holds from one page upwards; an empty `contents`
    // would still give one label on either side.
    const others = contents.slice(1);
    // Large letters need the whole footer for its two links.
    const hasRoomForDots = PixelRatio.getFontScale() < 1.6;
    return (
      <View style={rootContainer}>
        <StatusBar hidden />
        <View style={headerContainer}>
          <Image name={ImageNames.BRAND_HEADER} style={brandImage} />
          <Pressable
            accessibilityLabel={accessibilityLabel.close}
            accessibilityRole="button"
            onPress={onClose}
            style={closeButton}
          >
            <Icon name={IconNames.DISMISS_ACTION_ICON} style={{ rootItem: closeIcon }} />
          </Pressable>
        </View>
        <CardCarousel
          applyInactivePaginationStyle
          footerTextLeft={[undefined, ...others.map(() => previous)]}
          footerTextRight={[...others.map(() => next), close]}
          items={contents}
          lastIndexAction={onClose}
          margin={0}
          showPagination={hasRoomForDots}
          spokenSlides={contents.map(getSpokenTexts)}
          style={{ activeDot, footer, inactiveDot, rootContainer: fill, strip: fill }}
        />
      </View>
    );
  }
}
