/*
 * Answers the calls that the app's bundle makes to native code, all from memory and within the
 * test's own process. Phone calls createModules once in its constructor, then puts `reactNative`
 * and `expoGlobal` into the context where the bundle runs. Saved values live in the two maps of
 * the storage handed in, so a second phone given the same maps starts with what the first one
 * saved. What a member would notice, and errors, go out through `note` as short texts.
 */
import { randomFillSync } from "node:crypto";

/** What outlives an end of the app. */
export interface PhoneStorage {
  plain: Map<string, string>;
  secure: Map<string, string>;
}

type Callback = (...values: unknown[]) => void;

/**
 * In pixels: 1080 / 3 by 2340 / 3 gives a WINDOW of 360 by 780, the unit that layout events and
 * measurements use. densityDpi goes with the scale: 3 × 160 = 480.
 */
const SIZE = { width: 1080, height: 2340, scale: 3, fontScale: 1, densityDpi: 480 };
export const WINDOW = { width: SIZE.width / SIZE.scale, height: SIZE.height / SIZE.scale };
const INSETS = { top: 24, right: 0, bottom: 24, left: 0 };

/** A module whose every function may be called and does nothing. */
const silent = (functions: object = {}): object =>
  new Proxy(functions as Record<string | symbol, unknown>, {
    has: () => true,
    // `then` has to stay undefined: otherwise a promise resolved with such a module would take it
    // for a thenable, call the empty function and never settle. A known member that is null or
    // undefined also gives way to the empty function.
    get: (known: Record<string | symbol, unknown>, name) => (name === "then" ? undefined : (known[name] ?? (() => {}))),
  });

/**
 * The phone's side of React Native and of the linked libraries, by the names under which they are asked for: as much as
 * the app uses. `note` hears what a member would notice.
 */
export function createModules({ plain, secure }: PhoneStorage, note: (event: string) => void) {
  // The service is part of the key, so one key under two services holds two values, such as
  // `a/pin` and `b/pin`.
  const entry = (key: string, { keychainService }: { keychainService: string }) => `${keychainService}/${key}`;
  const reactNative: Record<string, object> = {
    AccessibilityInfo: {
      announceForAccessibility() {},
      isTouchExplorationEnabled: (answer: Callback) => answer(false),
    },
    AppState: silent({ getConstants: () => ({ initialAppState: "active" }) }),
    Appearance: silent({ getColorScheme: () => "light" }),
    BlobModule: silent({ getConstants: () => ({}) }),
    DeviceEventManager: { invokeDefaultBackPressHandler: () => note("left the app") },
    DeviceInfo: {
      getConstants: () => ({
        Dimensions: { windowPhysicalPixels: SIZE, screenPhysicalPixels: SIZE },
        isEdgeToEdge: true,
      }),
    },
    DialogManagerAndroid: {
      getConstants: () => ({}),
      showAlert: ({ message }: { message: string }) => note(`alert: ${message}`),
    },
    ExceptionsManager: silent({ reportException: ({ message }: { message: string }) => note(`error: ${message}`) }),
    I18nManager: { getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true }) },
    ImageLoader: { getSize: () => Promise.reject(new Error("Android refuses data: addresses")) },
    IntentAndroid: { getInitialURL: async () => null, openURL: async (url: string) => note(`opened ${url}`) },
    NativeAnimatedModule: silent({
      // Ends an animation after 10 ms, whatever length its config asks for. Work that waits for
      // the end depends on this callback.
      startAnimatingNode: (_id: number, _node: number, _config: object, end: Callback) =>
        setTimeout(() => end({ finished: true }), 10),
    }),
    NativeDOMCxx: {
      linkRootNode: () => ({}),
      // Both measurements put a view's top at 100 and its height at 50, whatever the view. The
      // touches that Phone sends agree with this: pageY 105 is 5 below the top, as locationY says.
      measure: (_view: object, answer: Callback) => answer(0, 0, WINDOW.width, 50, 0, 100),
      measureInWindow: (_view: object, answer: Callback) => answer(0, 100, WINDOW.width, 50),
      setNativeProps() {},
    },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (work: Callback) =>
        setTimeout(() => work({ didTimeout: false, timeRemaining: () => 10 }), 5),
    },
    NativeMicrotasksCxx: { queueMicrotask },
    NativeReactNativeFeatureFlagsCxx: silent(), // every switch stands as it does by default
    Networking: silent({ clearCookies: (done: Callback) => done(true) }),
    PlatformConstants: {
      getConstants: () => ({ Version: 34, reactNativeVersion: { major: 0, minor: 86, patch: 3 }, uiMode: "normal" }),
    },
    RNCAsyncStorage: {
      // The callback gets the error first, here null, and runs before the call returns. A key that
      // was never saved comes back paired with null.
      multiGet: (keys: string[], done: Callback) =>
        done(
          null,
          keys.map((key) => [key, plain.get(key) ?? null]),
        ),
      multiSet(entries: [string, string][], done: Callback) {
        for (const [key, value] of entries) plain.set(key, value);
        done(null);
      },
      multiRemove(keys: string[], done: Callback) {
        for (const key of keys) plain.delete(key);
        done(null);
      },
    },
    RNCSafeAreaContext: {
      getConstants: () => ({ initialWindowMetrics: { frame: { x: 0, y: 0, ...WINDOW }, insets: INSETS } }),
    },
    RNCWebViewModule: silent(),
    SoundManager: silent(),
    SourceCode: { getConstants: () => ({ scriptURL: "assets://index.android.bundle" }) },
    StatusBarManager: silent({ getConstants: () => ({ HEIGHT: INSETS.top }) }),
  };

  // Listeners are dropped without a call, so no event reaches the app this way; the answer only
  // lets callers remove what they added.
  class EventEmitter {
    addListener = () => ({ remove() {} });
  }
  const expo: Record<string, object> = {
    ExpoAsset: { downloadAsync: async () => "file:///cache/asset" },
    ExpoCrypto: { getRandomValues: (values: Uint8Array) => randomFillSync(values) },
    ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: async () => {} },
    ExpoLocalAuthentication: {
      hasHardwareAsync: async () => true,
      isEnrolledAsync: async () => true,
      supportedAuthenticationTypesAsync: async () => [1],
      getEnrolledLevelAsync: async () => 3,
      authenticateAsync: async ({ promptMessage }: { promptMessage: string }) => {
        note(`asked for a fingerprint: ${promptMessage}`);
        return { success: true };
      },
    },
    ExpoLocalization: {
      getLocales: () => [{ languageCode: "en", languageRegionCode: "US" }],
      getCalendars: () => [{ timeZone: "America/New_York" }],
    },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string, options: Parameters<typeof entry>[1]) =>
        secure.get(entry(key, options)) ?? null,
      // Takes the value before the key, the other way round from the map's own `set`. `void` drops
      // the map that `set` returns, so the promise resolves with undefined.
      setValueWithKeyAsync: async (value: string, key: string, options: Parameters<typeof entry>[1]) =>
        void secure.set(entry(key, options), value),
      deleteValueWithKeyAsync: async (key: string, options: Parameters<typeof entry>[1]) =>
        void secure.delete(entry(key, options)),
    },
    ExpoSplashScreen: { hide: () => note("splash hidden"), preventAutoHideAsync: async () => true },
    ExponentConstants: { getWebViewUserAgentAsync: async () => "Phone", manifest: "{}", executionEnvironment: "bare" },
    FileSystem: {
      cacheDirectory: "file:///cache/",
      FileSystemDirectory: class {
        exists = false;
        constructor(readonly uri: string) {}
        validatePath() {}
      },
    },
  };
  const expoGlobal = {
    EventEmitter,
    NativeModule: EventEmitter,
    SharedObject: EventEmitter,
    SharedRef: EventEmitter,
    getViewConfig: () => ({ directEventTypes: {}, validAttributes: { colors: true, locations: true } }),
    modules: expo,
  };
  return { reactNative, expoGlobal };
}
