import type { ExpoConfig } from "expo/config";

const { APP_SCHEME = "zelbrona", ANDROID_PACKAGE = "com.zelbrona.app", ANDROID_MAPS_KEY } = process.env;

const config: ExpoConfig = {
  name: "Zelbrona",
  slug: "zelbrona",
  version: require("./package.json").version,
  scheme: APP_SCHEME,
  orientation: "portrait",
  icon: "./assets/icon.png",
  platforms: ["android", "web"],
  android: {
    package: ANDROID_PACKAGE,
    adaptiveIcon: { foregroundImage: "./assets/adaptive-icon.png", backgroundColor: "#ffffff" },
  },
  web: { bundler: "metro", output: "single", favicon: "./assets/favicon.png" },
  plugins: [
    ["expo-build-properties", { android: { minSdkVersion: 26 } }],
    ["expo-localization", { supportedLocales: { android: ["en", "es"] } }],
    ["expo-splash-screen", { backgroundColor: "#ffffff", image: "./assets/splash.png", imageWidth: 200 }],
    ["react-native-maps", { androidGoogleMapsApiKey: ANDROID_MAPS_KEY }],
    "expo-font",
    "expo-secure-store",
    "expo-local-authentication",
    "expo-location",
    "@react-native-community/datetimepicker",
  ],
};

export default config;
