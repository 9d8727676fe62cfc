export { ErrorModalHandler as ErrorHandler } from "../../app/shared/handlers/ErrorModalHandler";
export { ErrorModal, type Props } from "./ErrorModal";
export {
  defaultProps,
  defaultStyle,
  type ErrorModalStyleSchema,
  ErrorModalView,
  type ViewProps,
} from "./ErrorModalView";
