import { OverlayHandle } from "./OverlayHandle";

/** The busy overlay. Requests count themselves: hide it only for a `show` of your own. */
export const LoadingIndicatorHandler = new OverlayHandle();
