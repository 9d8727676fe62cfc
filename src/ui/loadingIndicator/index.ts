export { LoadingIndicatorHandler } from "../../app/shared/handlers/LoadingIndicatorHandler";
export { LoadingIndicator } from "./LoadingIndicator";
