/*
 * Exhibits of form fields in their various states. FormField and Input are controlled, so small
 * wrappers hold the text in state and feed it back; without them typing would not stick. The
 * exhibits then differ only in the props they hand to a wrapper.
 */
import { type ComponentProps, useState } from "react";
import { FormField, FormView } from "../../ui";
import { Input } from "../../ui/forms/Input";
import { IconNames } from "../../ui/theme/IconNames";
import type { Exhibits } from "../Exhibit";

/**
 * The value prop is just the starting text. State and setter come after the spread, so they win
 * over a value or onChangeText from the caller.
 */
function Field(props: Partial<ComponentProps<typeof FormField>>) {
  const [value, setValue] = useState(props.value);
  return <FormField {...props} onChangeText={setValue} value={value} />;
}

/**
 * The dollar sign is added for display and kept out of the state. Typing a 5 after $12.50 delivers
 * "$12.505", which is stored as "12.505"; if the sign were not stripped, the next render would
 * show two. Several decimal points are let through.
 */
function Amount() {
  const [value, setValue] = useState("12.50");
  return (
    <FormField label="Amount" onChangeText={(text) => setValue(text.replace(/[^0-9.]/g, ""))} value={`$${value}`} />
  );
}

/**
 * Works as Field does, but the label stands before the spread, so a caller can replace it.
 */
function Box(props: Partial<ComponentProps<typeof Input>>) {
  const [value, setValue] = useState(props.value);
  return <Input accessibilityLabel="Message" {...props} onChangeText={setValue} value={value} />;
}

/**
 * Data and display text are the same string. "At", the text of the suggestions exhibit, begins two
 * of these three.
 */
const cities = ["Atlanta, GA", "Athens, GA", "Augusta, GA"].map((display) => ({ data: display, display }));

export const forms: Exhibits = {
  FormField: () => <Field label="Username" textContentType="username" />,
  "FormField, filled": () => <Field label="Password" secureTextEntry textContentType="password" value="secret" />,
  "FormField, error": () => (
    <Field errorMessage="Please enter the 9 digits of your member ID card." label="Member ID" value="123" />
  ),
  "FormField, placeholder": () => <Field label="Expiration date" placeholder="MM/YY" />,
  "FormField, not editable": () => <Field editable={false} label="State" value="GA" />,
  "FormField, amount": Amount,
  "FormField, suggestions": () => <Field autoCompleteItems={cities} label="City" value="At" />,
  FormView: () => <FormView primaryButtonText="Save" textLinkText="Cancel" />,
  Input: () => <Box placeholder="Write a message" />,
  "Input, icon": () => (
    <Box
      placeholder="MM/DD/YYYY"
      rightIcon={IconNames.INPUT_DATE_PICKER_ICON}
      rightIconAccessibilityLabel="Select Date"
    />
  ),
  "Input, several lines": () => <Box multiline value={"A box\nthat grows\nwith its text"} />,
};
