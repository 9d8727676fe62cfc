import { Directory, Paths } from "expo-file-system";
import { launchCameraAsync, requestCameraPermissionsAsync } from "expo-image-picker";
import { extractTextFromImage } from "expo-text-extractor";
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
  isAvailable: () => true,
  cleanUp,

  async scan() {
    if (!(await requestCameraPermissionsAsync()).granted) throw new Error("The member did not allow the camera");
    try {
      const { assets } = await launchCameraAsync({ mediaTypes: "images" });
      const uri = assets?.[0]?.uri;
      if (!uri) return undefined;
      const lines = await extractTextFromImage(uri);
      const card = readCard(lines.join("\n"));
      if (!card) throw new Error("The photo shows no card number");
      return card;
    } finally {
      cleanUp();
    }
  },
};
