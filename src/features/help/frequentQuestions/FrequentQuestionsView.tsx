/*
 * Draws a list of questions with their answers on a help page. The `questions` prop holds ids in
 * display order; `render` turns each id into a question and an answer through `getQuestion` and
 * draws the pair as two prefixed lines. Two of the answers carry pressable parts, phone links or
 * text links, which `formatLabel` combines with the label's text; the other two are plain label
 * text. Presses on the text links leave through the callbacks in the props, so nothing here
 * navigates by itself.
 */
import type { ReactNode } from "react";
import { type TextStyle, View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../app/base/StyledComponent";
import { contextSpecificLabels } from "../../../app/shared/memberContext";
import { formatPhoneNumber } from "../../../app/shared/phoneNumbers";
import { FAQuestions } from "../../../types/FAQuestions";
import { BodyCopy, H1, HorizontalRule, PhoneLink, TextLink } from "../../../ui";
import { HelpPage } from "../HelpPage";

interface FrequentQuestionsStyleSchema {
  prefix: TextStyle;
  question: TextStyle;
  questionAnswer: ViewStyle;
  row: ViewStyle;
  text: TextStyle;
}

/**
 * `prefix` keeps at least 20 of width and doesn't shrink, while `text` takes the rest of the row,
 * so short prefixes leave question and answer starting at the same column.
 */
const defaultStyle: StyleFunction<FrequentQuestionsStyleSchema> = ({ colorSchema }) => ({
  prefix: { flexShrink: 0, marginRight: 8, marginTop: 0, minWidth: 20 },
  question: { fontFamily: colorSchema.typeFaceParagraphBold },
  questionAnswer: { gap: 10, paddingVertical: 20 },
  row: { flexDirection: "row" },
  text: { flex: 1, marginTop: 0 },
});

interface Props {
  onPressRegister: () => void;
  onPressVisitWebsite: () => void;
  questions: FAQuestions[];
  showBottomHorizontalRule: boolean;
}

export class FrequentQuestionsView extends StyledComponent<Props, FrequentQuestionsStyleSchema> {
  name = "FrequentQuestions";
  defaultStyle = defaultStyle;

  /**
   * Resolves the phone labels against the member's context, first the main number and then the
   * accessibility one. That order is also the order of the arguments to `formatLabel`, so swapping
   * the two would swap the numbers in the sentence.
   */
  private getContactUsNumber() {
    const { frequentQuestions, memberServicesNumber } = this.labels;
    const { answer, question } = frequentQuestions.questions.contactUsNumber;
    const { memberContext } = this.appState;
    const numbers = [
      contextSpecificLabels(memberServicesNumber, memberContext),
      contextSpecificLabels(memberServicesNumber.accessibilityPhoneNumber, memberContext),
    ];
    // A missing number stays in the array instead of being filtered out, so the number after it
    // keeps its argument position.
    const phoneLinks = numbers.map(
      (number) => number && <PhoneLink key={number}>{formatPhoneNumber(number)}</PhoneLink>,
    );
    return { answer: this.formatLabel(contextSpecificLabels(answer, memberContext), ...phoneLinks), question };
  }

  private getUsernamePassword() {
    const { answer, question } = this.labels.frequentQuestions.questions.getUsernamePassword;
    const { onPressRegister, onPressVisitWebsite } = this.props;
    return {
      answer: this.formatLabel(
        answer.content,
        <TextLink accessibilityRole="button" key="register" onPress={onPressRegister}>
          {answer.register}
        </TextLink>,
        <TextLink accessibilityRole="button" key="website" onPress={onPressVisitWebsite}>
          {answer.goToWebsite}
        </TextLink>,
      ),
      question,
    };
  }

  /**
   * There is no default branch: under strict null checks, an id added without a case here fails to
   * compile, because the return type doesn't admit undefined.
   */
  private getQuestion(id: FAQuestions): { answer: ReactNode; question: string } {
    const { useUsernamePassword, wheresMyDoctor } = this.labels.frequentQuestions.questions;
    switch (id) {
      case FAQuestions.CONTACT_US_NUMBER:
        return this.getContactUsNumber();
      case FAQuestions.GET_USERNAME_PASSWORD:
        return this.getUsernamePassword();
      case FAQuestions.USE_USERNAME_PASSWORD:
        return { answer: useUsernamePassword.answer.content, question: useUsernamePassword.question };
      case FAQuestions.WHERES_MY_DOCTOR:
        return { answer: wheresMyDoctor.answer.content, question: wheresMyDoctor.question };
    }
  }

  /**
   * `look` is spread last, so it wins over the base style, and it reaches both prefix and text: a
   * question is bold as a whole. Answers leave it out, and spreading undefined adds nothing.
   */
  private renderLine(prefix: string, spokenPrefix: string, text: ReactNode, look?: TextStyle) {
    const { prefix: prefixStyle, row, text: textStyle } = this.style;
    return (
      <View style={row}>
        <BodyCopy accessibilityLabel={spokenPrefix} style={{ bodyCopy: { ...prefixStyle, ...look } }}>
          {prefix.trim()}
        </BodyCopy>
        <BodyCopy style={{ bodyCopy: { ...textStyle, ...look } }}>{text}</BodyCopy>
      </View>
    );
  }

  render() {
    const { headerSection, questions: texts } = this.labels.frequentQuestions;
    const { question: questionStyle, questionAnswer } = this.style;
    const { questions, showBottomHorizontalRule } = this.props;
    return (
      <HelpPage>
        <H1>{headerSection.header}</H1>
        {questions.map((id, index) => {
          // The id is also the React key, so a question may appear only once in the list. A rule
          // follows each question but the last, which gets one only if `showBottomHorizontalRule`
          // is set: four questions give four rules with it and three without.
          const { answer, question } = this.getQuestion(id);
          return (
            <View key={id}>
              <View style={questionAnswer}>
                {this.renderLine(texts.q, texts.accessibilityQ, question, questionStyle)}
                {this.renderLine(texts.a, texts.accessibilityA, answer)}
              </View>
              {(showBottomHorizontalRule || index < questions.length - 1) && <HorizontalRule />}
            </View>
          );
        })}
      </HelpPage>
    );
  }
}
