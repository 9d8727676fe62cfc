import equal from "fast-deep-equal";
import { type ImageStyle, PixelRatio, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { getColumnWidth } from "../../platform/column";
import type { ColorSchema } from "../../ui/theme/ColorSchema";
import { merge } from "../shared/merge";
import { BaseComponent } from "./BaseComponent";

/** Style slots of a component by name. */
export type StyleRecord = Record<string, ViewStyle | TextStyle | ImageStyle>;

export interface StyleInput {
  colorSchema: ColorSchema;
  hairlineWidth: number;
  /** The member reads such large text that what stands side by side must go one under the other. */
  isTextLarge: boolean;
  /** The width of the app's column, fixed when the app starts. */
  windowWidth: number;
}

export type StyleFunction<T> = (input: StyleInput) => T;

/** Any part of a component's style slots. A slot or property set to null goes back to the platform's default. */
export type PartialStyle<T> = { [K in keyof T]?: { [Q in keyof T[K]]?: T[K][Q] | null } | null };

export interface StyledProps<T = StyleRecord> {
  /** Selects one more entry of the theme's overrides: the parent's name, a point and the component's name. */
  className?: string;
  style?: PartialStyle<T> & { [slot: string]: object | null | undefined };
}

const windowWidth = getColumnWidth();
const { hairlineWidth } = StyleSheet;

/** For a layout that takes more than a style to change. */
export const hasLargeText = () => PixelRatio.getFontScale() > 1.4;

/** What the components of a class start from, by style function and then by names and text size. */
const themedStyles = new WeakMap<object, Map<string, { overrides: object; style: StyleRecord }>>();

/** A component whose look is its default style, then the theme's overrides, then its `style` property. */
export abstract class StyledComponent<P = object, T = StyleRecord, S = object> extends BaseComponent<
  P & StyledProps<T>,
  S
> {
  name = "";
  defaultStyle?: StyleFunction<T>;
  definedStyle?: T;
  prevPropsStyle?: StyledProps<T>["style"];
  private isTextLarge?: boolean;

  get style(): T {
    const { className = "", style } = this.props;
    const isTextLarge = hasLargeText();
    if (!this.definedStyle || isTextLarge !== this.isTextLarge || !equal(style, this.prevPropsStyle)) {
      this.isTextLarge = isTextLarge;
      const themed = this.getThemedStyle(className);
      this.definedStyle = (style ? { ...themed, ...changeSlots(themed, style) } : themed) as T;
    }
    this.prevPropsStyle = style; // the same object needs no second look
    return this.definedStyle;
  }

  /** The default style under the theme's overrides. It is made once for all components that have it. */
  private getThemedStyle(className: string): StyleRecord {
    const { colorSchema, styleOverrides: overrides } = this.appContext;
    const { defaultStyle = noStyle, isTextLarge = false, name } = this;
    const known = themedStyles.get(defaultStyle) ?? new Map();
    themedStyles.set(defaultStyle, known);
    const names = `${name} ${className} ${isTextLarge}`;
    let themed = known.get(names);
    if (themed?.overrides !== overrides) {
      const ownStyle = defaultStyle({ colorSchema, hairlineWidth, isTextLarge, windowWidth });
      const style = StyleSheet.create(merge<StyleRecord>(ownStyle, overrides[name], overrides[className]));
      themed = { overrides, style };
      known.set(names, themed);
    }
    return themed.style;
  }
}

const noStyle = () => ({});

/** The slots of `style` as they look over those of `themed`. */
function changeSlots(themed: StyleRecord, style: object) {
  const before = Object.fromEntries(Object.keys(style).map((slot) => [slot, themed[slot]]));
  return StyleSheet.create(merge<StyleRecord>(before, style));
}
