/*
 * Edits a typed answer in a local copy of the text, and tells the parent of each change. What
 * happens when editing ends is left to the parent, through `onEndEditing`. The question's type
 * decides between a multiline field, with its maximum length below if it has one, and a single
 * line with a keyboard to fit.
 */
import { useState } from "react";
import { type KeyboardTypeOptions, TextInput } from "react-native";
import { H6, TextField } from "../../../../../components";
import { useContent, useStyles } from "../../../../core/hooks";
import { ContactInfo, QuestionType } from "../../../../model/clinical/questionnaires";
import { textOf } from "../../../../utils/answers";
import { isMistyped } from "../../../../view-models/clinical/questionnaires/answers";
import { ErrorLine } from "./ErrorLine";
import type { InputProps } from "./InputProps";

/**
 * An id without an entry, or a question without validation, gives `undefined`, so no special
 * keyboard is asked for.
 */
const keyboards = new Map<string | undefined, KeyboardTypeOptions>([
  [ContactInfo.Email, "email-address"],
  [ContactInfo.Phone, "phone-pad"],
]);

/** One line of text, or several. It checks the text, and calls `onAnswer`, with every key. */
export function InputText({ onAnswer, onEndEditing, question, value }: InputProps & { onEndEditing: () => void }) {
  const { maxChar } = useContent().questionnaire.digitalQuestionnaireContent.inputUI;
  const styles = useStyles().digitalQuestionnaire;
  // `value` only seeds the state: a later change from outside doesn't reach the field while it
  // stays mounted.
  const [text, setText] = useState(textOf(value));
  const { inputValidation, maxLength, placeHolder, type } = question;
  const isMultiline = type === QuestionType.TEXT;
  const isPhone = !isMultiline && inputValidation?.id === ContactInfo.Phone;

  // Formats once ten digits are there: "4045550123" becomes "404-555-0123", while a shorter number
  // stays as typed.
  const onChangeText = (typed: string) => {
    // A phone's number pad has no hyphen, so one that was deleted comes back by itself.
    const shown = isPhone ? typed.replace(/(\d{3})-?(\d{3})-?(\d{4})/, "$1-$2-$3") : typed;
    setText(shown);
    onAnswer(shown);
  };

  // A maximum length of 0 becomes `undefined`, no limit, instead of a field that takes no text.
  const field = {
    accessibilityLabel: question.text,
    maxLength: maxLength || undefined,
    onChangeText,
    placeholder: placeHolder,
    value: text,
  };
  // The check reads the local text, not `value`, so the error line follows the key just typed.
  return (
    <>
      {isMultiline ? (
        <TextInput
          {...field}
          autoCorrect={false}
          clearButtonMode="always"
          multiline
          onBlur={onEndEditing}
          placeholderTextColor={styles.placeholder.color}
          style={styles.inputTextArea}
        />
      ) : (
        <TextField {...field} inputType={keyboards.get(inputValidation?.id)} onEndEditing={onEndEditing} />
      )}
      {isMultiline && maxLength ? (
        <H6 accessibilityRole="text" styleOverrides={{ h6: styles.displayMaxCharLabel }}>
          {maxLength + maxChar}
        </H6>
      ) : null}
      {isMistyped({ question, value: text }) && <ErrorLine question={question} />}
    </>
  );
}
