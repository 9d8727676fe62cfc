import { Dimensions, Platform } from "react-native";
import { getFromStorage, saveToStorage } from "../../../app/shared/storage";
import { dayjs } from "../../../platform/dates";
import { getDeviceZone } from "../../../platform/dates/zones";
import { uuid } from "../../../platform/random";
import type { DeviceFingerprint } from "../../../types";

const DEVICE_ID = "deviceId";

let fingerprint: Promise<DeviceFingerprint> | undefined;

/** For a gateway that recognises a device by its description. The Medicaid one uses the remembered-device value. */
export const DeviceFingerprintProvider = {
  /** The same record for the life of the process. */
  getDeviceFingerprint: (): Promise<DeviceFingerprint> => (fingerprint ??= getDeviceId().then(describeDevice)),
};

/** A random id of this installation: no platform gives an app one of the hardware. */
async function getDeviceId(): Promise<string> {
  const stored = await getFromStorage(DEVICE_ID).catch(() => undefined);
  if (typeof stored === "string") return stored;
  const id = uuid();
  await saveToStorage(DEVICE_ID, id).catch(() => {}); // the next start then counts as another device
  return id;
}

/** What React Native tells of the hardware; the rest stays empty. */
function getHardware() {
  if (Platform.OS === "android") {
    const { Manufacturer, Model, Release, uiMode } = Platform.constants;
    return { model: Model, type: uiMode, vendor: Manufacturer, version: Release };
  }
  const type = Platform.OS === "ios" ? Platform.constants.interfaceIdiom : "";
  return { model: "", type, vendor: Platform.OS === "ios" ? "Apple" : "", version: String(Platform.Version) };
}

function describeDevice(deviceId: string): DeviceFingerprint {
  const { version, ...uaDevice } = getHardware();
  return {
    adBlock: false,
    addBehavior: false,
    availableScreenResolution: "",
    canvas: "",
    colorDepth: 0,
    cookieSupport: false,
    cpuClass: "",
    doNotTrack: "",
    fonts: "",
    indexedDb: false,
    language: "",
    localStorage: false,
    openDatabase: false,
    pixelRatio: Dimensions.get("window").scale,
    platform: Platform.OS,
    plugins: "",
    screenResolution: "",
    sessionStorage: false,
    timezone: getDeviceZone(),
    timezoneOffset: dayjs().utcOffset(),
    uaBrowser: { major: "", name: "", version: "" },
    uaCPU: { architecture: "" },
    uaDevice,
    uaEngine: { name: deviceId, version: "" },
    uaOS: { name: Platform.OS, version },
    uaPlatform: "",
    uaString: deviceId,
    uaTouchSupport: { maxTouchPoints: 10, touchEvent: false, touchStart: false },
    userTamperBrowser: false,
    userTamperLanguage: false,
    userTamperOS: true,
    userTamperScreenResolution: false,
    webGl: "",
  };
}
