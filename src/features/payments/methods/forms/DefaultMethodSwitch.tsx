/*
 * Shows the switch by which a form makes its method the default, with a description under it. It
 * keeps no state of its own: the position comes from `method`, and a press only hands a change to
 * `onChange`, so the switch moves once the parent passes the changed method back.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import type { PaymentMethod } from "../../../../types";
import { BodyCopy } from "../../../../ui";
import { SwitchRow } from "../../../common/forms/SwitchRow";
import { isCard } from "../methodTexts";

interface Props {
  /** The page under which a press is reported. */
  analyticsName?: string;
  isDisabled?: boolean;
  method: PaymentMethod;
  onChange: (change: PaymentMethod) => void;
}

export class DefaultMethodSwitch extends BaseComponent<Props> {
  private onToggle = () => {
    const { analyticsName, method, onChange } = this.props;
    if (analyticsName) this.trackEvent({ name: analyticsName }, "Default Payment toggle");
    // The change holds this one field, for the receiver to merge with the rest. A missing value
    // counts as off, so the first press then gives true.
    onChange({ isDefaultMethod: !method.isDefaultMethod });
  };

  render() {
    const { isDisabled, method } = this.props;
    const card = this.labels.pharmacy.creditCardForm.selectDefaultContainer;
    const bank = this.labels.pharmacy.bankAccountForm.selectDefaultContainer;
    const [title, description] = isCard(method) ? [card.title, card.subTitle] : [bank.title, bank.text];
    return (
      <>
        <SwitchRow
          isDisabled={isDisabled}
          label={title}
          onToggle={this.onToggle}
          style={{ label: { fontFamily: this.appContext.colorSchema.typeFaceBold } }}
          value={Boolean(method.isDefaultMethod)}
        />
        <BodyCopy style={{ bodyCopy: { marginTop: 0 } }}>{description}</BodyCopy>
      </>
    );
  }
}
