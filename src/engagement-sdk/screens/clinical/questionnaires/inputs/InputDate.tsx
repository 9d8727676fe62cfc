/*
 * Shows the stored day in the field's own format and passes a picked one straight to `onAnswer`.
 * The earliest day on offer is 365 days before the day of rendering, the latest a fixed one.
 */
import { DateField } from "../../../../../components";
import { DAY_FORMAT } from "../../../../../platform/calendar/days";
import { dayjs } from "../../../../../platform/dates";
import { useContent, useImages } from "../../../../core/hooks";
import { textOf } from "../../../../utils/answers";
import { getFormattedDate } from "../../../../utils/dates";
import type { InputProps } from "./InputProps";

/** Only the question says which day is meant, so the calendar repeats it. */
export function InputDate({ onAnswer, question, value }: InputProps) {
  // `calendarTitle` heads the calendar and is also the placeholder of a question whose own is
  // missing or empty.
  const { calendarButton, calendarTitle } = useContent().questionnaire.digitalQuestionnaireContent.inputUI;
  return (
    <DateField
      accessibilityLabel={question.text}
      datePickerButton={calendarButton}
      datePickerHeader={calendarTitle}
      datePickerTitle={question.text}
      icon={useImages().png.calenderIcon}
      maxDate="2099-12-31"
      minDate={dayjs().subtract(365, "day").format(DAY_FORMAT)}
      onSelectDate={onAnswer}
      placeholder={question.placeHolder || calendarTitle}
      value={getFormattedDate(textOf(value), "MM-DD-YYYY")}
    />
  );
}
