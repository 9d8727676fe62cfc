/*
 * Renders the recap of an enrolled method in two sections, the charge with its first date and the
 * method itself, from the one `method` prop.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { dayjs } from "../../../../platform/dates";
import type { PaymentMethod } from "../../../../types";
import { DateLine } from "../../../common/DateLine";
import { Line } from "../../../common/Line";
import { MethodLines } from "../../billPay/shared/MethodLines";
import { Section } from "../../billPay/shared/Section";
import { getChargeRecap, getEnrolledMethodName } from "../enrollmentTexts";
import { getNextPaymentDate } from "../paymentDays";

/** What an enrolled method is charged, and from when. */
export class EnrollmentInfo extends BaseComponent<{ method: PaymentMethod }> {
  render() {
    const { method } = this.props;
    const texts = this.labels.pharmacy.automaticPaymentsEnabledSpecialty.enrollmentInfo;
    // "23" becomes 23. "IMMEDIATE" or a missing frequency becomes NaN, which isn't greater than 0,
    // so the date line is left out: a charge that follows an order has no date to foretell.
    const day = Number(method.frequency);
    return (
      <>
        <Section title={texts.title}>
          <Line>{getChargeRecap(this.labels, method, this.appState.selectedLanguage)}</Line>
          {day > 0 && (
            <DateLine date={getNextPaymentDate(day, dayjs()).format("YYYY-MM-DD")} label={texts.firstPaymentDate} />
          )}
        </Section>
        <Section title={texts.paymentMethod}>
          <MethodLines expirationDate={method.expirationDate} name={getEnrolledMethodName(method)} />
        </Section>
      </>
    );
  }
}
