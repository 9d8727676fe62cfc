/*
 * Turns a member's question tree into controls. `renderQuestions` goes through a list, asks
 * `renderControl` for the control that fits each answer type, and then calls itself for the
 * follow-ups of the chosen options. What is visible therefore follows from the answers in the
 * props, and a new choice opens or closes follow-ups on the next render. Answers travel up through
 * the callbacks, which are passed on unchanged.
 */
import { Fragment, type ReactNode } from "react";
import { View, type ViewStyle } from "react-native";
import { StyledComponent, type StyleFunction } from "../../../../../app/base/StyledComponent";
import { AnswerType, type SpecialtyPrescriptionQuestion } from "../../../../../types";
import { HorizontalRule } from "../../../../../ui";
import { StepSection } from "../../StepSection";
import { getSelectedAnswers } from "../answers";
import { getTextRule } from "../textRules";
import { MedicaidDosesLeftQuestion } from "./MedicaidDosesLeftQuestion";
import { MedicaidMultiSelect } from "./MedicaidMultiSelect";
import { MedicaidSingleSelect } from "./MedicaidSingleSelect";
import { MedicaidTextQuestion } from "./MedicaidTextQuestion";
import { type AnswerProps, getQuestionKey } from "./QuestionProps";

type Question = SpecialtyPrescriptionQuestion;

interface QuestionListStyle {
  subquestionContainer: ViewStyle;
}

/**
 * Appended to a six-digit hex colour, 13 is the alpha channel: 0x13 is 19 of 255, about 7%
 * opacity. The schema's colour must have that form for this to work.
 */
const defaultStyle: StyleFunction<QuestionListStyle> = ({ colorSchema }) => ({
  subquestionContainer: { backgroundColor: `${colorSchema.pages.formColors.actionButtons.backgroundColor}13` },
});

interface Props extends AnswerProps {
  /** Explains the sections of the drugs; once on a page is enough. */
  hasSectionHeader: boolean;
  questions: Question[];
}

/** The questions for one member. Under each stand the follow-up questions that its answer opens, then a rule. */
export class QuestionList extends StyledComponent<Props, QuestionListStyle> {
  name = "QuestionList";
  defaultStyle = defaultStyle;

  private renderControl(question: Question, siblings: Question[], isFollowUp: boolean) {
    const { hasSectionHeader, memberUid, onAnswer, onType } = this.props;
    const props = { hasSmallTitle: isFollowUp, memberUid, onAnswer, onType, question };
    const inMargins = (control: ReactNode) => <StepSection>{control}</StepSection>;
    switch (question.answerType) {
      case AnswerType.CHECKBOX:
        return inMargins(<MedicaidMultiSelect {...props} />);
      case AnswerType.RADIO_QUESTION:
        return inMargins(<MedicaidSingleSelect {...props} />);
      case AnswerType.DOSE_LEFT_QUESTIONS:
        // This control gets no margins from here, as it places its own header in a StepSection.
        // The header is left out for a follow-up.
        return <MedicaidDosesLeftQuestion {...props} hasSectionHeader={hasSectionHeader && !isFollowUp} />;
    }
    const doseLeftLabel = this.labels.pharmacy.specialtyQuestions.doseLeft;
    // The siblings are needed because a date looks for a dose count among them. `isAboutDoses`
    // stays unset, so a text question accepts any non-empty text here.
    const rule = getTextRule(question, { doseLeftLabel, questions: siblings });
    if (rule) return inMargins(<MedicaidTextQuestion {...props} rule={rule} />);
    this.logger.warn(
      `SpecialtyQuestions -> mapSpecialtyComponent: answerType ${question.answerType} is not being handled`,
    );
    // With null, `renderQuestions` skips the question together with its follow-ups and its rule.
    // `areQuestionsAnswered` lets an unknown type pass too, so the member isn't held up by a
    // question that isn't shown.
    return null;
  }

  /**
   * Follow-ups are tinted and get no rule of their own. A "Yes" that opens one text question gives
   * the radio buttons, the tinted field, then a single rule.
   */
  private renderQuestions(questions: Question[], isFollowUp = false): ReactNode {
    return questions.map((question) => {
      const control = this.renderControl(question, questions, isFollowUp);
      return (
        control && (
          <Fragment key={getQuestionKey(question)}>
            <View style={isFollowUp && this.style.subquestionContainer}>{control}</View>
            {getSelectedAnswers(question).map(({ id, questions: followUps = [] }) => (
              <Fragment key={id}>{this.renderQuestions(followUps, true)}</Fragment>
            ))}
            {!isFollowUp && (
              <StepSection>
                <HorizontalRule />
              </StepSection>
            )}
          </Fragment>
        )
      );
    });
  }

  render() {
    return this.renderQuestions(this.props.questions);
  }
}
