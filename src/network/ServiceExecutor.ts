import type { ErrorRecord } from "../types";

/** A failure as the member is told of it: the record of the error catalogue for its code. */
export interface DisplayRecord extends ErrorRecord {
  errorCode: string;
}

/** What one caller wants to happen when its request fails. Every function gets the code of the record shown. */
export interface ErrorConfig {
  /** False keeps the error modal closed for this code; the caller then tells the member itself. */
  showModal?(code: string): boolean;
  primaryButtonAction?(code: string): void;
  secondaryButtonAction?(code: string): void;
  tertiaryButtonAction?(code: string): void;
  /** The modal was closed by a press outside it. */
  onPressBackground?(code: string): void;
  /** The modal stays open: hide it when the footer leaves the screen. */
  onPressFooter?(code: string): void;
  footerText?(code: string): string;
  onPressLinkAction?(argument?: unknown): void;
}

/** What one caller gives along with its request. */
export interface CallOptions<P = unknown> {
  payload?: P;
  /** Keeps the busy overlay up until the request has settled; true unless given. */
  showLoadingIndicator?: boolean;
  errorConfig?: ErrorConfig;
  headers?: Record<string, string>;
}
