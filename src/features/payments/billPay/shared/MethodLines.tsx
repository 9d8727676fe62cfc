import { View } from "react-native";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatText } from "../../../../app/base/formatLabel";
import { getAccessibleCreditCardExpirationDate } from "../../../../app/shared/texts";
import { Line } from "../../../common/Line";

interface Props {
  expirationDate?: string;
  /** Masked. */
  name: string;
  /** Says what kind of account it is. */
  note?: string;
}

/** A payment method that was or will be charged. A screen reader says the expiry in words. */
export class MethodLines extends BaseComponent<Props> {
  render() {
    const { expirationDate, name, note } = this.props;
    const { months, numberWords, pharmacy } = this.labels;
    const { expires } = pharmacy.paymentConfirmation.paymentCreditCard;
    const spokenDate = expirationDate && getAccessibleCreditCardExpirationDate(expirationDate, months, numberWords);
    return (
      <View>
        <Line>{name}</Line>
        {note ? <Line>{note}</Line> : null}
        {expirationDate ? (
          <Line accessibilityLabel={formatText(expires, spokenDate)}>{formatText(expires, expirationDate)}</Line>
        ) : null}
      </View>
    );
  }
}
