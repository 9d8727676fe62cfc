export { RadioButtonGroup } from "./RadioButtonGroup";
export {
  defaultProps,
  defaultStyle,
  type RadioButtonGroupStyleSchema,
  RadioButtonGroupView,
  type ViewProps,
} from "./RadioButtonGroupView";
