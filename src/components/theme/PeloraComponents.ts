import { accessibility as screenReader } from "../../platform/accessibility";
import { widgetLanguage } from "../../platform/locale/widgetLanguage";
import { merge } from "../../platform/merge";
import { BehaviorSubject } from "../../platform/streams";
import { type ColorScheme, defaultComponentsColors } from "./colorScheme";
import { type ComponentStyles, createStyles } from "./createStyles";
import { loadComponentFonts } from "./loadComponentFonts";
import type { Overrides } from "./sheet";

type ColorOverrides<Colors> = { [Key in keyof Colors]?: ColorOverrides<Colors[Key]> };

export interface AccessibilityState {
  isScreenReaderEnabled?: boolean;
}

export interface ComponentsConfig {
  accessibility?: AccessibilityState;
  /** By full path: `primary` alone recolours no widget. */
  colorOverrides?: ColorOverrides<ColorScheme>;
  styleOverrides?: Overrides<ComponentStyles>;
}

/** The colours, styles and accessibility state that every widget renders with. */
export class PeloraComponents {
  static instance?: PeloraComponents;
  private static unconfigured?: PeloraComponents;

  /** Only the first call counts. */
  static initialize(config: ComponentsConfig): void {
    PeloraComponents.instance ??= new PeloraComponents(config);
  }

  /** What widgets read: the instance, or the default look while there is none. */
  static get current(): PeloraComponents {
    return PeloraComponents.instance ?? (PeloraComponents.unconfigured ??= new PeloraComponents({}));
  }

  /** The language of both libraries' own words, as "es", "ES" or "es-US". What isn't Spanish is English. */
  static setLanguage(code: string): void {
    widgetLanguage.next(code.toLowerCase().startsWith("es") ? "es" : "en");
  }

  readonly accessibility = new BehaviorSubject<AccessibilityState>({});
  readonly colorScheme = new BehaviorSubject(defaultComponentsColors);
  readonly dynamicConfig: BehaviorSubject<ComponentsConfig>;
  readonly styles = new BehaviorSubject(createStyles(defaultComponentsColors));
  /** Wait for it before the first screen: a phone keeps a text in the typeface that it had when first drawn. */
  readonly fontsLoaded = loadComponentFonts().catch((failure) => console.warn("unable to load the typefaces", failure));

  private constructor(config: ComponentsConfig) {
    this.dynamicConfig = new BehaviorSubject(config);
    this.dynamicConfig.subscribe((next) => this.configDidChange(next));
    this.followScreenReader();
  }

  updateAccessibility({ accessibility }: ComponentsConfig): void {
    this.accessibility.next({ ...this.accessibility.value, ...accessibility });
  }

  configDidChange(config: ComponentsConfig): void {
    this.updateAccessibility(config);
    this.updateStyles(config);
  }

  updateStyles({ colorOverrides, styleOverrides }: ComponentsConfig): void {
    const colorScheme = merge<ColorScheme>(defaultComponentsColors, colorOverrides);
    this.colorScheme.next(colorScheme);
    this.styles.next(createStyles(colorScheme, styleOverrides));
  }

  /** Overrides add up over calls. */
  updateConfig(config: ComponentsConfig): void {
    this.dynamicConfig.next(merge(this.dynamicConfig.value, config));
  }

  /** Links inside a paragraph are out of a screen reader's reach unless `BodyCopy` knows that one is on. */
  private followScreenReader() {
    const update = (isScreenReaderEnabled: boolean) =>
      this.updateAccessibility({ accessibility: { isScreenReaderEnabled } });
    screenReader.onScreenReaderChange(update);
    screenReader.isScreenReaderEnabled().then(
      (isEnabled) => isEnabled && update(true),
      () => {},
    );
  }
}
