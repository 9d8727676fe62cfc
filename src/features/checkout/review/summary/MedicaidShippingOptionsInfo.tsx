import { BaseComponent } from "../../../../app/base/BaseComponent";
import type { ShippingOption } from "../../../../types";
import { IconNames } from "../../../../ui/theme";
import { getShippingOptionContent, MedicaidCard, type MedicaidCardProps } from "../../../common/orderCards";

interface Props extends Pick<MedicaidCardProps, "onActionPress"> {
  /** There is an address, so the member can choose an option also while none is selected. */
  hasAddress?: boolean;
  selectedShippingOption: ShippingOption | null;
}

/** When a home delivery arrives and what its shipping costs. */
export class MedicaidShippingOptionsInfo extends BaseComponent<Props> {
  render() {
    const { hasAddress, onActionPress, selectedShippingOption } = this.props;
    const { selectAddress, selectOption, title } = this.labels.pharmacy.shippingOptionsCard;
    const prompt = hasAddress ? selectOption : selectAddress;
    return (
      <MedicaidCard
        content={getShippingOptionContent(this, selectedShippingOption) ?? [prompt]}
        leftIconName={IconNames.PHARMACY_LANDING_PAGE_ORDER_STATUS}
        onActionPress={onActionPress}
        rightIconName={selectedShippingOption || hasAddress ? IconNames.TAG_EDIT_ICON : undefined}
        title={title}
      />
    );
  }
}
