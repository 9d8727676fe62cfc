/*
 * Shows the drawer and popup with the shared appointment texts. The long drawer repeats the body
 * 30 times, joined by the trailing space in the template, to show how much text is handled.
 */
import { Button, Drawer, Popup, Text } from "../../../../skerl-components";
import { colors } from "../../../../skerl-components/theme";
import type { Exhibits } from "../../../Exhibit";
import { landscape, say } from "../widgets/samples";
import { call } from "./samples";

export const overlays: Exhibits = {
  Drawer: () => (
    <Drawer headerIcon={landscape} title={call.title}>
      <Text styles={{ marginBottom: 20 }}>{call.body}</Text>
      <Button title={call.book} />
    </Drawer>
  ),
  "Drawer, inverted and long": () => (
    <Drawer inverted title={call.title}>
      <Text styles={{ color: colors.WHITE }}>{`${call.body} `.repeat(30)}</Text>
    </Drawer>
  ),
  // Neither button has an onPress here, so the sample supplies labels and a style but no action.
  Popup: () => (
    <Popup
      buttons={[{ style: "cancel", text: say("Cancel", "Cancelar") }, { text: say("Reschedule", "Reprogramar") }]}
      message={call.body}
      title={call.title}
    />
  ),
};
