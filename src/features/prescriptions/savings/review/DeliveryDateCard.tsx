import { BaseComponent } from "../../../../app/base/BaseComponent";
import { DateCard } from "./DateCard";

interface Props {
  /** The cart's date unless given. */
  date?: string;
  shippingDates: string[];
  subText?: string;
  title?: string;
}

/** Picks the day of a specialty order and writes it into the cart at once, as "MM/DD/YYYY". */
export class DeliveryDateCard extends BaseComponent<Props> {
  render() {
    const { datePicker, textContent, title } = this.labels.deliveryDateCard;
    const { date = this.appState.prescriptionCart.specialty.selectedShippingDate, shippingDates, subText } = this.props;
    return (
      <DateCard
        date={date}
        dates={shippingDates}
        onChangeDate={this.appStateActions.cart.setShippingDate}
        subText={subText || textContent.subText}
        texts={datePicker}
        title={this.props.title ?? title}
      />
    );
  }
}
