export interface Overlay<A extends unknown[]> {
  show(...options: A): void;
  hide(): void;
}

/** Reaches the one mounted overlay of a kind from code that knows no components; without one nothing happens. */
export class OverlayHandle<A extends unknown[] = []> implements Overlay<A> {
  private overlay?: Overlay<A>;

  /** The overlay created last is the one that shows. */
  register(overlay: Overlay<A>) {
    this.overlay = overlay;
  }

  show(...options: A) {
    this.overlay?.show(...options);
  }

  hide() {
    this.overlay?.hide();
  }
}
