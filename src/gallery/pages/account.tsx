/*
 * Shows account forms and dialogs as exhibits, each a name with a component that draws it.
 * Callbacks that would leave the form do nothing, so a press changes only what the form itself
 * keeps. The dialogs are drawn through Opener, which hands its child function the visibility and a
 * way to close.
 */
import { useState } from "react";
import { startPairs } from "../../features/sign-in/credentials/answerRules";
import { SecurityQuestionFieldsView } from "../../features/sign-in/credentials/SecurityQuestionFieldsView";
import { SecurityQuestionsSubHeading } from "../../features/sign-in/credentials/SecurityQuestionsSubHeading";
import { EligibilityByNameForm } from "../../features/sign-in/registration/eligibility/EligibilityByNameForm";
import { ChangePasswordForm } from "../../features/sign-in/security/ChangePasswordForm";
import { ResendCodeDialog } from "../../features/sign-in/securityCode/ResendCodeDialog";
import { TwoFactorAuthenticationErrorModal } from "../../features/sign-in/securityCode/TwoFactorAuthenticationErrorModal";
import type { Exhibits } from "../Exhibit";
import { Opener } from "../Opener";

const ignore = () => {};

/**
 * The answered pair below takes its question from this list by index, so its text is exactly one
 * of the choices offered.
 */
const questions = ["what is your pet's name?", "where were you born?", "what was your first car?"];

/**
 * Holds the pairs because the view is controlled: it shows `value` and reports edits through
 * onChange, which puts the new pairs in state. The subheading counts the same array, so its number
 * can't differ from the fields shown.
 */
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

/** The forms and dialogs of registration and account security that this brand doesn't mount. */
export const account: Exhibits = {
  EligibilityByNameForm: () => (
    <EligibilityByNameForm isFindMemberIdInfoModalVisible onPressCancel={ignore} onPressSubmit={ignore} />
  ),
  ChangePasswordForm: () => <ChangePasswordForm currentPassword="Earlier1!" onPressSave={ignore} />,
  "Three masked answers": ThreeMaskedAnswers,
  // The child is a function, so the dialog's visibility stays with Opener and `close` is the only
  // thing that onClose has to call.
  ResendCodeDialog: () => (
    <Opener>
      {(isVisible, close) => <ResendCodeDialog isVisible={isVisible} onClose={close} onPressResend={ignore} />}
    </Opener>
  ),
  TwoFactorAuthenticationErrorModal: () => (
    <Opener>{(isVisible, close) => <TwoFactorAuthenticationErrorModal isVisible={isVisible} onClose={close} />}</Opener>
  ),
};
