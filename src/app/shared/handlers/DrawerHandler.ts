import type { ReactNode } from "react";
import { Platform } from "react-native";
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

export interface DrawerState extends Partial<DrawerOptions> {
  /** A screen of the phone's own lies above the sheet, or is on its way out. */
  isCovered?: boolean;
}

/** What the phone needs to take its own screen away, in milliseconds. */
const UNCOVERING_TIME = 1000;

class DrawerHandle extends OverlayHandle<[options: DrawerOptions]> {
  private rules?: (rules: DrawerState) => void;
  private uncovering?: ReturnType<typeof setTimeout>;

  /** The mounted sheet takes its rules here while it is open. */
  followRules(rules: (rules: DrawerState) => void) {
    this.rules = rules;
  }

  /** Hides the sheet without its movement, which never ends in a browser tab that nobody looks at. */
  remove() {
    this.rules?.({ content: undefined });
    this.hide();
  }

  /**
   * For what opens a screen of the phone's own above the sheet, such as the camera. On an iPhone a sheet that closes
   * meanwhile, as by a logout, would take only that screen away, and stay in the way of every touch. So it waits, empty.
   */
  async waitUnder<Result>(shown: Promise<Result>) {
    if (Platform.OS !== "ios") return shown;
    clearTimeout(this.uncovering);
    this.rules?.({ isCovered: true });
    try {
      return await shown;
    } finally {
      this.uncovering = setTimeout(() => this.rules?.({ isCovered: false }), UNCOVERING_TIME);
    }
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
