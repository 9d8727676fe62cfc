/** What a control hands out through its `ref`. */
export type Focusable = object | null | undefined;

export interface AccessibilityService {
  /** A browser does not tell: there the answer is false. */
  isScreenReaderEnabled(): Promise<boolean>;
  /** Returns the function that ends it. */
  onScreenReaderChange(listener: (enabled: boolean) => void): () => void;
  /** Speaks a text without moving the focus, after those announced before. */
  announce(text: string): void;
  /** Leaves nothing of what was announced to whoever uses the device next. */
  forgetAnnouncements(): void;
  /** Moves the screen reader to an element. */
  focus(element: Focusable): void;
  /**
   * Notes what has the focus; the returned function gives it back. If that has gone, the focus goes to what took its
   * place, on phones to the page's heading.
   */
  rememberFocus(): () => void;
  /** For the frame of a page. Phones tell what was pressed there, but not what has the screen reader's focus. */
  followPresses(getHeading: () => Focusable): {
    /** Call it when the page is in front again. After a press on its tab nothing else leads the screen reader into it. */
    comeBack(isTabPressed: boolean): void;
    /** For the view around the page. */
    handlers: object;
  };
}
