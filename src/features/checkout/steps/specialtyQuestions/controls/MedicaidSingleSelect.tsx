import { RadioButtonGroup } from "../../../../../ui";
import { isChosen } from "../answers";
import { QuestionBlock } from "./QuestionBlock";
import type { QuestionProps } from "./QuestionProps";

export function MedicaidSingleSelect({ hasSmallTitle, memberUid, onAnswer, question }: QuestionProps) {
  const options = (question.answerOptions ?? []).filter(({ responseText }) => responseText?.trim());
  return (
    <QuestionBlock hasSmallTitle={hasSmallTitle} title={question.questionText}>
      <RadioButtonGroup
        activeIndex={options.findIndex((option) => isChosen(option, question))}
        onPress={(index) => onAnswer({ memberUid, question, value: String(options[index].id ?? 0) })}
        radioButtonGroupAccessibilityLabel={question.questionText}
        radioButtonItems={options.map(({ responseText }) => responseText)}
      />
    </QuestionBlock>
  );
}
