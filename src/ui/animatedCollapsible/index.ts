export { AnimatedCollapsible } from "./AnimatedCollapsible";
export { AnimatedCollapsibleView, defaultProps, type ViewProps } from "./AnimatedCollapsibleView";
