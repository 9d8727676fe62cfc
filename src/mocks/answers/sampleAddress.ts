import { Platform } from "react-native";
import { standInPage } from "./standInPage";

let standIn: string | undefined;

/**
 * The address of a web page that doesn't exist. A browser shows one that tells the address, as the app has completed
 * it; a phone says that it can't find the host.
 */
export function sampleAddress(address: string): string {
  if (Platform.OS !== "web") return address;
  standIn ??= URL.createObjectURL(new Blob([standInPage], { type: "text/html" }));
  return `${standIn}#${address}`;
}
