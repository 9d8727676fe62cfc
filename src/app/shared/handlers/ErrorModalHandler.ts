import type { ErrorConfig } from "../../../network/ServiceExecutor";
import type { ErrorRecord } from "../../../types";
import { OverlayHandle } from "./OverlayHandle";

export const ErrorModalHandler = new OverlayHandle<[error: ErrorRecord, config: ErrorConfig]>();
