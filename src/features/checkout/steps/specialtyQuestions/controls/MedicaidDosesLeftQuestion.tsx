/*
 * Draws an accordion for each drug in a question about doses left, with the count and date fields
 * inside. The data is nested twice: the first option of the outer question lists the drugs, and
 * the first option of each drug lists its fields. `render` walks the outer level and
 * `renderFields` the inner one. Answers go straight from the text fields to the callbacks in the
 * props.
 */
import { Fragment } from "react";
import { BaseComponent } from "../../../../../app/base/BaseComponent";
import type { SpecialtyPrescriptionQuestion } from "../../../../../types";
import { BodyCopy, H4, HorizontalRule } from "../../../../../ui";
import { Accordion } from "../../../../common/medicalProfile";
import { StepSection } from "../../StepSection";
import { getTextRule } from "../textRules";
import { MedicaidTextQuestion } from "./MedicaidTextQuestion";
import { getQuestionKey, type QuestionProps } from "./QuestionProps";

const headerSpacing = { marginBottom: 8, marginTop: 16 };
const subheaderStyle = { bodyCopy: { marginTop: 4 } };

/**
 * Serves both levels, the drugs of the question and the fields of a drug. Without options or
 * questions it gives an empty list, so nothing is drawn.
 */
const getInnerQuestions = ({ answerOptions }: SpecialtyPrescriptionQuestion) => answerOptions?.[0]?.questions ?? [];

/**
 * Missing parts are dropped before joining, so a drug with just the name HUMIRA gives "HUMIRA"
 * without trailing spaces.
 */
function getTitle({ prescription }: SpecialtyPrescriptionQuestion) {
  const { dosage, form, name } = prescription?.drugInfo ?? {};
  return [name, dosage, form].filter(Boolean).join(" ");
}

/** One section for each drug, which asks how many doses are left and when the next one is due. */
export class MedicaidDosesLeftQuestion extends BaseComponent<QuestionProps & { hasSectionHeader?: boolean }> {
  private renderFields(drug: SpecialtyPrescriptionQuestion) {
    const { memberUid, onAnswer, onType } = this.props;
    const questions = getInnerQuestions(drug);
    // The rule for the date depends on its sibling, so the group holds all fields of this drug and
    // no other's: with a count of "0" here, the date may stay empty. `isAboutDoses` turns a text
    // question into a number field.
    const group = { doseLeftLabel: this.labels.pharmacy.specialtyQuestions.doseLeft, isAboutDoses: true, questions };
    return questions.map((question, index) => {
      const rule = getTextRule(question, group);
      return (
        rule && (
          <Fragment key={getQuestionKey(question)}>
            {index > 0 && <HorizontalRule />}
            <MedicaidTextQuestion
              drugName={getTitle(drug)}
              hasSmallTitle
              memberUid={memberUid}
              onAnswer={onAnswer}
              onType={onType}
              question={question}
              rule={rule}
            />
          </Fragment>
        )
      );
    });
  }

  render() {
    const { hasSectionHeader, question } = this.props;
    const { accordion, sectionHeader } = this.labels.pharmacy.specialtyQuestions.questions.dosesLeft;
    return (
      <>
        {hasSectionHeader && (
          <StepSection style={headerSpacing}>
            <H4 isBold>{sectionHeader.header}</H4>
            <BodyCopy style={subheaderStyle}>{sectionHeader.subheader}</BodyCopy>
          </StepSection>
        )}
        {getInnerQuestions(question).map((drug, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: all have the same ids, and two prescriptions may be for one drug.
          <Accordion {...accordion} key={index} title={getTitle(drug)}>
            {this.renderFields(drug)}
          </Accordion>
        ))}
      </>
    );
  }
}
