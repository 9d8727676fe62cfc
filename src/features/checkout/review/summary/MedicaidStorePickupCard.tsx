/*
 * Shows the pickup store's name and address in readable case, or a prompt while no store is known.
 * `render` decides which, and `contentFromStorePickupAddress` prepares the address before the
 * shared address helper turns it into card content.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatPharmacyName, toTitleCaseWithSlashes } from "../../../../app/shared/texts";
import type { Address } from "../../../../types";
import { IconNames } from "../../../../ui/theme";
import { propsFromShippingAddress } from "../../../common/addresses";
import { MedicaidCard } from "../../../common/orderCards";

/** The gateway writes stores in capitals. */
function contentFromStorePickupAddress(address: Address) {
  // The defaults give the case helpers a string for each absent field. The spread comes first so
  // that the recased fields replace the originals, while the rest of the address passes unchanged.
  const { city = "", storeName = "", streetAddress1 = "", streetAddress2 = "" } = address;
  return propsFromShippingAddress({
    ...address,
    city: toTitleCaseWithSlashes(city),
    storeName: formatPharmacyName(storeName),
    streetAddress1: toTitleCaseWithSlashes(streetAddress1),
    streetAddress2: toTitleCaseWithSlashes(streetAddress2),
  });
}

interface Props {
  /** Without it the card only shows the store. */
  onActionPress?: () => void;
  storeAddress: Address | null;
}

/** The store at which a specialty order is picked up, or a link to choose one. */
export class MedicaidStorePickupCard extends BaseComponent<Props> {
  render() {
    const { onActionPress, storeAddress } = this.props;
    const { content, footer, title } = this.labels.pharmacy.storePickupCard;
    // The street decides, not the object: an address without `streetAddress1` counts as no store
    // yet and gets the prompt with the footer link instead of the edit icon.
    const card = storeAddress?.streetAddress1
      ? { content: contentFromStorePickupAddress(storeAddress), rightIconName: IconNames.TAG_EDIT_ICON }
      : { content: [content], footerText: footer.text };
    return (
      <MedicaidCard
        {...card}
        footerAccessibilityHint={footer.accessibilityHint}
        footerIconName={IconNames.FORM_ADD_ITEM_ICON}
        leftIconName={IconNames.INPUT_LOCATION_ICON}
        onActionPress={onActionPress}
        title={title}
      />
    );
  }
}
