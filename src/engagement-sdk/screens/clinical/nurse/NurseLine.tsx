import { useState } from "react";
import { useViewModel } from "../../../core/useViewModel";
import { dialPhoneNumber, formatPhoneNumber } from "../../../utils/phoneNumbers";
import { NurseHelpLineLink } from "./NurseHelpLineLink";
import { TalkToNurseView } from "./TalkToNurseView";

interface Props {
  isWelcomeView?: boolean;
  /** For the screen's analytics. */
  onPress: () => void;
}

/** A link that dials the nurse line or, while that is closed, shows its hours. It shows after `getNurseContent`. */
export function NurseLine({ isWelcomeView, onPress }: Props) {
  const [, { phone, showLink, showPopup, workingHours }] = useViewModel("questionnaireDashboard");
  const [isOpen, setOpen] = useState(false);
  const press = () => {
    onPress();
    if (showPopup) setOpen(true);
    else dialPhoneNumber(phone);
  };
  return (
    <>
      <NurseHelpLineLink isWelcomeView={isWelcomeView} onPress={press} showLink={showLink} />
      <TalkToNurseView
        body={formatPhoneNumber(phone ?? "")}
        heading={workingHours}
        onClosePressed={() => setOpen(false)}
        showing={isOpen}
      />
    </>
  );
}
