import type { ReactNode } from "react";
import { OverlayHandle } from "./OverlayHandle";

export interface DrawerRules {
  /** Whether dragging the sheet down may close it. */
  canClose?: () => boolean;
  onCloseFailure?: () => void;
  onCloseSuccess?: () => void;
}

export interface DrawerOptions extends DrawerRules {
  /** What the sheet is about, for screen readers. */
  accessibilityLabel?: string;
  closeIconAccessibilityLabel?: string;
  content: ReactNode;
  /** Whether the sheet scrolls its content clear of the keyboard; true unless given. */
  contentInputWrapper?: boolean;
  /** Gives the sheet a close icon. */
  onPressCloseIcon?: () => void;
}

class DrawerHandle extends OverlayHandle<[options: DrawerOptions]> {
  private rules?: (rules: Partial<DrawerOptions>) => void;

  /** The mounted sheet takes its rules here while it is open. */
  followRules(rules: (rules: Partial<DrawerOptions>) => void) {
    this.rules = rules;
  }

  /** Hides the sheet without its movement, which never ends in a browser tab that nobody looks at. */
  remove() {
    this.rules?.({ content: undefined });
    this.hide();
  }

  setCanClose(canClose: () => boolean) {
    this.rules?.({ canClose });
  }

  setOnCloseFailure(onCloseFailure: () => void) {
    this.rules?.({ onCloseFailure });
  }

  setOnCloseSuccess(onCloseSuccess: () => void) {
    this.rules?.({ onCloseSuccess });
  }
}

/** The one app-wide sheet at the bottom of the screen. Its `hide` closes it without asking `canClose`. */
export const DrawerHandler = new DrawerHandle();
