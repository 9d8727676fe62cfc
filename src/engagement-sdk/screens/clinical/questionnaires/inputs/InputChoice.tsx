/*
 * Lets a member pick from the question's options and reports a pick through `onAnswer` as an array
 * of the option objects themselves. The control found for the question decides between a list,
 * check boxes and radio buttons; any other control renders nothing. No choice is kept here: what
 * shows as chosen is read from `value`, so a pick shows only once the parent passes it back.
 */
import { View } from "react-native";
import { SelectList, SpecialToggle } from "../../../../../components";
import { useStyles } from "../../../../core/hooks";
import { type AnswerOption, QuestionTypeChoice } from "../../../../model/clinical/questionnaires";
import { recordsOf } from "../../../../utils/answers";
import {
  getItemControl,
  getOptionConceptCode,
  getOptionDisplay,
} from "../../../../view-models/clinical/questionnaires/items";
import type { InputProps } from "./InputProps";

/** Check boxes, radio buttons or a drop-down list. */
export function InputChoice({ onAnswer, question, value }: InputProps) {
  const styles = useStyles().questionDetail;
  const control = getItemControl(question);
  const options = recordsOf(question.answerOption);
  // No answer yet, or a value that isn't an array, counts as nothing chosen.
  const chosen = Array.isArray(value) ? value : [];

  if (control === QuestionTypeChoice.DROPDOWN) {
    const entries = options.map((option) => ({ label: getOptionDisplay(option), value: option }));
    // Found by identity: an equal copy of an option in `value` would not show as selected.
    const selected = entries.find((entry) => chosen.includes(entry.value));
    return (
      <SelectList
        accessibilityLabel={[question.text, selected?.label].filter(Boolean).join(", ")}
        items={entries}
        onSelectItem={(entry) => onAnswer([entry.value])}
        placeholder={question.placeHolder}
        selectedItem={selected}
      />
    );
  }

  const isMultiple = control === QuestionTypeChoice.CHECKBOX;
  if (!isMultiple && control !== QuestionTypeChoice.RADIO) return null;
  // Flips the pressed option and keeps the others. With A and C chosen out of A, B and C, pressing
  // B gives A, B, C and pressing A gives C; the result follows the order of the options, not of
  // the presses.
  const toggled = (pressed: AnswerOption) => options.filter((each) => chosen.includes(each) !== (each === pressed));
  return (
    <View
      aria-label={question.text}
      role={isMultiple ? "group" : "radiogroup"}
      style={[styles.optionSetContainer, styles.flatList]}
    >
      {options.map((option) => (
        <SpecialToggle
          accessibilityRole={isMultiple ? "checkbox" : "radio"}
          content={getOptionDisplay(option)}
          key={getOptionConceptCode(option) + getOptionDisplay(option)}
          onPress={() => onAnswer(isMultiple ? toggled(option) : [option])}
          selected={chosen.includes(option)}
          styleOverrides={{
            rootContainer: styles.toggleRootContainer,
            specialToggleContentContainer: styles.toggleContainer,
            specialToggleSelectedContent: styles.toggleTextSelected,
            specialToggleUnSelectedContent: styles.toggleTextUnselected,
          }}
        />
      ))}
    </View>
  );
}
