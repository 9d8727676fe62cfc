/*
 * Shows shared account forms with sample values. Two of them keep their value in React state and
 * feed it back through the change callback, because a controlled input would otherwise not react;
 * the email form gets a fixed value.
 */
import { useState } from "react";
import { EmailAddressForm, RecoveryNumberForm, SwitchRow } from "../../../features/common/forms";
import type { AccountRecoveryNumber } from "../../../types";
import type { Exhibits } from "../../Exhibit";

const ignore = () => {};

function RecoveryNumber() {
  // Six digits, short of a full US number, so the form opens on a partly typed entry.
  const [value, setValue] = useState<AccountRecoveryNumber>({ phoneNumber: "404555", phoneType: "TEXT" });
  return <RecoveryNumberForm onChange={setValue} onPressCancel={ignore} onPressContinue={ignore} value={value} />;
}

function Switch() {
  const [value, setValue] = useState(true);
  return <SwitchRow label="Text me when an order ships" onToggle={() => setValue(!value)} value={value} />;
}

export const sharedForms: Exhibits = {
  EmailAddressForm: () => (
    <EmailAddressForm
      emailAddressValue="maria@example"
      onPressCancel={ignore}
      onPressSubmit={ignore}
      validateConfirmEmailOnMount
    />
  ),
  RecoveryNumberForm: RecoveryNumber,
  SwitchRow: Switch,
};
