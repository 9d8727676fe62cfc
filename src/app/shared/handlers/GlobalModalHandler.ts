import type { ReactNode } from "react";
import { OverlayHandle } from "./OverlayHandle";

export enum PresetOptions {
  /** The question whether to go on without saving, with texts of its own. */
  CHANGES_NOT_SAVED = "CHANGES_NOT_SAVED",
  GLOBAL_ERROR = "GLOBAL_ERROR",
}

export interface ModalPreset {
  options?: PresetOptions;
  config?: { isEditScreen?: boolean };
}

/** A button's function replaces closing the dialog: it calls `hide` itself. */
export interface GlobalModalOptions {
  bodyText?: ReactNode;
  /** A press beside the dialog. An empty function keeps the dialog open. */
  onPressBackdrop?: () => void;
  onPressPrimaryButton?: () => void;
  onPressSecondaryButton?: () => void;
  preset?: ModalPreset;
  primaryButtonTitle?: string;
  /** A text gives the dialog a second button. */
  secondaryButtonTitle?: string;
  title?: string;
}

/** The one app-wide dialog. Showing it again replaces what it shows. */
export const GlobalModalHandler = new OverlayHandle<[options: GlobalModalOptions]>();
