/*
 * Gives a form its page: an outer view fills the space with the page colour, and the inner wrapper
 * pads the children.
 */
import type { ReactNode } from "react";
import { View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { InputWrapper } from "../../../ui";

interface FormPageStyle {
  contentContainer: ViewStyle;
  rootContainer: ViewStyle;
}

/**
 * `flexGrow: 1` stretches short content to the full height, which gives a spacer in a form room to
 * push the buttons down, while longer content can still outgrow the page.
 */
const defaultStyle: StyleFunction<FormPageStyle> = ({ colorSchema: { pages } }) => ({
  contentContainer: { flexGrow: 1, paddingHorizontal: pages.layout.paddingHorizontal, paddingVertical: 30 },
  rootContainer: { backgroundColor: pages.backgroundColor, flex: 1 },
});

/** The page under a header that holds a form. */
export class FormPage extends StyledComponent<{ children?: ReactNode }, FormPageStyle> {
  name = "FormPage";
  defaultStyle = defaultStyle;

  render() {
    const { contentContainer, rootContainer } = this.style;
    return (
      <View style={rootContainer}>
        <InputWrapper automaticScrollEnabled={["android", "ios"]} contentContainerStyle={contentContainer}>
          {this.props.children}
        </InputWrapper>
      </View>
    );
  }
}
