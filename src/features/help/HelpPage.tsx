/*
 * Wraps its children in a scroll view on the page's background colour, with the same padding for
 * each page that uses it.
 */
import type { ReactNode } from "react";
import { View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../app/base/StyledComponent";
import { PeloraScrollView } from "../../ui";

interface HelpPageStyle {
  contentContainer: ViewStyle;
  rootContainer: ViewStyle;
}

/**
 * The padding belongs to the content, so it scrolls along with the text instead of framing it.
 * `flex: 1` makes the background fill the parent even when the text is short.
 */
const defaultStyle: StyleFunction<HelpPageStyle> = ({ colorSchema: { pages } }) => ({
  contentContainer: { paddingBottom: 30, paddingHorizontal: pages.layout.paddingHorizontal, paddingTop: 30 },
  rootContainer: { backgroundColor: pages.backgroundColor, flex: 1 },
});

/** The page under a header that is there to be read. */
export class HelpPage extends StyledComponent<{ children?: ReactNode }, HelpPageStyle> {
  name = "HelpPage";
  defaultStyle = defaultStyle;

  render() {
    const { contentContainer, rootContainer } = this.style;
    return (
      <View style={rootContainer}>
        <PeloraScrollView contentContainerStyle={contentContainer}>{this.props.children}</PeloraScrollView>
      </View>
    );
  }
}
