import { useState } from "react";
import { startPairs } from "../../features/sign-in/credentials/answerRules";
import { SecurityQuestionFieldsView } from "../../features/sign-in/credentials/SecurityQuestionFieldsView";
import { SecurityQuestionsSubHeading } from "../../features/sign-in/credentials/SecurityQuestionsSubHeading";
import { EligibilityByNameForm } from "../../features/sign-in/registration/eligibility/EligibilityByNameForm";
import { ChangePasswordForm } from "../../features/sign-in/security/ChangePasswordForm";
import type { Exhibits } from "../Exhibit";

const ignore = () => {};

const questions = ["what is your pet's name?", "where were you born?", "what was your first car?"];

function ThreeMaskedAnswers() {
  const [pairs, setPairs] = useState(startPairs(3, [{ answer: "Biscuit", question: questions[0] }]));
  return (
    <>
      <SecurityQuestionsSubHeading numberOfQuestions={pairs.length} />
      <SecurityQuestionFieldsView
        answersInSecureTextField
        onChange={setPairs}
        securityQuestions={questions}
        value={pairs}
      />
    </>
  );
}

/** The forms of registration and account security that this brand doesn't mount. */
export const account: Exhibits = {
  EligibilityByNameForm: () => (
    <EligibilityByNameForm isFindMemberIdInfoModalVisible onPressCancel={ignore} onPressSubmit={ignore} />
  ),
  ChangePasswordForm: () => <ChangePasswordForm currentPassword="Earlier1!" onPressSave={ignore} />,
  "Three masked answers": ThreeMaskedAnswers,
};
