import type { ExpoConfig } from "expo/config";

const { APP_SCHEME = "zelbrona", ANDROID_PACKAGE = "com.zelbrona.app", ANDROID_MAPS_KEY } = process.env;

const config: ExpoConfig = {
  name: "Zelbrona",
  slug: "zelbrona",
  version: require("./package.json").version,
  scheme: APP_SCHEME,
  orientation: "portrait",
  platforms: ["android", "web"],
  android: { package: ANDROID_PACKAGE },
  web: { bundler: "metro", output: "single" },
  plugins: [
    ["expo-build-properties", { android: { minSdkVersion: 26 } }],
    ["expo-localization", { supportedLocales: { android: ["en", "es"] } }],
    ["expo-splash-screen", { backgroundColor: "#ffffff" }],
    ["react-native-maps", { androidGoogleMapsApiKey: ANDROID_MAPS_KEY }],
    "expo-font",
    "expo-secure-store",
    "expo-local-authentication",
    "expo-location",
    "@react-native-community/datetimepicker",
  ],
};

export default config;
