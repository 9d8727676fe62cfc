import { type ReactNode, useState } from "react";
import { BodyCopy, DialogBox, P, PrimaryButton } from "../../ui";
import { InfoModal } from "../../ui/modals/InfoModal";
import type { Exhibits } from "../Exhibit";

function Opener({ children }: { children: (isVisible: boolean, close: () => void) => ReactNode }) {
  const [isVisible, show] = useState(false);
  return (
    <>
      <PrimaryButton onPress={() => show(true)} title="Open" />
      {children(isVisible, () => show(false))}
    </>
  );
}

export const modals: Exhibits = {
  DialogBox: () => (
    <Opener>
      {(isVisible, close) => (
        <DialogBox
          isVisible={isVisible}
          onClose={close}
          primaryMethod={close}
          primaryText="Cancel my order"
          secondaryMethod={close}
          secondaryText="Keep it"
          title="Cancel order?"
        >
          {({ Buttons }) => (
            <>
              <BodyCopy>Your pharmacy has not packed this order yet.</BodyCopy>
              <Buttons />
            </>
          )}
        </DialogBox>
      )}
    </Opener>
  ),
  InfoModal: () => (
    <InfoModal title="the routing number">
      <P>The routing number has nine digits. You find it at the lower left of your checks.</P>
    </InfoModal>
  ),
};
