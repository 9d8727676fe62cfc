import type { AlertType } from "../../../ui/alerts/InlineAlert";

export interface ScreenAlert {
  alertType?: AlertType;
  /** Stays above the page while that scrolls. */
  isSticky?: boolean;
  message: string;
  title?: string;
}

/** Answers whether the member may go on. A failure keeps them on the step, too. */
export type NextHook = () => boolean | Promise<boolean>;

/**
 * What every step gets from `MedicaidReviewOrder`.
 *
 * A step is mounted anew at each visit and keeps its results in the cart. Its callbacks do nothing once the member has
 * moved on; keeping a late response out of the cart is up to the step. It stands in the page's scroll view at full
 * width, so it brings its own side margins (`StepSection`).
 */
export interface StepProps {
  /** The number of the medical-profile step, while the member has yet to complete it. */
  medicalProfileStep?: number;
  /** Every visit starts with the button disabled. Calling this again with the same value renders nothing. */
  onDisabledContinue: (isDisabled: boolean) => void;
  /** Each press of the button runs the hook and waits for it. */
  setOnPressNext: (hook: NextHook) => void;
  /** The page has one alert: a new one replaces it, null removes it, and so does a move to another step. */
  setScreenLevelAlert: (alert: ScreenAlert | null) => void;
}
