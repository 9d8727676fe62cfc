import { BaseComponent } from "../../../app/base/BaseComponent";
import { type Address, PrescriptionCartCheckout } from "../../../types";
import { IconNames } from "../../../ui/theme";
import { propsFromShippingAddress } from "../addresses/addressLines";
import { ColdPackIndicator } from "../prescriptions/ColdPackIndicator";
import { MedicaidCard, type MedicaidCardProps } from "./MedicaidCard";

interface Props extends MedicaidCardProps {
  /** Read from the cart unless given. The card of an order that was placed must give it. */
  hasColdPack?: boolean;
  /** The half of the cart to read: home delivery when true, else specialty. */
  isPBM?: boolean;
  /** With a cold pack, shows the address as not allowed. */
  isPOBoxSelected?: boolean;
  shippingAddress?: Address | null;
  shippingStoreNumber?: number | string;
}

const coldPackStyle = { container: { marginBottom: 20, marginTop: 0 } };

/** The shipping address with a pencil, or a link to add one; under it the cold-pack band. */
export class MedicaidShippingAddressInfo extends BaseComponent<Props> {
  private get cartHasColdPack() {
    const checkout = new PrescriptionCartCheckout(this.appState.prescriptionCart);
    return this.props.isPBM ? checkout.pbmShipsWithColdPack : checkout.specialtyShipsWithColdPack;
  }

  render() {
    const {
      footerIconName = IconNames.FORM_ADD_ITEM_ICON,
      footerText,
      hasColdPack = this.cartHasColdPack,
      isPBM: _,
      isPOBoxSelected,
      rightIconName = IconNames.TAG_EDIT_ICON,
      shippingAddress,
      shippingStoreNumber,
      ...props
    } = this.props;
    const texts = this.labels.pharmacy.shippingAddressCard;
    const { invalid } = this.appContext.colorSchema.pages.formColors.validation;
    const card = shippingAddress?.streetAddress1
      ? { content: propsFromShippingAddress(shippingAddress), footerText, rightIconName }
      : { content: [texts.content], footerIconName, footerText: texts.footer.text };
    return (
      <>
        <MedicaidCard
          {...card}
          footerAccessibilityHint={texts.footer.accessibilityHint}
          leftIconName={IconNames.APP_MAIN_NAVIGATE_HOME_ICON}
          style={hasColdPack && isPOBoxSelected ? { text: { color: invalid } } : undefined}
          subContent={shippingStoreNumber}
          title={texts.title}
          {...props}
        />
        {hasColdPack && <ColdPackIndicator style={coldPackStyle} text={texts.coldPackText} />}
      </>
    );
  }
}
