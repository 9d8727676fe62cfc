/*
 * Drives the e-mail form and the recovery number form through their labels and buttons, as a
 * member would. The e-mail form keeps its own address, so the tests render it directly; the
 * recovery form is controlled and gets a small stateful owner.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { useState } from "react";
import { renderInApp } from "../../../testing/renderInApp";
import type { AccountRecoveryNumber } from "../../../types";
import { EmailAddressForm } from "./EmailAddressForm";
import { RecoveryNumberForm } from "./RecoveryNumberForm";

/**
 * Throws when no button has this name, so each use also checks the button's title.
 */
const button = (name: string) => screen.getByRole("button", { name });

test("an e-mail address is submitted once it is confirmed, and a mismatch shows only after leaving the field", () => {
  const onPressSubmit = jest.fn();
  renderInApp(<EmailAddressForm onPressCancel={jest.fn()} onPressSubmit={onPressSubmit} />);
  fireEvent.changeText(screen.getByLabelText("Email Address"), " ana @mail.org");
  const confirmation = screen.getByLabelText("Confirm Email Address");
  // Differs from the first field by its capital alone, which must count as a mismatch.
  fireEvent.changeText(confirmation, "Ana@mail.org");
  expect(screen.queryByText("Email addresses do not match.")).toBeNull();
  fireEvent(confirmation, "blur");
  expect(screen.getByText("Email addresses do not match.")).toBeTruthy();
  expect(button("Continue")).toBeDisabled();

  fireEvent.changeText(confirmation, "ana@mail.org");
  fireEvent.press(button("Continue"));
  expect(onPressSubmit).toHaveBeenCalledWith("ana@mail.org");
});

// The second row shows that `saveEnabled` overrules a valid address; the third has no top-level
// domain, so it is not taken as confirmed.
test.each([
  { emailAddressValue: "ana@mail.org", isEnabled: true, saveEnabled: true },
  { emailAddressValue: "ana@mail.org", isEnabled: false, saveEnabled: false },
  { emailAddressValue: "ana@mail", isEnabled: false, saveEnabled: true },
])("starting from $emailAddressValue with saveEnabled $saveEnabled", ({ isEnabled, ...props }) => {
  const onPressSubmit = jest.fn();
  renderInApp(<EmailAddressForm {...props} onPressCancel={jest.fn()} onPressSubmit={onPressSubmit} />);
  fireEvent.press(button("Continue"));
  // Comparing the whole call list also catches a second submit.
  expect(onPressSubmit.mock.calls).toEqual(isEnabled ? [[props.emailAddressValue]] : []);
});

/**
 * Keeps the value that the form reports. Without this state a typed number would never come back
 * to the field.
 */
function Owner({ onPressContinue }: { onPressContinue: (value: AccountRecoveryNumber) => void }) {
  const [value, setValue] = useState<AccountRecoveryNumber>({});
  const submit = () => onPressContinue(value);
  return <RecoveryNumberForm onChange={setValue} onPressCancel={jest.fn()} onPressContinue={submit} value={value} />;
}

test("a recovery number needs ten valid digits and a type, which names the button", () => {
  const onPressContinue = jest.fn();
  renderInApp(<Owner onPressContinue={onPressContinue} />);
  const number = screen.getByLabelText("Enter Phone Number (XXX) XXX-XXXX");
  fireEvent.changeText(number, "404.555.0123 9");
  expect(number).toHaveDisplayValue("(404) 555-0123");
  // The leading 1 must go before the cut to ten digits, or "1404555019" would remain.
  fireEvent.changeText(number, "+1 (404) 555-0199"); // as a browser fills it in
  expect(number).toHaveDisplayValue("(404) 555-0199");
  expect(button("Continue")).toBeDisabled();

  fireEvent.press(screen.getByRole("radio", { name: /Voice Number/ }));
  fireEvent.press(button("Call Me Now"));
  expect(onPressContinue).toHaveBeenCalledWith({ phoneNumber: "4045550199", phoneType: "VOICE" });

  // Ten digits are not enough: an exchange such as 155 may not begin with 1.
  fireEvent.changeText(number, "4041550123");
  fireEvent(number, "blur");
  expect(screen.getByText("Phone number is required")).toBeTruthy();
  expect(button("Call Me Now")).toBeDisabled();
});
