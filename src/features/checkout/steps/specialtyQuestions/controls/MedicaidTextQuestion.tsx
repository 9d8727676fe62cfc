import type { ComponentProps } from "react";
import { BaseComponent } from "../../../../../app/base/BaseComponent";
import { useUntilPressEnds } from "../../../../../platform/interaction/useUntilPressEnds";
import { AnswerType } from "../../../../../types";
import { FormField } from "../../../../../ui";
import { isTextValid, type TextRule } from "../textRules";
import { QuestionBlock } from "./QuestionBlock";
import type { QuestionProps } from "./QuestionProps";

const kinds = {
  [AnswerType.DATE]: { keyboardType: "numbers-and-punctuation", texts: "dateQuestion" },
  [AnswerType.NUMBER]: { keyboardType: "numeric", texts: "numberQuestion" },
  [AnswerType.TEXT]: { keyboardType: "default", texts: "textQuestion" },
} as const;

const noMargin = { marginTop: 0 };
const roomForError = { rootContainer: { paddingBottom: 24 } };

/** Keeps the error's place free, or else the second half of a double tap would hit the answer that has moved there. */
function AnswerField(props: ComponentProps<typeof FormField>) {
  const hasError = useUntilPressEnds(Boolean(props.errorMessage));
  return <FormField {...props} style={hasError ? undefined : roomForError} />;
}

interface Props extends QuestionProps {
  /** Ends the spoken name, where several drugs have the same question. */
  drugName?: string;
  rule: TextRule;
}

interface State {
  hasBeenLeft: boolean;
  text: string;
}

/** Asks for a text, a number or a date. The answer is handed on, valid or not, when the member leaves the field. */
export class MedicaidTextQuestion extends BaseComponent<Props, State> {
  state: State = { hasBeenLeft: false, text: this.storedText };

  /** A field that is removed while it has the focus gets no blur event: Next, Back, or its section closing. */
  componentWillUnmount() {
    if (this.state.text !== this.storedText) this.props.onAnswer(this.toAnswer(this.state.text));
  }

  private get storedText() {
    return this.props.question.answerText ?? "";
  }

  private toAnswer(value: string) {
    const { memberUid, question } = this.props;
    return { memberUid, question, value };
  }

  private onChangeText = (text: string) => {
    this.setState({ text });
    this.props.onType(this.toAnswer(text));
  };

  private onBlur = () => {
    this.setState({ hasBeenLeft: true });
    this.props.onAnswer(this.toAnswer(this.state.text));
  };

  /** About the stored text, so it doesn't change while the member types. */
  private get errorMessage() {
    const { rule } = this.props;
    if (isTextValid(rule, this.storedText)) return "";
    const messages = this.labels.pharmacy.specialtyQuestionnaire;
    if (this.storedText) return messages[kinds[rule.type].texts].errorMessage;
    return this.state.hasBeenLeft ? messages.textQuestion.errorMessage : "";
  }

  render() {
    const { drugName, hasSmallTitle, question, rule } = this.props;
    const { dateForm } = this.labels.pharmacy.specialtyQuestions.questions.dateQuestion;
    const { questionText = "" } = question;
    const title = rule.type === AnswerType.DATE ? `${questionText} ${dateForm}` : questionText;
    return (
      <QuestionBlock hasSmallTitle={hasSmallTitle} title={title}>
        <AnswerField
          accessibilityLabel={drugName ? `${title} ${drugName}` : title}
          autoComplete="off"
          containerStyle={noMargin}
          errorMessage={this.errorMessage}
          keyboardType={kinds[rule.type].keyboardType}
          onBlur={this.onBlur}
          onChangeText={this.onChangeText}
          value={this.state.text}
        />
      </QuestionBlock>
    );
  }
}
