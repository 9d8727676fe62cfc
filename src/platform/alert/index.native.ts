import { Alert } from "react-native";
import type { AlertService } from "./types";

export type * from "./types";

export const alert: AlertService = {
  show: (title, message, button) =>
    new Promise((closed) => Alert.alert(title, message, [{ text: button, onPress: () => closed() }])),
  ask: (title, message, cancel, confirm) =>
    new Promise((answer) =>
      Alert.alert(title, message, [
        { onPress: () => answer(false), style: "cancel", text: cancel },
        { onPress: () => answer(true), text: confirm },
      ]),
    ),
};
