import type { Overrides } from "../../components/theme/sheet";
import { merge } from "../../platform/merge";
import { defaultSdkColors, type SdkColors } from "./defaultSdkColors";
import { defaultStyles, type SdkStyles } from "./defaultStyles";

type SomeColors<Colors> = { [Key in keyof Colors]?: Colors[Key] extends string ? string : SomeColors<Colors[Key]> };

export type SdkColorOverrides = SomeColors<SdkColors>;
export type SdkStyleOverrides = Overrides<SdkStyles>;

export const createColorScheme = (overrides?: SdkColorOverrides) => merge<SdkColors>(defaultSdkColors, overrides);

/** A new style tree in the given colours. An override replaces single properties and leaves the others. */
export const createStyles = (colors: SdkColors, overrides?: SdkStyleOverrides) =>
  merge<SdkStyles>(defaultStyles(colors), overrides);
