/*
 * Offers the accounts' holders in a drop-down and reports the chosen one's memberUid. The
 * selection belongs to the host: a choice shows only after the host has passed it back as
 * selectedMemberUid.
 */
import { View } from "react-native";
import { BaseComponent } from "../../../../app/base/BaseComponent";
import { formatText } from "../../../../app/base/formatLabel";
import type { AccountInfo } from "../../../../types";
import { H5 } from "../../../../ui";
import { DropDown } from "../../../../ui/dropDowns/DropDown";
import { getHolderName } from "../../billPay/shared/accountFacts";

export interface MemberSelectionProps {
  accounts: AccountInfo[];
  /**
   * Gets an empty string for an account that has no memberUid.
   */
  onChange: (memberUid: string) => void;
  selectedMemberUid?: string;
}

/** Whose specialty payment methods show. */
export class MemberSelection extends BaseComponent<MemberSelectionProps> {
  render() {
    const { accounts, onChange, selectedMemberUid } = this.props;
    const { accessibilityLabel, dropDownTitle, title } = this.labels.pharmacy.changePaymentMethods.memberSelection;
    // With no matching account this is undefined, and the drop-down then gets neither a display
    // value nor a spoken label.
    const selected = accounts.find(({ memberUid }) => memberUid === selectedMemberUid);
    const holder = selected?.accountHolder;
    return (
      <View style={{ marginTop: 20, rowGap: 6 }}>
        <H5>{title}</H5>
        <DropDown
          accessibilityLabel={holder && formatText(accessibilityLabel, holder.firstName, holder.lastName)}
          displayValue={selected && getHolderName(selected)}
          items={accounts.map((account) => ({ label: getHolderName(account), value: account.memberUid ?? "" }))}
          onChange={({ value }) => onChange(value)}
          title={dropDownTitle}
          value={selectedMemberUid}
        />
      </View>
    );
  }
}
