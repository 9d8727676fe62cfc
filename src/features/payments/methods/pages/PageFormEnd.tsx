/*
 * Closes a payment method form with the part that depends on the pharmacy and the save button. It
 * holds no entries itself: it shows the draft it is given and reports each edit through
 * `onChange`, so the form above stays the only owner of the data.
 */
import { View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import type { Address, PaymentMethod } from "../../../../types";
import { H2, HorizontalRule, PrimaryButton } from "../../../../ui";
import { AddressFields, isAddressComplete } from "../../../common/addresses";
import { DefaultMethodSwitch } from "../forms/DefaultMethodSwitch";

type Style = Record<"billingAddress" | "buttonContainer" | "rule", ViewStyle>;

const defaultStyle: StyleFunction<Style> = () => ({
  billingAddress: { marginTop: 24 },
  buttonContainer: { alignItems: "center", marginTop: 30 },
  rule: { marginTop: 24 },
});

interface Props {
  analyticsName: string;
  /** Whether the fields above allow saving. */
  canSave: boolean;
  /**
   * The form's current entries, not the stored method, so that the switch and the address show
   * what was just changed.
   */
  draft: PaymentMethod;
  isSpecialty?: boolean;
  /**
   * Concerns the default switch alone and has no effect for specialty, where no switch is shown.
   */
  isToggleDisabled?: boolean;
  /**
   * Gets only the fields that changed, such as `{ billingAddress }`. The receiver has to merge
   * them into its draft.
   */
  onChange: (change: PaymentMethod) => void;
  onPressSave: () => void;
  saveTitle: string;
}

/** What follows a method's own fields: the default switch, or the specialty pharmacy's billing address, and Save. */
export class PageFormEnd extends StyledComponent<Props, Style> {
  name = "PageFormEnd";
  defaultStyle = defaultStyle;

  private onChangeAddress = (billingAddress: Address) => this.props.onChange({ billingAddress });

  render() {
    const { analyticsName, canSave, draft, isSpecialty, isToggleDisabled, onChange, onPressSave, saveTitle } =
      this.props;
    const { billingAddress, buttonContainer, rule } = this.style;
    // The form's own rules don't cover the address, so its completeness is tested here and added
    // to `canSave`. A specialty card with a good expiry but an incomplete address still can't be
    // saved. For home delivery the address is never looked at.
    const lacksAddress = isSpecialty && !isAddressComplete(draft.billingAddress);
    return (
      <>
        <HorizontalRule style={{ horizontalRule: rule }} />
        {isSpecialty ? (
          <View style={billingAddress}>
            <H2>{this.labels.pharmacy.addPaymentMethod.billingAddress}</H2>
            <AddressFields address={draft.billingAddress ?? {}} onChange={this.onChangeAddress} />
          </View>
        ) : (
          <DefaultMethodSwitch
            analyticsName={analyticsName}
            isDisabled={isToggleDisabled}
            method={draft}
            onChange={onChange}
          />
        )}
        <View style={buttonContainer}>
          <PrimaryButton isDisabled={!canSave || lacksAddress} onPress={onPressSave} title={saveTitle} />
        </View>
      </>
    );
  }
}
