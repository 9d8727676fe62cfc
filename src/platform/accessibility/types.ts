/** What a control hands out through its `ref`. */
export type Focusable = object | null | undefined;

export interface AccessibilityService {
  /** A browser does not tell: there the answer is false. */
  isScreenReaderEnabled(): Promise<boolean>;
  /** Returns the function that ends it. */
  onScreenReaderChange(listener: (enabled: boolean) => void): () => void;
  /** Speaks a text without moving the focus. */
  announce(text: string): void;
  /** Leaves nothing of what was announced to whoever uses the device next. */
  forgetAnnouncements(): void;
  /** Moves the screen reader to an element. */
  focus(element: Focusable): void;
  /** Notes what has the keyboard's focus; the returned function gives it back. Screen readers of phones do so alone. */
  rememberFocus(): () => void;
}
