import TextRecognition from "@react-native-ml-kit/text-recognition";
import { Directory, Paths } from "expo-file-system";
import { launchCameraAsync, requestCameraPermissionsAsync } from "expo-image-picker";
import { NativeModules } from "react-native";
import { readCard } from "./readCard";
import type { CardScanner } from "./types";

export type * from "./types";

/** The picker keeps its photos in this folder, and nothing else in the app uses the picker. */
function cleanUp() {
  try {
    const photos = new Directory(Paths.cache, "ImagePicker");
    if (photos.exists) photos.delete();
  } catch {
    console.warn("could not delete the photos of card scans");
  }
}

export const cardScanner: CardScanner = {
  isAvailable: () => Boolean(NativeModules.TextRecognition),
  cleanUp,

  async scan() {
    if (!(await requestCameraPermissionsAsync()).granted) throw new Error("The member did not allow the camera");
    try {
      const { assets } = await launchCameraAsync({ mediaTypes: "images" });
      const uri = assets?.[0]?.uri;
      if (!uri) return undefined;
      const card = readCard((await TextRecognition.recognize(uri)).text);
      if (!card) throw new Error("The photo shows no card number");
      return card;
    } finally {
      cleanUp();
    }
  },
};
