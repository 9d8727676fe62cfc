import { FormField } from "../../../../ui";

interface Props {
  accessibilityLabel?: string;
  errorMessage?: string;
  label?: string;
  onBlur?: () => void;
  onChange: (amount: string) => void;
  /** Digits, periods and commas, without the dollar sign that the field shows. */
  value: string;
}

export const AmountField = ({ onChange, value, ...props }: Props) => (
  <FormField
    {...props}
    containerStyle={{ marginTop: props.label ? 10 : 0 }}
    keyboardType="decimal-pad"
    onChangeText={(text) => onChange(text.replace(/[^0-9.,]/g, ""))}
    value={`$${value}`}
  />
);
