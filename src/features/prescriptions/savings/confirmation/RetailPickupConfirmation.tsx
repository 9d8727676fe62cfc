/*
 * Lists the store, the time and the prescriber of a pickup order and hands them to
 * `SwitchConfirmation`. Store and time come from the request body in the props, the prescriber
 * from the selected prescription.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatText } from "../../../../app/base/formatLabel";
import { formatDate, readDay } from "../../../../platform/dates";
import type { RetailOrderRequest } from "../../../../types";
import { IconNames } from "../../../../ui/theme";
import { propsFromShippingAddress } from "../../../common/addresses";
import { getPrescriberCard } from "./getPrescriberCard";
import { SwitchConfirmation } from "./SwitchConfirmation";

/** Confirms the order of a pickup. */
export class RetailPickupConfirmation extends BaseComponent<{ retailRequestBody?: RetailOrderRequest }> {
  private getConfirmationData() {
    // The fallbacks to empty objects let the page render without a request body or order details.
    // Only the first order's pickup is read.
    const { orderDetails, pharmacyInfo } = this.props.retailRequestBody ?? {};
    const { pickupDate, pickupTime } = orderDetails?.[0] ?? {};
    const { savingOpportunityPrescription, selectedLanguage } = this.appState;
    const texts = this.labels.pharmacy.retailPickupyConfirmation.confirmationData;
    // Without a readable date, the card keeps its title and icon but has no content, and the time
    // is left out too, since both share one text.
    const day = readDay(pickupDate);
    return [
      {
        content: propsFromShippingAddress({ ...pharmacyInfo?.address, storeName: pharmacyInfo?.name }),
        icon: IconNames.MAP_MARKER_ICON,
        title: texts.pharmacyLocation,
      },
      {
        content: day && [
          formatText(texts.dayAndTime, formatDate(day, "dddd, MMMM D, YYYY", selectedLanguage), pickupTime),
        ],
        icon: IconNames.SHIPPING_OPTIONS_ICON,
        title: texts.pickupDateTime,
      },
      getPrescriberCard(texts.approvingPrescriber, savingOpportunityPrescription?.prescriber),
    ];
  }

  render() {
    return <SwitchConfirmation cards={this.getConfirmationData()} />;
  }
}
