import { AboveModals } from "../../../../platform/overlay/AboveModals";
import { useContent } from "../../../core/hooks";
import { QuestionDrawer } from "./QuestionDrawer";

interface Props {
  onClosePressed: () => void;
  onTryAgain: () => void;
  showing: boolean;
}

/** Offers to repeat a submit or an opt-out that has failed. That may be before the drawer that sent it has closed. */
export function QuestionTryAgainDrawer({ onTryAgain, ...props }: Props) {
  const { desc, title, tryAgain } = useContent().questionnaire.digitalQuestionnaireContent.drawer;
  return (
    <AboveModals>
      <QuestionDrawer
        {...props}
        body={desc.tryAgain}
        primary={{ onPress: onTryAgain, text: tryAgain }}
        title={title.tryAgain}
      />
    </AboveModals>
  );
}
