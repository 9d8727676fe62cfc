import { type ComponentProps, useState } from "react";
import { FormField } from "../../../ui/forms/FormField";

type FieldProps = Partial<ComponentProps<typeof FormField>>;

interface Props extends Omit<FieldProps, "onBlur" | "onFocus"> {
  /** Shows an error before the member has been in the field. */
  isLeftAtStart?: boolean;
  isValid?: boolean;
  onBlur?: () => void;
  onChangeText: (text: string) => void;
}

const spacing = { marginTop: 24 };

/** A field that shows its `errorMessage` once the member has left it invalid, and never while they type in it. */
export function ValidatedField({ errorMessage, isLeftAtStart = false, isValid = true, onBlur, ...props }: Props) {
  const [isLeft, setLeft] = useState(isLeftAtStart);
  return (
    <FormField
      containerStyle={spacing}
      {...props}
      errorMessage={isLeft && !isValid ? errorMessage : ""}
      onBlur={() => {
        setLeft(true);
        onBlur?.();
      }}
      onFocus={() => setLeft(false)}
    />
  );
}
