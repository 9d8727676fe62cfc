/*
 * Shows the choice, time and date pickers. Most are controlled through a Holder: a pick calls set,
 * and the new value comes back as a prop on the next render.
 */
import {
  DatePicker,
  ExpandableDatePicker,
  Field,
  Select,
  Text,
  TimePicker,
  WheelPicker,
} from "../../../../skerl-components";
import type { Exhibits } from "../../../Exhibit";
import { Holder, nothing, say } from "../widgets/samples";
import { call, getTimesOfDay } from "./samples";

export const pickers: Exhibits = {
  // Nothing is chosen at first, so the error shows until a pick makes value truthy. The type
  // argument is needed because undefined alone would not tell the compiler that strings may
  // follow.
  Select: () => {
    const title = say("Time of day", "Momento del día");
    return (
      <>
        <Holder<string | undefined> initial={undefined}>
          {(value, set) => (
            <Field errorMessage={value ? undefined : say("Choose a time.", "Elija un momento.")} label={title}>
              <Select items={getTimesOfDay()} onValueChange={set} pickerTitle={title} value={value} />
            </Field>
          )}
        </Holder>
        <Select
          accessibilityLabel={call.title}
          disabled
          items={getTimesOfDay()}
          onValueChange={nothing}
          value="evening"
        />
      </>
    );
  },
  WheelPicker: () => (
    <Holder initial="afternoon">
      {(value, set) => (
        <WheelPicker accessibilityLabel={call.title} items={getTimesOfDay()} onValueChange={set} value={value} />
      )}
    </Holder>
  ),
  // The text under the picker repeats the held value, so a pick can be read back through its
  // testID.
  TimePicker: () => (
    <Holder initial="9:30 AM">
      {(value, set) => (
        <>
          <TimePicker onValueChange={set} value={value} />
          <Text testID="time">{value}</Text>
        </>
      )}
    </Holder>
  ),
  // The selection is fixed: it stays on the 14th, eight days after the earliest allowed date.
  DatePicker: () => (
    <DatePicker
      buttonText={call.book}
      minDate="2024-03-06"
      onSelectDate={nothing}
      selectedDate={{ "2024-03-14": { selected: true } }}
      showActionButton
    />
  ),
  // The Holder keeps one date string, and the computed key turns it into the map the picker
  // expects: "2024-03-14" becomes { "2024-03-14": {} }. A new pick replaces the map, so one day is
  // marked at a time.
  ExpandableDatePicker: () => (
    <Holder initial="2024-03-14">
      {(day, set) => (
        <ExpandableDatePicker
          abbreviatedDayNames
          allowShadow
          hideArrows
          onSelectDate={set}
          selectedDate={{ [day]: {} }}
        />
      )}
    </Holder>
  ),
};
