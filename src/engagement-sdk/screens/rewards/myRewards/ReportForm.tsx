/*
 * Draws the self-report form from the content it is given and hands what the member enters back to
 * the parent. The parent owns the values: an edit goes out through onChange and returns in values,
 * so all that is kept here is where the fields lie on the screen. Those positions let a press on
 * submit tell the parent where to scroll when something is missing. Field picks the input control
 * that suits a field's kind.
 */
import { useRef } from "react";
import { PixelRatio, View } from "react-native";
import { BodyCopy, Button, ButtonType, DateField, H1, H3, SelectList, TextField } from "../../../../components";
import { dayjs } from "../../../../platform/dates";
import { useImages, useStyles } from "../../../core/hooks";
import type { SelfReportingContent, SelfReportingForm } from "../../../model/rewards/selfReporting";
import {
  type FieldName,
  findMissingField,
  getChoices,
  getDateLimits,
  getFields,
  type ReportField,
  type ReportValues,
} from "../../../view-models/rewards/reportForm";

interface Props {
  content: SelfReportingContent;
  /**
   * Reaches the date and text controls through the shared props; the select list does not get it.
   */
  doValidation: boolean;
  form: SelfReportingForm;
  onChange: (name: FieldName, value: string) => void;
  /** Gets the place of the first field that keeps the form from being sent. */
  onMissingField: (y: number) => void;
  onSubmit: () => void;
  values: ReportValues;
}

export function ReportForm(props: Props) {
  const { content, form, onMissingField, onSubmit, values } = props;
  const styles = useStyles().earnRewards.selfReported;
  // The y of each field's container by field name, as onLayout last reported it. It is a ref
  // because a new position needs no render: it is read when the member submits.
  const places = useRef<Partial<Record<FieldName, number>>>({});

  function submit() {
    const missing = findMissingField(form, values);
    // A field that has not been laid out yet has no entry, so the position falls back to 0.
    if (missing) onMissingField(places.current[missing] ?? 0);
    // Runs even when a field is missing, because the messages under the empty fields appear in
    // answer to this call. Returning early above would scroll the form without saying what is
    // wrong.
    onSubmit();
  }

  return (
    <>
      <H1 maxFontSizeMultiplier={1.5} styleOverrides={{ h1: styles.titleStyles }}>
        {form.title}
      </H1>
      <BodyCopy style={styles.descriptionStyles}>{form.description}</BodyCopy>
      {getFields(form).map((field) => (
        <View
          key={field.name}
          onLayout={({ nativeEvent }) => {
            places.current[field.name] = nativeEvent.layout.y;
          }}
          style={styles.viewContainer}
        >
          {field.heading ? <H3 styleOverrides={{ h3: styles.providerText }}>{field.heading}</H3> : null}
          <Field {...props} field={field} />
        </View>
      ))}
      <View style={styles.footerContainer}>
        <BodyCopy style={styles.footerStyles}>{content.footer}</BodyCopy>
        <View style={styles.submitContainer}>
          <Button buttonText={content.submitBtn} onPress={submit} type={ButtonType.LARGE_PRIMARY_ACTIVE} />
        </View>
      </View>
    </>
  );
}

function Field({ content, doValidation, field, form, onChange, values }: Props & { field: ReportField }) {
  const { calenderIcon } = useImages().png;
  const { dropDownContainer } = useStyles().earnRewards.selfReported;
  const { errorLabel, kind, label, name } = field;
  // A field the member has not touched has no entry in values, and its control gets an empty
  // string instead of undefined.
  const value = values[name] ?? "";
  const shared = { doValidation, errorLabel, isValidationRequired: true, title: label, value };

  switch (kind) {
    case "date":
      // The limits are worked out from the current time at each render, so a form left open past
      // midnight gets the new day at its next render.
      return (
        <DateField
          {...shared}
          {...getDateLimits(form, dayjs())}
          datePickerButton={content.selectDate}
          datePickerHeader={label}
          datePickerTitle={`${content.select} ${label}`}
          icon={calenderIcon}
          onSelectDate={(date) => onChange(name, date)}
          placeholder={content.datePlaceHolder}
        />
      );
    case "choice": {
      const choices = getChoices(form);
      // Undefined while no choice has the current value; the accessibility label then ends after
      // the colon.
      const chosen = choices.find((choice) => choice.value === value);
      return (
        <SelectList
          accessibilityLabel={`${label}: ${chosen?.label ?? ""}`}
          fieldLabel={label}
          items={choices}
          onSelectItem={(choice) => onChange(name, choice.value)}
          selectedItem={chosen}
          styleOverrides={{ rootContainer: dropDownContainer }}
        />
      );
    }
    default:
      // Takes the kinds not handled above. The kind "number" changes the keyboard but not the
      // type: the value stays text, such as "24".
      return (
        <TextField
          {...shared}
          inputType={kind === "number" ? "number-pad" : "default"}
          onChangeText={(text) => onChange(name, text)}
          // It only repeats the title, and large text would cut it off.
          placeholder={PixelRatio.getFontScale() > 1.3 ? undefined : label}
        />
      );
  }
}
