import { execFileSync } from "node:child_process";
import { existsSync, readdirSync, readFileSync, rmSync } from "node:fs";
import { join } from "node:path";
import vm from "node:vm";
import { createModules, type PhoneStorage, WINDOW } from "./phoneModules";

const root = join(__dirname, "..", "..");
const folder = join(root, "dist", "sample-android");

const findBundle = () =>
  existsSync(folder) && readdirSync(folder, { recursive: true }).find((file) => String(file).endsWith(".js"));

let app: vm.Script;

/** Builds the app as phones run it, with sample data and readable code. E2E_REUSE=1 takes the build of the last run. */
beforeAll(() => {
  if (process.env.E2E_REUSE !== "1" || !findBundle()) {
    rmSync(folder, { force: true, recursive: true });
    const options = ["--platform", "android", "--no-bytecode", "--no-minify", "--output-dir", folder];
    const settings = { EXPO_PUBLIC_ADMIN_PANEL: "1", EXPO_PUBLIC_SAMPLE_DATA: "1", NODE_ENV: "production" as const };
    execFileSync(process.execPath, [join(root, "node_modules/expo/bin/cli"), "export", ...options], {
      env: { ...process.env, ...settings, CI: "1", EXPO_NO_TELEMETRY: "1", EXPO_OFFLINE: "1" },
      stdio: "pipe",
    });
  }
  app = new vm.Script(readFileSync(join(folder, String(findBundle())), "utf8"), { filename: "app.js" });
}, 600_000);

/** A module of the app that the phone calls. */
type Callable = Record<string, (...values: unknown[]) => void>;

/** A view as React Native hands it to the phone. It never changes: a redraw hands in copies. */
export interface PhoneView {
  tag: number;
  name: string;
  props: {
    accessibilityState?: { disabled?: boolean };
    edges?: Record<string, string>;
    text?: string;
    [name: string]: unknown;
  };
  children: PhoneView[];
  /** What its events are sent to. */
  handle: object;
}

/** A view that can be seen, with those around it. */
interface Shown {
  view: PhoneView;
  around: PhoneView[];
}

const phones: Phone[] = [];
afterEach(() => {
  const events = phones.splice(0).flatMap((phone) => phone.events);
  expect(events.filter((event) => event.startsWith("error: "))).toEqual([]);
});

/**
 * A stand-in for an Android phone. It runs the app's own bundle for phones, React Native included, in a bare JavaScript
 * context and draws nothing: it keeps the views and sends touches and texts to them. Sizes are made up.
 */
export class Phone {
  /** What a member would notice beside the views, and errors, which fail the test. */
  readonly events: string[] = [];
  /** What the screen reader was taken to last. */
  private focused = "";
  private roots: PhoneView[] = [];
  private corrections: unknown[][] = [];
  private laidOut = new Set<number>();
  private callables = new Map<string, () => Callable>();
  private sendEvent!: (handle: object, type: string, event: object) => void;
  private scope: vm.Context;

  constructor(storage: PhoneStorage = { plain: new Map(), secure: new Map() }) {
    phones.push(this);
    const { expoGlobal, reactNative } = createModules(storage, (event) => this.events.push(event));
    Object.assign(reactNative.NativeDOMCxx, {
      getParentNode: ({ tag }: PhoneView) => this.findParent(tag)?.handle,
      isConnected: ({ tag }: PhoneView) => this.findParent(tag) !== undefined,
    });
    this.scope = vm.createContext({
      // the engine's own
      atob,
      btoa,
      TextEncoder,
      RN$Bridgeless: true,
      // The picker asks for the settings of its native views, which a phone answers through this layer.
      RN$LegacyInterop_UIManager_getConstants: () => ({ RNCAndroidDialogPicker: {}, RNCAndroidDropdownPicker: {} }),
      RN$registerCallableModule: (name: string, get: () => Callable) => this.callables.set(name, get),
      expo: expoGlobal,
      nativeFabricUIManager: this.createRenderer(),
      nativeLoggingHook: (text: string, level: number) => level > 2 && this.events.push(`error: ${text}`),
      nativeModuleProxy: reactNative,
      nativePerformanceNow: () => performance.now(),
      ...timers,
    });
    app.runInContext(this.scope);
    this.callables.get("AppRegistry")?.().runApplication("main", { initialProps: {}, rootTag: 1 });
  }

  /** What builds with sample data offer. */
  get app(): typeof __bench {
    return this.scope.__bench;
  }

  /** The views in front, from the back to the front, with those around each. Other pages lie beneath or are hidden. */
  get views(): Shown[] {
    const found: Shown[] = [];
    const walk = (view: PhoneView, around: PhoneView[]) => {
      if (view.props.display === "none" || view.props.activityState === 0) return;
      found.push({ around, view });
      const top = view.name === "RNSScreenStack" && view.children.filter(({ name }) => name === "RNSScreen").at(-1);
      for (const child of top ? [top] : view.children) walk(child, [...around, view]);
    };
    for (const view of this.roots) walk(view, []);
    return found;
  }

  /** Waits until `findFaults` finds none, and answers with those that stay. */
  async settle(findFaults: () => string[]): Promise<string[]> {
    for (const end = Date.now() + 5000; findFaults().length && Date.now() < end; ) await pause(50);
    return findFaults();
  }

  /** Waits for the view that a screen reader calls by this name. */
  async find(name: string, kind = "", isReady: (shown: Shown) => boolean = () => true): Promise<PhoneView> {
    const isWanted = ({ view }: Shown) =>
      view.name !== "RCTRawText" &&
      view.name.includes(kind) &&
      (view.props.accessibilityLabel ?? textOf(view)) === name;
    for (const end = Date.now() + 20_000; Date.now() < end; await pause(50)) {
      const found = this.views.filter(isWanted).at(-1);
      if (found && isReady(found)) return found.view;
    }
    const names = this.views.map(({ view }) => view.props.accessibilityLabel).filter(Boolean);
    throw new Error(
      `Nothing is called "${name}", or it takes no presses. There is: ${names.join(", ")}. Events: ${this.events.join("\n")}`,
    );
  }

  /** Waits until the screen reader is taken to this text, since the last time. */
  async isTakenTo(text: string) {
    for (const end = Date.now() + 20_000; this.focused !== text; await pause(50))
      if (Date.now() > end) throw new Error(`The screen reader was last taken to "${this.focused}"`);
    this.focused = "";
  }

  /** Waits until the view takes presses: it is enabled, and no dialog or busy sign covers it. */
  async press(name: string) {
    const view = await this.find(name, "", ({ around, view }) => {
      const holders = [...around, view];
      const [modal] = this.views.filter(({ view }) => view.name === "RCTModalHostView").slice(-1);
      const isCovered = modal && !holders.includes(modal.view);
      return !isCovered && !holders.some(({ props }) => props.accessibilityState?.disabled);
    });
    const touch = {
      identifier: 0,
      locationX: 5,
      locationY: 5,
      pageX: 5,
      pageY: 105,
      target: view.tag,
      timestamp: Date.now(),
    };
    this.send(view, "topTouchStart", { ...touch, changedTouches: [touch], touches: [touch] });
    await pause(150); // a shorter one doesn't count within something that scrolls
    this.send(view, "topTouchEnd", { ...touch, changedTouches: [touch], touches: [] });
    if (view.name === "AndroidSwitch") this.send(view, "topChange", { value: !view.props.on });
  }

  async type(name: string, text: string, caret = text.length) {
    const field = await this.find(name, "TextInput");
    this.send(field, "topFocus");
    this.send(field, "topChange", { eventCount: 1, selection: { end: caret, start: caret }, text });
  }

  /** Waits until the app writes a typed text otherwise, and answers with its text and the place of the caret. */
  async nextCorrection() {
    for (const end = Date.now() + 20_000; Date.now() < end; await pause(50)) {
      const correction = this.corrections.shift();
      if (correction) return correction;
    }
    throw new Error("No text was corrected");
  }

  pressBack() {
    this.callables.get("RCTDeviceEventEmitter")?.().emit("hardwareBackPress");
  }

  private send(view: PhoneView, type: string, event: object = {}) {
    this.sendEvent(view.handle, type, { target: view.tag, ...event });
  }

  private findParent(tag: number, views = this.roots): PhoneView | undefined {
    for (const view of views) {
      const parent = view.children.some((child) => child.tag === tag) ? view : this.findParent(tag, view.children);
      if (parent) return parent;
    }
    return undefined;
  }

  private createRenderer() {
    const copy = (view: PhoneView, changes: Partial<PhoneView>): PhoneView => ({ ...view, ...changes });
    const change = (view: PhoneView, props: object) => ({ ...view.props, ...props });
    return {
      appendChild: (parent: PhoneView, child: PhoneView) => parent.children.push(child),
      appendChildToSet: (set: PhoneView[], child: PhoneView) => set.push(child),
      cloneNode: (view: PhoneView) => copy(view, {}),
      cloneNodeWithNewChildren: (view: PhoneView) => copy(view, { children: [] }),
      cloneNodeWithNewChildrenAndProps: (view: PhoneView, props: object) =>
        copy(view, { children: [], props: change(view, props) }),
      cloneNodeWithNewProps: (view: PhoneView, props: object) => copy(view, { props: change(view, props) }),
      completeRoot: (_rootTag: number, views: PhoneView[]) => {
        this.roots = views;
        setTimeout(this.layOut, 0);
      },
      createChildSet: () => [],
      createNode: (tag: number, name: string, _rootTag: number, props: object | null, handle: object): PhoneView => ({
        children: [],
        handle,
        name,
        props: { ...props },
        tag,
      }),
      dispatchCommand: (view: PhoneView, command: string, values: unknown[]) => {
        if (command === "setTextAndSelection") this.corrections.push(values.slice(1, 3));
        const event = { blur: "topBlur", focus: "topFocus" }[command];
        if (event) setTimeout(() => this.send(view, event), 0);
      },
      // Closing the keyboard asks for the field that had the focus last, which may be gone.
      findShadowNodeByTag_DEPRECATED: (tag: number) =>
        this.findParent(tag)?.children.find((view) => view.tag === tag) ?? null,
      registerEventHandler: (handler: typeof this.sendEvent) => {
        this.sendEvent = handler;
      },
      sendAccessibilityEvent: (view: PhoneView) => {
        this.focused = textOf(view);
      },
      setIsJSResponder: () => {},
      unstable_ContinuousEventPriority: 8,
      unstable_DefaultEventPriority: 32,
      unstable_DiscreteEventPriority: 2,
      unstable_IdleEventPriority: 268435456,
      unstable_getCurrentEventPriority: () => 32,
    };
  }

  /** New views are told their size, and screens that they have come in sight. */
  private layOut = () => {
    for (const { view } of this.views) {
      if (this.laidOut.has(view.tag)) continue;
      this.laidOut.add(view.tag);
      if (view.props.onLayout) this.send(view, "topLayout", { layout: { x: 0, y: 0, ...WINDOW } });
      if (view.name === "RNSScreen") this.send(view, "topAppear");
    }
  };
}

/** They don't keep the test run from ending. */
const unreferenced =
  (start: typeof setTimeout) =>
  (work: (...values: unknown[]) => void, delay?: number, ...values: unknown[]) =>
    Number(start(work, delay, ...values).unref());
const startTimer = unreferenced(setTimeout);
const timers = {
  cancelAnimationFrame: clearTimeout,
  clearInterval,
  clearTimeout,
  requestAnimationFrame: (work: (time: number) => void) => startTimer(() => work(performance.now()), 16),
  setInterval: unreferenced(setInterval as typeof setTimeout),
  setTimeout: startTimer,
};

const textOf = (view: PhoneView): string => view.props.text ?? view.children.map(textOf).join("");

const pause = (milliseconds: number) => new Promise((done) => setTimeout(done, milliseconds));
