/*
 * Exhibits of two dialogs. DialogBox is opened and closed from outside through Opener, whereas
 * InfoModal gets just a title and its content.
 */
import { BodyCopy, DialogBox, P } from "../../ui";
import { InfoModal } from "../../ui/modals/InfoModal";
import type { Exhibits } from "../Exhibit";
import { Opener } from "../Opener";

export const modals: Exhibits = {
  // Both buttons and onClose call the same close, so either answer merely dismisses the box. The
  // child function receives Buttons and decides where they stand.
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
