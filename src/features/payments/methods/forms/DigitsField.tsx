import type { ComponentProps } from "react";
import { takeDigits } from "../../../../app/shared/inputFilters";
import { FormField } from "../../../../ui";

interface Props extends Partial<ComponentProps<typeof FormField>> {
  maxDigits: number;
  onChangeText: (digits: string) => void;
}

/** A field for a number. It has no `maxLength`, which would cut a pasted "4111 1111 1111 1111" with its blanks. */
export const DigitsField = ({ maxDigits, onChangeText, ...props }: Props) => (
  <FormField
    // A browser would keep an account number among its suggestions.
    autoComplete={props.textContentType === "creditCardNumber" ? "cc-number" : "off"}
    keyboardType="number-pad"
    {...props}
    onChangeText={(text) => onChangeText(takeDigits(props.value ?? "", text, maxDigits))}
  />
);
