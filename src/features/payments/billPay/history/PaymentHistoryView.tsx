/*
 * Lists the given entries as rows under a header and passes presses on to the caller.
 */
import { BaseComponent } from "../../../../app/base/BaseComponent";
import type { PaymentHistory } from "../../../../types";
import { BodyCopy } from "../../../../ui";
import { RowList } from "../../../common/lists/RowList";
import { HistoryRow } from "./HistoryRow";

interface Props {
  entries: PaymentHistory[];
  onPressViewOrder: (entry: PaymentHistory) => void;
}

const titleStyle = { bodyCopy: { margin: 20 } };

export class PaymentHistoryView extends BaseComponent<Props> {
  render() {
    const { entries, onPressViewOrder } = this.props;
    // The header doubles as the message for an empty list. The view should therefore be rendered
    // only after loading, or it would claim that there is no history.
    const { noPaymentHistoryTitle, title } = this.labels.payAccountBalance.paymentHistory;
    return (
      <RowList
        header={<BodyCopy style={titleStyle}>{entries.length ? title : noPaymentHistoryTitle}</BodyCopy>}
        items={entries}
        renderItem={(entry) => <HistoryRow entry={entry} onPressViewOrder={onPressViewOrder} />}
      />
    );
  }
}
