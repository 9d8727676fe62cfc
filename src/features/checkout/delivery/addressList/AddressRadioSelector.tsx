/*
 * Turns a stored address into the props of a `RadioButtonSelector`, with separate texts for the
 * eye and for screen readers. The default address gets an extra visible line; in the spoken text
 * its absence is mentioned too.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import type { Address } from "../../../../types";
import { RadioButtonSelector } from "../../../../ui";
import { IconNames } from "../../../../ui/theme";
import { propsFromShippingAddress } from "../../../common/addresses";

interface Props {
  hasRadioButtons: boolean;
  isSelected: boolean;
  item: Address;
  onActionPress: (address: Address) => void;
  onRadioPress: (address: Address) => void;
}

/** A stored address as a card, with "Edit" in its corner. */
export class AddressRadioSelector extends BaseComponent<Props> {
  render() {
    const { item } = this.props;
    const { actionAccessibilityLabels: spoken, default: tags, edit } = this.labels.pharmacy.addressRadioSelector;
    // For "2 Oak Rd" and "Macon, GA 31201" the spoken text starts "2 Oak Rd Macon GA 31201": the
    // lines are joined with spaces and their commas removed.
    const lines = propsFromShippingAddress(item) ?? [];
    return (
      <RadioButtonSelector
        {...this.props}
        accessibilityLabel={
          item.isDefaultAddress ? spoken.defaultActionAccessibilityLabel : spoken.nonDefaultActionAccessibilityLabel
        }
        action={item}
        actionText={edit}
        content={item.isDefaultAddress ? [...lines, tags.defaultText] : lines}
        contentAccessibilityLabel={[
          ...lines,
          item.isDefaultAddress ? tags.isDefaultAccessibility : tags.notDefaultAccessibility,
        ]
          .join(" ")
          .replaceAll(",", "")}
        lowerRightIconName={IconNames.LIST_ITEM_NAVIGATE_ICON}
      />
    );
  }
}
