import type { ComponentProps } from "react";
import { FormField } from "./FormField";
import { useDigitCaret } from "./useDigitCaret";

/** A field whose owner writes the number otherwise than it was typed. */
export const NumberField = (props: ComponentProps<typeof FormField>) => (
  <FormField {...props} {...useDigitCaret(props.value)} />
);
