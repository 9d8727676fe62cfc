import type { RefObject } from "react";
import { accessibility, type Focusable } from "../../platform/accessibility";
import { IOS } from "../theme/platform";
import { SkerlAccessibility } from "./SkerlAccessibility";

const PAUSE = 100;
const TRIES = 10;

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Runs the work once the current render is on the screen, if a screen reader is on. It never fails. */
async function withScreenReader(work: () => Promise<void>) {
  try {
    if (!(await accessibility.isScreenReaderEnabled())) return;
    await wait(0);
    await work();
  } catch (failure) {
    console.warn(failure);
  }
}

function focus(view: RefObject<Focusable>) {
  try {
    if (view.current) accessibility.focus(view.current);
  } catch (failure) {
    console.warn(failure);
  }
}

const operations = {
  /** Moves the screen reader to a view. */
  setAccessibilityFocus(view: RefObject<Focusable>): void {
    void withScreenReader(async () => {
      if (!view.current) return console.warn("setAccessibilityFocus failed to set focus, ref.current is null");
      focus(view);
      // A view that has just appeared may not accept the focus yet.
      await wait(PAUSE);
      focus(view);
    });
  },

  /** Has a view read out on iOS, which has no live regions. */
  announceForAccessibility(view: RefObject<Focusable>): void {
    if (!IOS) return;
    void withScreenReader(async () => {
      for (let tries = 0; tries < TRIES; tries++) {
        const label = view.current && SkerlAccessibility.getAccessibilityLabel(view.current);
        if (label) return accessibility.announce(label);
        await wait(PAUSE);
      }
    });
  },
};

/** Both operations read the ref when they run, and stay the same functions. */
export const useAccessibility = () => operations;
