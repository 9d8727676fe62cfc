export { ComponentsContext, useSetStyles } from "./ComponentsContext";
export { type ComponentsColors, defaultComponentsColors } from "./defaultComponentsColors";
export { makeStyles, type Styles } from "./makeStyles";
export { gradients, nonSkerlColors, skerlColors as colors } from "./palette";
export { SCALE_FACTOR, spacing } from "./scale";
export { FontFamily, typography } from "./typography";
export { type Themed, useStyles, useVariants } from "./useStyles";
