/*
 * Shows a question's options as radio buttons and translates between the group's positions and the
 * option ids that answers use.
 */
import { isOptionChosen } from "../../../../../app/shared/isOptionChosen";
import { RadioButtonGroup } from "../../../../../ui";
import { QuestionBlock } from "./QuestionBlock";
import type { QuestionProps } from "./QuestionProps";

const bodyText = { buttonLabel: { fontSize: 16 } };

export function MedicaidSingleSelect({ hasSmallTitle, memberUid, onAnswer, question }: QuestionProps) {
  // Both callbacks must index this filtered list. With the texts "", "Yes" and "No", position 0 is
  // "Yes", not the blank option. With nothing chosen, `findIndex` gives -1.
  const options = (question.answerOptions ?? []).filter(({ responseText }) => responseText?.trim());
  return (
    <QuestionBlock hasSmallTitle={hasSmallTitle} title={question.questionText}>
      <RadioButtonGroup
        activeIndex={options.findIndex((option) => isOptionChosen(option, question))}
        onPress={(index) => onAnswer({ memberUid, question, value: String(options[index].id ?? 0) })}
        radioButtonGroupAccessibilityLabel={question.questionText}
        radioButtonItems={options.map(({ responseText }) => responseText)}
        style={bodyText}
      />
    </QuestionBlock>
  );
}
