/*
 * Shows one of two confirmations, each behind its own flag in the activity view model's state. The
 * flags are raised elsewhere, by the page or by a press on content; the answers given here lower
 * them and, on a yes, start the activity.
 */
import { useContent } from "../../../core/hooks";
import { useViewModel } from "../../../core/useViewModel";
import { ConfirmPopup } from "../common/ConfirmPopup";

/** The two questions before an activity starts: one for its locked content, one for the activity that it would end. */
export function MultiDayPopups() {
  const [viewModel, { extra }] = useViewModel("actionPlanActivity");
  const texts = useContent().actionPlans.multiDay;
  // Both questions share these handlers, because a yes means the same for each: start the activity
  // on this page.
  const answers = {
    onAnswer(isConfirmed: boolean) {
      // The popup is hidden before the start, so it is gone while the request runs and a failure
      // shows on the page itself.
      viewModel.hideModal();
      if (isConfirmed) void viewModel.startActivity();
    },
    // Closing the popup without an answer counts as a no.
    onDismiss: () => viewModel.hideModal(),
  };
  return (
    <>
      <ConfirmPopup
        {...answers}
        dialog={{
          buttonOneText: texts.startThisChallengeModalSecondaryButton,
          buttonTwoText: texts.startThisChallengeModalPrimaryButton,
          text: texts.startThisChallengeModalBody,
          title: texts.startThisChallengeModalTitle,
        }}
        isVisible={extra.showStartThisChallengeModal}
      />
      <ConfirmPopup
        {...answers}
        dialog={{
          buttonOneText: texts.changeModalNo,
          buttonTwoText: texts.changeModalYes,
          text: texts.changeModalContent,
          title: texts.changeModalTitle,
        }}
        isVisible={extra.showNewActivityModal}
      />
    </>
  );
}
