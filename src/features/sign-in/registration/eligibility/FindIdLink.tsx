/*
 * Renders a collapsible section with a short hint and the picture of a sample card, all texts
 * coming from the eligibility labels. The look comes from the style object, which starts from the
 * defaults below.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { AnimatedCollapsible, P } from "../../../../ui";
import { ImageNames } from "../../../../ui/theme/ImageNames";

interface FindIdLinkStyle {
  card: ViewStyle;
  paragraph: TextStyle;
  rootContainer: ViewStyle;
}

/**
 * The card's height is left undefined so that the aspect ratio sets it from the width: a card 320
 * wide becomes 320 / 1.6 = 200 high.
 */
const defaultStyle: StyleFunction<FindIdLinkStyle> = () => ({
  card: { aspectRatio: 1.6, height: undefined, marginTop: 12, width: "100%" },
  paragraph: {},
  rootContainer: { marginTop: 12 },
});

/** Shows on a sample card where the member ID stands. */
export class FindIdLink extends StyledComponent<object, FindIdLinkStyle> {
  name = "Eligibility";
  defaultStyle = defaultStyle;

  render() {
    const { findMyMemberId, idCard, yourMemberIdIsLocated } = this.labels.registration.eligibility.findIdLink;
    const { card, paragraph, rootContainer } = this.style;
    return (
      <View style={rootContainer}>
        <AnimatedCollapsible title={findMyMemberId}>
          <P style={{ paragraph }}>{yourMemberIdIsLocated}</P>
          {this.getImage(ImageNames.SAMPLE_ID_CARD, { accessibilityLabel: idCard.accessibilityLabel, style: card })}
        </AnimatedCollapsible>
      </View>
    );
  }
}
