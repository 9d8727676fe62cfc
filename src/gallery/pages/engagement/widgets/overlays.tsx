/*
 * Exhibits of components that lie over a screen, plus the hero image. They are rendered in their
 * open state by constant props, without a Holder, so nothing here reacts to a press. The index of
 * all pages lists widgets/overlays in shownAlone, and renaming this page's key means changing it
 * there as well.
 */
import { View } from "react-native";
import {
  BannerAlert,
  BannerAlertMessage,
  BodyCopy,
  BottomDrawer,
  Button,
  ButtonType,
  DatePicker,
  H1,
  HeroImage,
  ModalLoadingIndicator,
  Popup,
} from "../../../../components";
import { Modal } from "../../../../components/overlays/Modal";
import type { Exhibits } from "../../../Exhibit";
import { landscape, nothing, say, walk } from "./samples";

export const overlays: Exhibits = {
  // The buttons carry a text and a type but no handler, and isVisible is constant, so the exhibit
  // itself never asks the popup to close.
  Popup: () => (
    <Popup
      body={say("Your steps will no longer be counted.", "Sus pasos dejarán de contarse.")}
      buttons={[
        { text: say("Cancel", "Cancelar"), type: "secondary" },
        { text: say("Disconnect", "Desconectar"), type: "primary" },
      ]}
      isVisible
      title={say("Disconnect your tracker?", "¿Desea desconectar su dispositivo?")}
    />
  ),
  // This drawer has a heading and a short body. The next one repeats the body 30 times without a
  // separator, to give it a long text to cope with.
  BottomDrawer: () => <BottomDrawer body={walk.body} heading={walk.category} showing title={walk.title} />,
  "BottomDrawer with the logo": () => (
    <BottomDrawer body={walk.body.repeat(30)} showing showPelora title={walk.title} />
  ),
  DatePicker: () => (
    <DatePicker
      buttonText={say("Select", "Seleccionar")}
      header={say("Date of visit", "Fecha de la visita")}
      maxDate="2024-03-20"
      onClose={nothing}
      onSelectDate={nothing}
      title={say("Choose a day", "Elija un día")}
    />
  ),
  // Infinity is later than any finite time, so showUntilTime sets no end to the message. A new
  // message object is built on each call of this function.
  BannerAlert: () => (
    <BannerAlert
      message={new BannerAlertMessage({ body: walk.body, showUntilTime: Infinity, title: say("Saved", "Guardado") })}
    />
  ),
  Modal: () => (
    <Modal isFixedBottom title={walk.title}>
      <BodyCopy style={{ margin: 20 }}>{walk.body}</BodyCopy>
    </Modal>
  ),
  ModalLoadingIndicator: () => <ModalLoadingIndicator />,
  HeroImage: () => (
    <HeroImage headerText={walk.category} image={landscape}>
      <View style={{ flexGrow: 1, gap: 12, justifyContent: "flex-end", padding: 20 }}>
        <H1 styleOverrides={{ h1: { color: "white" } }}>{walk.title}</H1>
        <Button
          buttonText={walk.start}
          styleOverrides={{ stretchGuard: { flex: 0 } }}
          type={ButtonType.LARGE_SECONDARY_WHITE}
        />
      </View>
    </HeroImage>
  ),
};
