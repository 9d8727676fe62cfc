/*
 * Draws the form on which a member chooses, for one prescription, between a refill now together
 * with enrollment and enrollment alone. It keeps no state: the chosen option comes in as a prop, a
 * press reports the new one, and the radio buttons change when the owner passes it back. One form
 * serves both kinds of service, because the texts are looked up through the service's entry in
 * `autoServices`. An address that can't take the shipment brings up an alert and disables the
 * primary button.
 */
import { Pressable, type TextStyle, View, type ViewStyle } from "react-native";
import { formatText } from "../../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import type { PrescriptionInfo } from "../../../../types";
import { BodyCopy, H4, HorizontalRule, InlineAlert, PageTitle, RadioButton } from "../../../../ui";
import { FormPage } from "../../../common/forms";
import { PrescriptionItem } from "../../../common/prescriptions";
import { PageEnd } from "../../PageEnd";
import { type AutoType, autoServices, RadioType } from "../autoServices";

interface AutoRefillStyle {
  option: ViewStyle;
  optionText: TextStyle;
  optionTexts: ViewStyle;
  prescription: ViewStyle;
}

const defaultStyle: StyleFunction<AutoRefillStyle> = ({ colorSchema }) => ({
  option: { alignItems: "center", columnGap: 16, flexDirection: "row", paddingVertical: 20 },
  optionText: { marginTop: 2 },
  optionTexts: { flex: 1 },
  prescription: { backgroundColor: colorSchema.alerts.defaultBackground, marginTop: 20, paddingHorizontal: 16 },
});

interface Props {
  /** The medical profile and the consent are on file. */
  canComplete: boolean;
  /** A cold pack would go to a P.O. box. */
  cannotShip: boolean;
  /**
   * Also called when the pressed option is the selected one already, so the handler has to bear a
   * repeated value.
   */
  onChangeRefillAndEnroll: (option: RadioType) => void;
  onPressCancel: () => void;
  onPressPrimaryButton: () => void;
  prescription: PrescriptionInfo;
  selectedRefillRadioOption: RadioType;
  type: AutoType;
}

export class AutoRefillView extends StyledComponent<Props, AutoRefillStyle> {
  name = "AutoRefillView";
  defaultStyle = defaultStyle;

  /**
   * The row and its radio button share one handler, so a press on either reports the same option.
   * The spoken label is the title joined to `accessibilityText` with nothing in between, so a
   * pause or space has to be part of the label texts themselves.
   */
  private renderOption(option: RadioType, texts: Record<"accessibilityText" | "text" | "title", string>) {
    const { style } = this;
    const onPress = () => this.props.onChangeRefillAndEnroll(option);
    return (
      <>
        {/* The whole row takes the press, the radio button speaks for it. */}
        <Pressable accessible={false} onPress={onPress} style={style.option} tabIndex={-1}>
          <RadioButton
            accessibilityLabel={texts.title + texts.accessibilityText}
            onPress={onPress}
            selected={option === this.props.selectedRefillRadioOption}
          />
          <View aria-hidden style={style.optionTexts}>
            <H4 accessibilityRole="text" isBold>
              {texts.title}
            </H4>
            <BodyCopy style={{ bodyCopy: style.optionText }}>{texts.text}</BodyCopy>
          </View>
        </Pressable>
        <HorizontalRule />
      </>
    );
  }

  render() {
    // `canComplete` changes just the caption of the primary button. The same handler runs in both
    // cases, so the owner decides what a press leads to.
    const { canComplete, cannotShip, prescription, type } = this.props;
    const { pharmacy } = this.labels;
    const { primaryButtonText, shippingAddressErrorText } = pharmacy.abstractManageAuto;
    const { prescriptionItem, textLinkText } = pharmacy.autoRefill;
    // The service's entry names the group of labels. A further service needs a group of the same
    // shape, with title, sub text and the texts of both radio buttons.
    const texts = pharmacy[autoServices[type].texts.page];
    // The defaults stand in for undefined names but not for null ones. `prescribedTo` itself has
    // to be there, or the destructuring throws.
    const { firstName = "", lastName = "" } = prescription.prescribedTo;
    return (
      <FormPage>
        <PageTitle text={texts.autoRefillTitle} />
        <BodyCopy>{texts.autoRefillSubText}</BodyCopy>
        <View style={this.style.prescription}>
          <PrescriptionItem
            prescription={prescription}
            subText={[formatText(prescriptionItem.prescribedTo, firstName, lastName)]}
          />
        </View>
        {this.renderOption(RadioType.REFILL_AND_ENROLL, texts.refillAndEnrollRadio.refillAndEnroll)}
        {this.renderOption(RadioType.ENROLL, texts.refillAndEnrollRadio.enroll)}
        <PageEnd
          note={cannotShip && <InlineAlert>{shippingAddressErrorText}</InlineAlert>}
          onPressPrimaryButton={this.props.onPressPrimaryButton}
          onPressTextLink={this.props.onPressCancel}
          primaryButtonDisabled={cannotShip}
          primaryButtonText={primaryButtonText[canComplete ? "canCompleteEnrollment" : "cannotCompleteEnrollment"]}
          textLinkText={textLinkText}
        />
      </FormPage>
    );
  }
}
