/*
 * Shows the drawers, the global modal and the chat icon. `Content` is the shared filling of the
 * drawers, and its button opens the modal through a static call. `Drawer` is opened by a static
 * call too, while `BottomDrawer` is put directly in the tree.
 */
import { useState } from "react";
import { View } from "react-native";
import { BodyCopy, H2, PrimaryButton } from "../../ui";
import { ChatIcon } from "../../ui/chat/ChatIcon";
import { BottomDrawer, Drawer, TransitionTypes } from "../../ui/drawers";
import { GlobalModal } from "../../ui/globalModal";
import type { Exhibits } from "../Exhibit";

const Content = () => (
  <View style={{ padding: 20 }}>
    <H2>E-mail address</H2>
    <BodyCopy>We send news about your orders to this address.</BodyCopy>
    <View style={{ height: 20 }} />
    <PrimaryButton onPress={() => GlobalModal.show({ bodyText: "Saved", title: "Done" })} title="Save" />
  </View>
);

/**
 * The close icon does nothing but call `Drawer.hide`, so that is what ends the drawer opened here.
 */
const openDrawer = () =>
  Drawer.show({ accessibilityLabel: "E-mail address", content: <Content />, onPressCloseIcon: Drawer.hide });

/**
 * The transition entries stand in the same order as the two children, prompt first and details
 * second. Keep both lists in step when a child is added or moved.
 */
function Refills() {
  // Starts visible. `show` is the plain state setter, so the button closes an open drawer and
  // opens a closed one.
  const [isVisible, show] = useState(true);
  return (
    <View style={{ flex: 1 }}>
      <PrimaryButton onPress={() => show(!isVisible)} title="Refills" />
      <BottomDrawer
        childrenTransitions={[
          { transitions: { [TransitionTypes.COLLAPSE]: 0, [TransitionTypes.EXPAND]: 1 } },
          { config: { fullScreen: true, hasOverlay: true }, transitions: { [TransitionTypes.COLLAPSE]: 0 } },
        ]}
        isVisible={isVisible}
      >
        {[
          <View key="prompt" style={{ padding: 20 }}>
            <H2>2 prescriptions can be refilled</H2>
          </View>,
          <Content key="details" />,
        ]}
      </BottomDrawer>
    </View>
  );
}

export const sheets: Exhibits = {
  // `Drawer` and `GlobalModal` are mounted together here, so both static calls, from the opening
  // button and then from `Content`, have their component in the tree.
  Drawer: () => (
    <Drawer>
      <GlobalModal />
      <PrimaryButton onPress={openDrawer} title="Open" />
    </Drawer>
  ),
  BottomDrawer: () => (
    <BottomDrawer>
      <Content />
    </BottomDrawer>
  ),
  "BottomDrawer, dragged up for more": () => <Refills />,
  ChatIcon: () => <ChatIcon isVisible />,
};
