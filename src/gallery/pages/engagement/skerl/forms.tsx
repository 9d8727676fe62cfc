/*
 * Shows form fields in their normal, disabled, failing and inverted states. Controls that need a
 * live value sit in a Holder, which passes the current value and its setter to a render function;
 * the rest get fixed props.
 */
import { CheckBox, Field, FieldError, Input, InputScroll, Radio } from "../../../../skerl-components";
import type { Exhibits } from "../../../Exhibit";
import { Holder, nothing, say } from "../widgets/samples";
import { Dark, getTimesOfDay } from "./samples";

/**
 * Keeps the tick in a Holder and flips it on press. A "checkbox" starts ticked and a
 * "checkboxGroup" starts clear, so both states are visible at once. The inverted flag goes to
 * Field and CheckBox alike, so that label and box match.
 */
const Ticked = ({
  inverted,
  label,
  type,
}: {
  inverted?: boolean;
  label: string;
  type: "checkbox" | "checkboxGroup";
}) => (
  <Holder initial={type === "checkbox"}>
    {(checked, set) => (
      <Field inverted={inverted} label={label} type={type}>
        <CheckBox checked={checked} inverted={inverted} onPress={() => set(!checked)} />
      </Field>
    )}
  </Holder>
);

export const forms: Exhibits = {
  "Field, Input, InputScroll": () => {
    // Each string is both the visible label and the accessibilityLabel, so the two stay equal. The
    // sample "555 01" has five digits, which fits the error asking for ten.
    const [phone, name] = [say("Phone number", "Teléfono"), say("Name", "Nombre")];
    const error = say("Enter ten digits.", "Escriba diez dígitos.");
    return (
      <InputScroll>
        <Field errorMessage={error} label={phone}>
          <Input accessibilityLabel={phone} defaultValue="555 01" inputMode="tel" />
        </Field>
        <Field disabled label={name}>
          <Input accessibilityLabel={name} disabled value="Ana Ruiz" />
        </Field>
        <Dark>
          <Field inverted label={phone}>
            <Input accessibilityLabel={phone} inverted placeholder="555 555 0100" />
          </Field>
          <FieldError errorMessage={error} inverted />
        </Dark>
      </InputScroll>
    );
  },
  CheckBox: () => (
    <>
      <Ticked label={say("Remind me a day before", "Recordármelo un día antes")} type="checkbox" />
      {getTimesOfDay().map(({ label }) => (
        <Ticked key={label} label={label} type="checkboxGroup" />
      ))}
      <Dark>
        <Ticked inverted label={say("Leave a message", "Dejar un mensaje")} type="checkbox" />
      </Dark>
    </>
  ),
  // The initial value must equal the value of one item, here "afternoon", for an option to start
  // selected. The second Radio uses a number as its value instead of a string.
  Radio: () => (
    <>
      <Holder initial="afternoon">
        {(value, set) => <Radio items={getTimesOfDay()} onValueChange={set} value={value} />}
      </Holder>
      <Radio
        disabled
        items={[{ label: say("By phone", "Por teléfono"), value: 1 }]}
        onValueChange={nothing}
        value={1}
      />
    </>
  ),
};
