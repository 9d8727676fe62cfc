/*
 * Shows a pharmacy's name, address and phone number in a card, framed or flat, with a title and
 * icon that tell the two ends of a transfer apart. `getLines` turns the pharmacy into the card's
 * content, and the remaining card props pass through to the frame.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatPhoneNumber } from "../../../../app/shared/phoneNumbers";
import type { PharmacyInfo } from "../../../../types";
import { Card, FlatCard, PhoneLink } from "../../../../ui";
import type { CardProps } from "../../../../ui/cards/Card";
import { IconNames } from "../../../../ui/theme";
import { propsFromShippingAddress } from "../../../common/addresses";

/**
 * `FROM` is 0 and therefore falsy, so compare with `===` and don't test for truth.
 */
export enum PharmacyTransferType {
  FROM,
  TO,
}

interface Props extends CardProps {
  /** Shows the footer that leads to another pharmacy. */
  isFooterTextVisible?: boolean;
  isFlat?: boolean;
  selectedPharmacy?: PharmacyInfo;
  /**
   * Without it the card shows the title and icon of `FROM`.
   */
  transferType?: PharmacyTransferType;
}

/**
 * The default lets the card render before a pharmacy is chosen.
 */
function getLines({ address, name, phoneNumber }: PharmacyInfo = {}) {
  const phoneLink = (
    <PhoneLink isUnderlined smallText>
      {formatPhoneNumber(phoneNumber)}
    </PhoneLink>
  );
  // The phone link comes last, and only if there is a number. `propsFromShippingAddress` may give
  // nothing, in which case the list holds just the link or is empty.
  return [...(propsFromShippingAddress({ ...address, storeName: name }) ?? []), ...(phoneNumber ? [phoneLink] : [])];
}

/** The pharmacy that a prescription moves from, or the one that it moves to. */
export class PharmacyTransferCard extends BaseComponent<Props> {
  render() {
    // These four are taken out so that the frame receives only card props.
    const { isFlat, isFooterTextVisible, selectedPharmacy, transferType, ...props } = this.props;
    const { title, transferPharmacyFooter } = this.labels.transferPharmacyCard;
    const isTarget = transferType === PharmacyTransferType.TO;
    const Frame = isFlat ? FlatCard : Card;
    // `props` comes after content, footer and title, so a caller can replace those. The icon comes
    // after `props` and can't be replaced.
    return (
      <Frame
        content={getLines(selectedPharmacy)}
        {...(isFooterTextVisible && {
          footerIconName: IconNames.LIST_ITEM_NAVIGATE_ICON,
          footerText: transferPharmacyFooter.change,
        })}
        title={isTarget ? title.to : title.from}
        {...props}
        leftIconName={isTarget ? IconNames.TOOL_FIND_PHARMACY_ICON : IconNames.MAP_PIN_ICON}
      />
    );
  }
}
