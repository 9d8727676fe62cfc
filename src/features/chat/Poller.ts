import { reportBug } from "../../app/shared/reportBug";

export const REFRESH_CHAT_INTERVAL = 3000;

/** Repeats a request, one at a time: a tick is skipped while the last one is unanswered. */
export class Poller {
  private readonly timer = setInterval(() => this.tick(), REFRESH_CHAT_INTERVAL);
  private isWaiting = false;
  private hasFailed = false;
  private isStopped = false;

  /** `poll` gets a function that tells whether its failure is news: only the first of a series is, and none after `stop`. */
  constructor(private readonly poll: (isFailureNews: () => boolean) => Promise<void>) {}

  stop() {
    clearInterval(this.timer);
    this.isStopped = true;
  }

  private async tick() {
    if (this.isWaiting) return;
    this.isWaiting = true;
    try {
      await this.poll(() => !this.hasFailed && !this.isStopped);
      this.hasFailed = false;
    } catch (failure) {
      reportBug(failure);
      this.hasFailed = true;
    } finally {
      this.isWaiting = false;
    }
  }
}
