import TextRecognition from "@react-native-ml-kit/text-recognition";
import { Directory, File, Paths } from "expo-file-system";
import { launchCameraAsync, requestCameraPermissionsAsync } from "expo-image-picker";
import { NativeModules } from "react-native";
import { readCard } from "./readCard";
import type { CardScanner } from "./types";

export type * from "./types";

export const cardScanner: CardScanner = {
  isAvailable: () => Boolean(NativeModules.TextRecognition),

  cleanUp() {
    try {
      const photos = new Directory(Paths.cache, "ImagePicker");
      if (photos.exists) photos.delete();
    } catch {
      console.warn("could not delete the photos of earlier card scans");
    }
  },

  async scan() {
    if (!(await requestCameraPermissionsAsync()).granted) throw new Error("The member did not allow the camera");
    const { assets } = await launchCameraAsync({ mediaTypes: "images" });
    const uri = assets?.[0]?.uri;
    if (!uri) return undefined;
    try {
      const card = readCard((await TextRecognition.recognize(uri)).text);
      if (!card) throw new Error("The photo shows no card number");
      return card;
    } finally {
      new File(uri).delete();
    }
  },
};
