/*
 * Joins a text line that can't be typed in to a calendar sheet. A press on the icon's button
 * mounts the `DatePicker`, and a confirmed day goes to the parent through `onSelectDate`. The
 * field keeps no date of its own: the line shows the day only once the parent hands it back as
 * `value`.
 */
import { useState } from "react";
import { merge } from "../../platform/merge";
import { useWords } from "../language/useWords";
import { DatePicker } from "./DatePicker";
import { TextField, type TextFieldProps } from "./TextField";

/**
 * What a caller may set on the line. `isEditable`, `onPressIcon` and `hideErrorLabel` are left out
 * because `DateField` sets them itself.
 */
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

/**
 * `marginLeft: 0` undoes the -44 of the field's own `iconStyles`, which would push the full-width
 * button out to the left.
 */
const wholeLineOpens = { iconStyles: { height: "100%", marginLeft: 0, position: "absolute", width: "100%" } } as const;

/** A field that is filled from a calendar. The button with its `icon` covers the line, and opens that. */
export function DateField({
  datePickerButton,
  datePickerHeader,
  datePickerTitle,
  maxDate,
  minDate,
  onSelectDate,
  styleOverrides,
  ...fieldProps
}: Props) {
  const words = useWords();
  const [isOpen, setOpen] = useState(false);
  // Stays true after the first choice. `TextField` clears its error when this turns true, as
  // nothing is typed here that could clear it.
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
        styleOverrides={merge(wholeLineOpens, styleOverrides)}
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
