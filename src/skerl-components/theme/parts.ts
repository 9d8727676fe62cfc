import type { ImageStyle, TextProps, TextStyle, ViewStyle } from "react-native";

/** Props that a slice keeps among the styles. The component takes them out. */
interface ControlProps
  extends Pick<TextProps, "accessibilityRole" | "ellipsizeMode" | "maxFontSizeMultiplier" | "numberOfLines"> {
  activeOpacity?: number;
  placeholderTextColor?: string;
}

export type Style = TextStyle & ImageStyle & ControlProps;

type Override<Value> = Value extends string | number | unknown[] | Function
  ? Value
  : "opacity" extends keyof Value
    ? (ViewStyle | TextStyle | ImageStyle) & ControlProps
    : Overrides<Value>;

/** Any part of a slice. Records are merged, lists are appended, and `undefined` takes a value away. */
export type Overrides<Slice> = "opacity" extends keyof Slice
  ? Override<Slice>
  : { [Key in keyof Slice]?: Override<NonNullable<Slice[Key]>> };

/** The styles of a component's parts, each typed so that overrides may add any property. */
export const parts = <Name extends string>(styles: Record<Name, Style>) => styles;

type Maker = (colors: never) => object;
type SliceOf<Make extends Maker> = ReturnType<Make>[keyof ReturnType<Make>];

/** What a component hands to a child component as its `styles`, typed by the maker of the child's slice. */
export const overridesFor = <Make extends Maker>(overrides?: Overrides<SliceOf<Make>>) =>
  ({ ...overrides }) as Overrides<SliceOf<Make>>;
