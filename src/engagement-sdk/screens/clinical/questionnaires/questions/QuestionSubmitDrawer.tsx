import { useContent } from "../../../../core/hooks";
import { QuestionDrawer } from "../QuestionDrawer";

interface Props {
  /** The member discards the answers. */
  onCancel: () => void;
  /** Called first by both buttons, too. */
  onDismiss: () => void;
  onSubmit: () => void;
  showing: boolean;
}

/** Asks a member who leaves early what shall become of the answers. */
export function QuestionSubmitDrawer({ onCancel, onDismiss, onSubmit, showing }: Props) {
  const { desc, discard, submit, title } = useContent().questionnaire.digitalQuestionnaireContent.drawer;
  const closing = (action: () => void) => () => {
    onDismiss();
    action();
  };
  return (
    <QuestionDrawer
      body={desc.submit}
      onClosePressed={onDismiss}
      primary={{ onPress: closing(onSubmit), text: submit }}
      secondary={{ onPress: closing(onCancel), text: discard }}
      showing={showing}
      title={title.submit}
    />
  );
}
