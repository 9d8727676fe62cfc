/*
 * Picks the disclaimers that suit the kinds of prescription in the list and closes them with a
 * rule. The privacy text is shown regardless of the flags, so the block isn't empty even when
 * neither is set.
 */
import { View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { DisclaimerCopy, HorizontalRule } from "../../../../ui";

interface PrescriptionsDisclaimerStyle {
  textContainer: ViewStyle;
}

const defaultStyle: StyleFunction<PrescriptionsDisclaimerStyle> = ({ colorSchema }) => ({
  textContainer: { gap: 10, margin: colorSchema.pages.layout.paddingHorizontal },
});

interface Props {
  /** The list holds a home-delivery prescription. */
  hasPbm?: boolean;
  /**
   * The list holds a specialty prescription, which adds the text on estimated copays. It doesn't
   * exclude `hasPbm`: a mixed list sets both and shows all three texts.
   */
  hasSpeciality?: boolean;
}

/** The small print under a list. The list's last line closes it at the top. */
export class PrescriptionsDisclaimer extends StyledComponent<Props, PrescriptionsDisclaimerStyle> {
  name = "PrescriptionsDisclaimer";
  defaultStyle = defaultStyle;

  render() {
    const { hasPbm, hasSpeciality } = this.props;
    const texts = this.labels.pharmacy.prescriptionsDisclaimer;
    return (
      <>
        <View style={this.style.textContainer}>
          {hasSpeciality && <DisclaimerCopy>{texts.estimatedCopayDisclaimer}</DisclaimerCopy>}
          <DisclaimerCopy>{texts.hipaaDisclaimer}</DisclaimerCopy>
          {hasPbm && <DisclaimerCopy>{texts.lastPricePaidDisclaimer}</DisclaimerCopy>}
        </View>
        <HorizontalRule />
      </>
    );
  }
}
