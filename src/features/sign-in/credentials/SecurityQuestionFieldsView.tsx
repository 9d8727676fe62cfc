/*
 * Draws a dropdown and an answer field for each pair in `value` and keeps no copy of the pairs
 * itself. An edit goes through `change` to `onChange` as a whole new array, and shows once the
 * parent hands that array back as `value`. The rules are built from all the pairs on each render,
 * because an answer must differ from the others, so typing in one field can change the verdict on
 * another.
 */
import { type TextStyle, View, type ViewStyle } from "react-native";
import { formatText } from "../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { capitalizeFirstLetter } from "../../../app/shared/texts";
import { ExpandableDropdown, P } from "../../../ui";
import { type AnswerRuleLabels, type QuestionAnswer, validatorsWithLabel } from "./answerRules";
import { CredentialField } from "./CredentialField";
import { passesAll } from "./Rule";

interface SecurityQuestionsStyle {
  dropDownTitle: TextStyle;
  pair: ViewStyle;
}

const defaultStyle: StyleFunction<SecurityQuestionsStyle> = ({ colorSchema }) => ({
  dropDownTitle: {
    color: colorSchema.pages.formColors.formField.inputLabels,
    fontFamily: colorSchema.typeFaceBold,
    marginBottom: 6,
  },
  pair: { marginTop: 32 },
});

export interface SharedProps {
  answersInSecureTextField?: boolean;
  onChange: (value: QuestionAnswer[]) => void;
  /**
   * Without these the checklist takes the texts of the registration.
   */
  validatorLabels?: AnswerRuleLabels;
  /** One pair for each question that is asked. */
  value: QuestionAnswer[];
}

interface Props extends SharedProps {
  /**
   * The full list to choose from; the view itself takes out what another pair already holds.
   */
  securityQuestions: string[];
}

export class SecurityQuestionFieldsView extends StyledComponent<Props, SecurityQuestionsStyle> {
  name = "SecurityQuestions";
  defaultStyle = defaultStyle;

  /**
   * Copies the array and the pair at `position`, so nothing in `value` is mutated. The change is
   * partial: choosing another question keeps the answer already typed, and typing keeps the
   * question.
   */
  private change(position: number, change: Partial<QuestionAnswer>) {
    this.props.onChange(this.props.value.map((pair, index) => (index === position ? { ...pair, ...change } : pair)));
  }

  /**
   * Leaves out what other pairs hold but keeps this pair's own question, so the dropdown still
   * lists its selection. With questions A, B and C and pairs holding A and B, position 0 is
   * offered A and C. Only the label is capitalized, since `value` is what gets compared and
   * stored.
   */
  private getQuestionsAvailable(position: number) {
    const { securityQuestions, value } = this.props;
    return securityQuestions
      .filter((question) => !value.some((pair, index) => index !== position && pair.question === question))
      .map((question) => ({ label: capitalizeFirstLetter(question), value: question }));
  }

  /**
   * An arrow function, because `render` hands it to `map` without its `this`. An untouched answer
   * gets an `invalidMessage` too, as an empty text is shorter than four characters.
   */
  private renderPair = ({ answer, question }: QuestionAnswer, position: number) => {
    const texts = this.labels.registration.securityQuestions;
    const { answersInSecureTextField, validatorLabels = texts.validators, value } = this.props;
    const validators = validatorsWithLabel(value, validatorLabels);
    const number = position + 1;
    return (
      <View key={number} style={this.style.pair}>
        <P style={{ paragraph: this.style.dropDownTitle }}>{formatText(texts.questionTitle, number)}</P>
        <ExpandableDropdown
          dropDownAccessibilityLabel={formatText(texts.question.dropDownLabel, number)}
          items={this.getQuestionsAvailable(position)}
          onPressItem={(item) => this.change(position, { question: item.value })}
          placeholder={texts.question.placeholder}
          selectedLabel={capitalizeFirstLetter(question)}
        />
        <CredentialField
          autoComplete="off"
          checklist={{ secondaryInput: question, title: texts.answer.validatorTitle, validators }}
          invalidMessage={passesAll(validators, answer, question) ? undefined : texts.answer.errorMessage}
          isMaskable={answersInSecureTextField}
          label={`${texts.answer.fieldLabel} ${number}`}
          onChangeText={(text) => this.change(position, { answer: text })}
          textContentType="none"
          value={answer}
        />
      </View>
    );
  };

  render() {
    return this.props.value.map(this.renderPair);
  }
}
