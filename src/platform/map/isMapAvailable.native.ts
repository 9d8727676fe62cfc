import Constants from "expo-constants";
import { Platform } from "react-native";

/** Without the key that a build can give it, Android's map ends the app as soon as it is drawn. */
export const isMapAvailable = () => Platform.OS !== "android" || Boolean(Constants.expoConfig?.extra?.hasAndroidMap);
