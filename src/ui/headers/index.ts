export { FlexFill } from "./FlexFill";
export { GradientHeader } from "./GradientHeader";
export { HeaderIcon } from "./HeaderIcon";
export { MedicaidHeader } from "./MedicaidHeader";
export { MedicaidHeaderView } from "./MedicaidHeaderView";
export { MedicaidTransparentHeader } from "./MedicaidTransparentHeader";
export { StatusBar } from "./StatusBar";
