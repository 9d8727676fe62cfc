export { colorNames } from "./colorNames";
export { createColorScheme, createStyles, type SdkColorOverrides, type SdkStyleOverrides } from "./createStyles";
export { defaultSdkColors, type SdkColors } from "./defaultSdkColors";
export { defaultStyles, type SdkStyles } from "./defaultStyles";
