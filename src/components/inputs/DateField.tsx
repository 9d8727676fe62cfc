import { useState } from "react";
import { useWords } from "../language/useWords";
import { DatePicker } from "./DatePicker";
import { TextField, type TextFieldProps } from "./TextField";

type FieldProps = Pick<
  TextFieldProps,
  | "accessibilityLabel"
  | "doValidation"
  | "errorLabel"
  | "icon"
  | "isValidationRequired"
  | "placeholder"
  | "styleOverrides"
  | "title"
  | "value"
>;

interface Props extends FieldProps {
  datePickerButton?: string;
  datePickerHeader?: string;
  datePickerTitle?: string;
  /** As "YYYY-MM-DD". */
  maxDate?: string;
  minDate?: string;
  /** Receives "MM/DD/YYYY". */
  onSelectDate: (date: string) => void;
}

/** A field that is filled from a calendar, which its `icon` opens. */
export function DateField({
  datePickerButton,
  datePickerHeader,
  datePickerTitle,
  maxDate,
  minDate,
  onSelectDate,
  ...fieldProps
}: Props) {
  const words = useWords();
  const [isOpen, setOpen] = useState(false);
  const [wasChosen, setWasChosen] = useState(false);

  const select = (date: string) => {
    onSelectDate(date);
    setOpen(false);
    setWasChosen(true);
  };

  return (
    <>
      <TextField
        {...fieldProps}
        hideErrorLabel={wasChosen}
        iconLabel={words.chooseDate}
        isEditable={false}
        onPressIcon={() => setOpen(true)}
      />
      {isOpen && (
        <DatePicker
          buttonText={datePickerButton}
          header={datePickerHeader}
          maxDate={maxDate}
          minDate={minDate}
          onClose={() => setOpen(false)}
          onSelectDate={select}
          title={datePickerTitle}
        />
      )}
    </>
  );
}
