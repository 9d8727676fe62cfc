import type { ImageStyle, TextStyle, ViewStyle } from "react-native";

/** A style of a sheet fits a view, a text and an image alike. */
export type Style = TextStyle & ImageStyle;

/** Any part of a sheet, or of the tree of sheets. */
export type Overrides<Sheet> = {
  [Key in keyof Sheet]?: Style extends Sheet[Key] ? ViewStyle | TextStyle | ImageStyle : Overrides<Sheet[Key]>;
};

/** Checks the styles of a sheet and types each as a `Style`, which overrides may add any property to. */
export const sheet = <Key extends string>(styles: Record<Key, Style>) => styles;
