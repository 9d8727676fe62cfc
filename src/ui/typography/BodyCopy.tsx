import { Text, type TextProps, type TextStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { collectLinks } from "../../platform/text/collectLinks";
import { pressLink } from "../links/TextLink";

interface BodyCopyStyle {
  accessibilityField: TextStyle;
  bodyCopy: TextStyle;
}

const defaultStyle: StyleFunction<BodyCopyStyle> = ({ colorSchema }) => ({
  accessibilityField: { alignSelf: "flex-end", height: 1, width: 1 },
  bodyCopy: {
    color: colorSchema.pages.text.paragraph,
    flexShrink: 1,
    fontFamily: colorSchema.typeFaceParagraph,
    fontSize: 16,
    lineHeight: 24,
    marginTop: 20,
  },
});

type Props = Pick<TextProps, "accessibilityLabel" | "accessibilityLiveRegion" | "children" | "numberOfLines">;

/**
 * Running text that may hold links. Screen readers read a paragraph as one piece and can't reach the links inside it,
 * so each link follows the text again as an unseen button.
 */
export class BodyCopy extends StyledComponent<Props, BodyCopyStyle> {
  name = "BodyCopy";
  defaultStyle = defaultStyle;

  render() {
    const { accessibilityLabel, accessibilityLiveRegion, children, numberOfLines } = this.props;
    const { accessibilityField, bodyCopy } = this.style;
    const { isScreenReaderEnabled } = this.appState;
    const links = isScreenReaderEnabled ? collectLinks(children, pressLink) : [];
    const spoken = isScreenReaderEnabled && accessibilityLabel ? { accessibilityLabel } : undefined;

    if (!links.length) {
      return (
        <Text
          accessibilityLiveRegion={accessibilityLiveRegion}
          accessibilityRole={spoken && "text"}
          numberOfLines={numberOfLines}
          style={bodyCopy}
          {...spoken}
        >
          {children}
        </Text>
      );
    }
    return (
      <>
        <Text numberOfLines={numberOfLines} style={bodyCopy} {...spoken}>
          {children}
        </Text>
        {links.map(({ press, text }, index) => (
          <Text
            accessible
            accessibilityLabel={text}
            accessibilityRole="button"
            // biome-ignore lint/suspicious/noArrayIndexKey: links have no identity but their place in the text.
            key={index}
            onPress={press}
            style={accessibilityField}
          />
        ))}
      </>
    );
  }
}
