export { RadioButtonGroup, type RadioButtonGroupStyleSchema } from "./RadioButtonGroup";
