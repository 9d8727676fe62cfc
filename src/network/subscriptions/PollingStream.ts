import { BehaviorSubject } from "../../platform/streams";

/** The results of a repeated request: null before the first one, then each listener starts with the latest. */
export class PollingStream<T = unknown> extends BehaviorSubject<T | null> {
  constructor(private readonly onClose: () => void) {
    super(null);
  }

  /** Ends the repetition; a result that is still under way is dropped. */
  close() {
    this.onClose();
    this.complete();
  }
}
