/*
 * Shows a question's options as checkboxes and reports each press by option id, keeping no state:
 * the ticks are read from `question`.
 */
import { View } from "react-native";
import { isOptionChosen } from "../../../../../app/shared/isOptionChosen";
import { CheckBox } from "../../../../../ui";
import { QuestionBlock } from "./QuestionBlock";
import type { QuestionProps } from "./QuestionProps";

const bodyText = { checkboxTextLabel: { fontSize: 16, marginLeft: 0 } };

/**
 * Ticking and clearing send the same value, because `setAnswer` toggles: "5" is added to [6], and
 * removed from [6, 5].
 */
export const MedicaidMultiSelect = ({ hasSmallTitle, memberUid, onAnswer, question }: QuestionProps) => (
  <QuestionBlock hasSmallTitle={hasSmallTitle} title={question.questionText}>
    <View accessibilityLabel={question.questionText} role="group">
      {question.answerOptions?.map((option) => (
        <CheckBox
          isChecked={isOptionChosen(option, question)}
          key={option.id}
          label={option.responseText ?? ""}
          onPress={() => onAnswer({ memberUid, question, value: String(option.id ?? 0) })}
          style={bodyText}
        />
      ))}
    </View>
  </QuestionBlock>
);
