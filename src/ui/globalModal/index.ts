export { GlobalModalHandler, PresetOptions } from "../../app/shared/handlers/GlobalModalHandler";
export { ChangesNotSavedModal } from "./ChangesNotSavedModal";
export { GlobalModal } from "./GlobalModal";
export { defaultStyle, type GlobalModalStyleSchema, GlobalModalView, type ViewProps } from "./GlobalModalView";
