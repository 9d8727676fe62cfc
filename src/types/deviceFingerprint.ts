/** What the gateway asks of the device at sign-in; most fields describe a browser and stay empty in the app. */
export interface DeviceFingerprint {
  /**
   * No field is optional, so whoever builds the object must give each one a value, such as `false`
   * or an empty text where the app has nothing to tell.
   */
  adBlock: boolean;
  addBehavior: boolean;
  availableScreenResolution: string;
  canvas: string;
  colorDepth: number;
  cookieSupport: boolean;
  cpuClass: string;
  /**
   * A text, not a flag: even "false" would count as true in a condition.
   */
  doNotTrack: string;
  fonts: string;
  indexedDb: boolean;
  language: string;
  localStorage: boolean;
  openDatabase: boolean;
  pixelRatio: number;
  platform: string;
  plugins: string;
  screenResolution: string;
  sessionStorage: boolean;
  timezone: string;
  timezoneOffset: number;
  /**
   * The nested objects are required in full too; an empty object does not fit.
   */
  uaBrowser: BrowserInformation;
  uaCPU: { architecture: string };
  uaDevice: DeviceInformation;
  uaEngine: Engine;
  uaOS: OSInformation;
  uaPlatform: string;
  uaString: string;
  uaTouchSupport: TouchSupportInformation;
  userTamperBrowser: boolean;
  userTamperLanguage: boolean;
  userTamperOS: boolean;
  userTamperScreenResolution: boolean;
  webGl: string;
}

export interface BrowserInformation {
  /**
   * Kept apart from `version`; nothing in the type makes the two agree.
   */
  major: string;
  name: string;
  version: string;
}

export interface DeviceInformation {
  model: string;
  type: string;
  vendor: string;
}

export interface Engine {
  name: string;
  version: string;
}

export interface OSInformation {
  name: string;
  version: string;
}

export interface TouchSupportInformation {
  maxTouchPoints: number;
  touchEvent: boolean;
  touchStart: boolean;
}
