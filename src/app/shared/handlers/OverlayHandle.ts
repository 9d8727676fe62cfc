export interface Overlay<A extends unknown[]> {
  show(...options: A): void;
  hide(): void;
}

/** Reaches the one mounted overlay of a kind from code that knows no components. */
export class OverlayHandle<A extends unknown[] = []> implements Overlay<A> {
  private overlay?: Overlay<A>;
  /** What an app that is still starting shows as soon as it has the overlay. */
  private early?: A;

  /** The overlay created last is the one that shows. */
  register(overlay: Overlay<A>) {
    this.overlay = overlay;
    if (this.early) overlay.show(...this.early);
    this.early = undefined;
  }

  show(...options: A) {
    if (this.overlay) this.overlay.show(...options);
    else this.early = options;
  }

  hide() {
    this.early = undefined;
    this.overlay?.hide();
  }
}
