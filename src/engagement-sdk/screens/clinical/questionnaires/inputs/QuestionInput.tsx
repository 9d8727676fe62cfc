/*
 * Picks an input by the question's type and ties it to the `questionDetail` view model. Choices
 * and dates are saved as soon as they are picked. Typed text is a draft until editing ends, when
 * `saveDraft` takes it over.
 */
import { useViewModel } from "../../../../core/useViewModel";
import { type QuestionnaireItem, QuestionType } from "../../../../model/clinical/questionnaires";
import { type Answer, findValue } from "../../../../view-models/clinical/questionnaires/answers";
import { isTyped } from "../../../../view-models/clinical/questionnaires/items";
import { InputChoice } from "./InputChoice";
import { InputDate } from "./InputDate";
import { InputText } from "./InputText";

/** The input that fits a question, bound to the model. An unknown type has none. */
export function QuestionInput({ item, question }: Record<"item" | "question", QuestionnaireItem>) {
  const [detail, { answers }] = useViewModel("questionDetail");
  // `item` is the screen's entry and `question` the entry itself or one of its group; a write
  // names both, while reading needs only the question.
  const props = { question, value: findValue(answers, question) };
  const save = (value: Answer["value"]) => detail.saveAnswer({ item, question, value });
  if (question.type === QuestionType.CHOICE) return <InputChoice {...props} onAnswer={save} />;
  if (question.type === QuestionType.DATE) return <InputDate {...props} onAnswer={save} />;
  if (!isTyped(question)) return null;
  return (
    <InputText
      {...props}
      onAnswer={(value) => detail.setDraft({ item, question, value })}
      onEndEditing={() => detail.saveDraft()}
    />
  );
}
