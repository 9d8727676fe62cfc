/*
 * Asks students to cancel or continue and reports the answer as false or true. It is mounted while
 * hidden, so its texts load on focus and are normally there before a button is pressed.
 */
import { Popup } from "../../../../components";
import { useNavFocusEffect } from "../../../core/hooks";
import { Screen } from "../../../core/Screen";
import { useViewModel } from "../../../core/useViewModel";

interface Props {
  onButtonPress: (goesOn: boolean) => void;
  show: boolean;
}

/** The notice that students get before a telehealth visit. It can't show until its texts have loaded. */
export function StudentMVKModal({ onButtonPress, show }: Props) {
  const [viewModel, { content }] = useViewModel("studentMvkModal");
  useNavFocusEffect(() => void viewModel.load());
  const labels = content?.default?.labels;
  if (!labels) return null;

  // Makes the handler for one button. The action to track comes from the content document; without
  // one, the answer still reaches the caller.
  const press = (button: "cancelBtn" | "continueBtn") => () => {
    const action = labels.analytics?.[button]?.mobile;
    if (action) viewModel.track(Screen.programs, action);
    onButtonPress(button === "continueBtn");
  };

  return (
    <Popup
      body={labels.description}
      buttons={[
        { onPress: press("cancelBtn"), text: labels.cancelBtn, type: "secondary" },
        { onPress: press("continueBtn"), text: labels.continueBtn, type: "primary" },
      ]}
      isVisible={show}
      title={labels.header}
    />
  );
}
