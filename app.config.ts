import type { ExpoConfig } from "expo/config";
import { AndroidConfig, type ConfigPlugin, withAndroidManifest, withAndroidStyles } from "expo/config-plugins";

const { APP_SCHEME = "zelbrona", ANDROID_PACKAGE = "com.zelbrona.app", ANDROID_MAPS_KEY } = process.env;
const { EXPO_PUBLIC_CERTIFICATES = "", IOS_BUNDLE_ID = "com.zelbrona.app" } = process.env;

// Without any pin a build has no gateway yet. With a single one every request of an iPhone would fail.
const pins = EXPO_PUBLIC_CERTIFICATES.split(",").flatMap((pair: string) => /=(.+)/.exec(pair)?.[1].trim() ?? []);
if (new Set(pins).size === 1) {
  throw new Error("EXPO_PUBLIC_CERTIFICATES has only one pin. Each host needs two: see docs/settings.md.");
}

/** The typefaces of the app by name, with file and weight. What isn't here is loaded while the app starts. */
const typefaces: [name: string, file: string, weight: number][] = [
  ["AppIcons", "AppIcons", 400],
  ["Arial-BoldMT", "Arimo-Bold", 700],
  ["ArialMT", "Arimo-Regular", 400],
  ["Calibri-Bold", "Lato-Bold", 700],
  ["Lato-Bold", "Lato-Bold", 700],
  ["Lato-Light", "Lato-Light", 300],
  ["Lato-Regular", "Lato-Regular", 400],
];
const fonts = typefaces.map(([fontFamily, file, weight]) => ({
  fontFamily,
  fontDefinitions: [{ path: `./assets/fonts/${file}.ttf`, weight }],
}));

const manifest: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    const { addMetaDataItemToMainApplication, getMainActivityOrThrow, getMainApplicationOrThrow } =
      AndroidConfig.Manifest;
    const application = getMainApplicationOrThrow(project.modResults);
    // Both languages of the app run from left to right, whatever the phone's own does.
    application.$["android:supportsRtl"] = "false";
    // The card scanner reads with a model of the Play services. Named here, it comes with the app, not at the first scan.
    addMetaDataItemToMainApplication(application, "com.google.mlkit.vision.DEPENDENCIES", "ocr");
    // Any other change of the phone's settings draws the app anew, which ends the member's session. React Native takes
    // these in its stride, too. Not so the display size ("density"): texts that stand there would keep their old size.
    getMainActivityOrThrow(project.modResults).$["android:configChanges"] += "|fontScale|fontWeightAdjustment";
    // The permission alone would make the store hide the app from devices without a camera.
    project.modResults.manifest["uses-feature"] = ["camera", "camera.autofocus"].map((feature) => ({
      $: { "android:name": `android.hardware.${feature}`, "android:required": "false" },
    }));
    return project;
  });

/** Pages are light on every phone, so the system's lists, dialogs and signs must not follow its dark mode. */
const lightTheme: ConfigPlugin = (config) =>
  withAndroidStyles(config, (project) => {
    const { assignStylesValue, getAppThemeGroup, getStyleParent } = AndroidConfig.Styles;
    const parent = getAppThemeGroup();
    const theme = getStyleParent(project.modResults, parent);
    if (!theme) throw new Error("The Android project has no theme");
    theme.$.parent = "Theme.AppCompat.Light.NoActionBar";
    const items = { colorAccent: "@color/colorPrimary", "android:windowLightStatusBar": "true" };
    for (const [name, value] of Object.entries(items)) {
      assignStylesValue(project.modResults, { add: true, name, parent, value });
    }
    return project;
  });

const { version } = require("./package.json");

/** The stores take an update only with a higher number: 10401 for version 1.4.1. */
const versionCode = version.split(".").reduce((code: number, part: string) => 100 * code + Number(part), 0);

/**
 * Why the app asks for a permission, as an iPhone tells the member. The App Store wants a reason for whatever a linked
 * library could ask for, also where the app never does: motion and photos.
 */
const reasons = {
  en: {
    NSCameraUsageDescription: "Scan your payment card instead of typing its number.",
    NSFaceIDUsageDescription: "Log in with Face ID instead of your password.",
    NSLocationWhenInUseUsageDescription: "Your location is used to find pharmacies near you.",
    NSMotionUsageDescription: "This app doesn't use your motion data.",
    NSPhotoLibraryUsageDescription: "This app doesn't use your photos.",
  },
  es: {
    NSCameraUsageDescription: "Escanee su tarjeta de pago en lugar de escribir el número.",
    NSFaceIDUsageDescription: "Inicie sesión con Face ID en lugar de su contraseña.",
    NSLocationWhenInUseUsageDescription: "Su ubicación se usa para buscar farmacias cerca de usted.",
    NSMotionUsageDescription: "Esta app no usa sus datos de movimiento.",
    NSPhotoLibraryUsageDescription: "Esta app no usa sus fotos.",
  },
};

const config: ExpoConfig = {
  name: "Zelbrona",
  slug: "zelbrona",
  version,
  scheme: APP_SCHEME,
  orientation: "portrait",
  icon: "./assets/icon.png",
  primaryColor: "#0071b4",
  platforms: ["android", "ios", "web"],
  android: {
    package: ANDROID_PACKAGE,
    versionCode,
    adaptiveIcon: { foregroundImage: "./assets/adaptive-icon.png", backgroundColor: "#ffffff" },
    allowBackup: false,
    // Up to Android 9 the card scan, and a web page that saves a file, need WRITE_EXTERNAL_STORAGE.
    blockedPermissions: ["READ_EXTERNAL_STORAGE", "SYSTEM_ALERT_WINDOW", "VIBRATE"],
  },
  ios: { bundleIdentifier: IOS_BUNDLE_ID, buildNumber: String(versionCode), infoPlist: reasons.en },
  locales: { en: { ios: reasons.en }, es: { ios: reasons.es } },
  extra: { hasAndroidMap: Boolean(ANDROID_MAPS_KEY) },
  web: { bundler: "metro", output: "single", favicon: "./assets/favicon.png" },
  plugins: [
    // Without scenes an iPhone ends an app that was built with Xcode 27 as it starts.
    ["expo-build-properties", { android: { minSdkVersion: 26 }, ios: { enableSceneSupport: true } }],
    ["expo-localization", { supportedLocales: ["en", "es"] }],
    ["expo-splash-screen", { backgroundColor: "#ffffff", image: "./assets/splash.png", imageWidth: 200 }],
    ["react-native-maps", { androidGoogleMapsApiKey: ANDROID_MAPS_KEY }],
    ["expo-font", { android: { fonts } }],
    ["expo-image-picker", { microphonePermission: false }],
    "expo-secure-store",
    "expo-local-authentication",
    "expo-web-browser",
    ["expo-video", { supportsBackgroundPlayback: false, supportsPictureInPicture: false }],
    ["expo-location", { locationAlwaysAndWhenInUsePermission: false, locationAlwaysPermission: false }],
    "@react-native-community/datetimepicker",
  ],
};

export default manifest(lightTheme(config));
