/*
 * Renders the specialty questions of an order from its props and the app's labels: an
 * introduction, a retry notice after a failed load, and one QuestionList for each record. It holds
 * no answers itself. The controls report through `onType` while the member types and through
 * `onAnswer` when an answer is given, and both carry the `memberUid` of the record, so the owner
 * can tell the members apart. A choice shows as made once the owner passes updated `questions`
 * back.
 */
import { Text, type TextStyle, View, type ViewStyle } from "react-native";
import { formatText } from "../../../../app/base/formatLabel";
import { StyledComponent, type StyleFunction } from "../../../../app/base/StyledComponent";
import { contextSpecificLabels } from "../../../../app/shared/memberContext";
import { formatPhoneNumber } from "../../../../app/shared/phoneNumbers";
import type { SpecialtyQuestion } from "../../../../types";
import { BodyCopy, H3, PhoneLink } from "../../../../ui";
import { NotLoaded } from "../NotLoaded";
import { StepSection } from "../StepSection";
import { StepTitle } from "../StepTitle";
import type { Answer } from "./answers";
import { QuestionList } from "./controls/QuestionList";

interface SpecialtyQuestionsStyle {
  bold: TextStyle;
  member: ViewStyle;
  memberName: ViewStyle;
}

const defaultStyle: StyleFunction<SpecialtyQuestionsStyle> = ({ colorSchema }) => ({
  bold: { fontFamily: colorSchema.typeFaceParagraphBold },
  member: { marginTop: 10 },
  memberName: { marginTop: 20 },
});

interface Props {
  handleAnswer: (answer: Answer) => void;
  hasLoadFailed: boolean;
  hasPrescriptions: boolean;
  onPressRetry: () => void;
  onType: (draft: Answer) => void;
  pbmPhoneNumber: string;
  /** One record for each member. */
  questions?: SpecialtyQuestion[];
}

export class MedicaidSpecialtyQuestionsView extends StyledComponent<Props, SpecialtyQuestionsStyle> {
  name = "SpecialtyQuestions";
  defaultStyle = defaultStyle;

  /**
   * The link receives the raw number as its prop and shows the formatted one as its text.
   */
  private renderIntroduction() {
    const { pbmPhoneNumber } = this.props;
    const { subTitle } = this.labels.pharmacy.specialtyQuestions;
    return this.formatLabel(
      contextSpecificLabels(subTitle, this.appState.memberContext),
      <Text key="bold" style={this.style.bold}>
        {subTitle.boldContent}
      </Text>,
      <PhoneLink key="phone" phoneNumber={pbmPhoneNumber}>
        {formatPhoneNumber(pbmPhoneNumber)}
      </PhoneLink>,
    );
  }

  /**
   * An arrow function, because `render` passes it bare to `map` and a plain method would lose
   * `this`. The name stands above the questions when there are two or more records; a single
   * member needs no telling apart. Index 0 alone gets the section header, and the index also
   * serves as key for a record without a `memberUid`.
   */
  private renderMember = ({ memberUid, personInfo, prescriptionQuestions }: SpecialtyQuestion, index: number) => {
    const { handleAnswer, onType, questions = [] } = this.props;
    const { memberQuestions } = this.labels.pharmacy.specialtyQuestions;
    return (
      <View key={memberUid ?? index} style={this.style.member}>
        {questions.length > 1 && (
          <StepSection style={this.style.memberName}>
            <H3>{formatText(memberQuestions.for, personInfo?.firstName)}</H3>
          </StepSection>
        )}
        <QuestionList
          hasSectionHeader={index === 0}
          memberUid={memberUid}
          onAnswer={handleAnswer}
          onType={onType}
          questions={prescriptionQuestions}
        />
      </View>
    );
  };

  /**
   * The retry notice and the questions don't exclude each other here: given both, the view shows
   * both. An owner that wants no stale questions after a failure has to leave `questions`
   * undefined.
   */
  render() {
    const { hasLoadFailed, hasPrescriptions, onPressRetry, questions } = this.props;
    const { info, title } = this.labels.pharmacy.specialtyQuestions;
    return (
      <>
        <StepTitle title={title}>
          <BodyCopy>{hasPrescriptions ? this.renderIntroduction() : info.noSpecialtyPrescriptionsAlert}</BodyCopy>
        </StepTitle>
        {hasLoadFailed && <NotLoaded onPressRetry={onPressRetry} />}
        {questions?.map(this.renderMember)}
      </>
    );
  }
}
