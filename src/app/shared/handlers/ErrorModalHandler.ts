/*
 * Lets code outside the components show a failed request's record and config in the mounted error
 * overlay, or keep the latest until one registers.
 */
import type { DisplayRecord, ErrorConfig } from "../../../network/ServiceExecutor";
import { OverlayHandle } from "./OverlayHandle";

export const ErrorModalHandler = new OverlayHandle<[error: DisplayRecord, config: ErrorConfig]>();
