/** Hands its items over one by one, `throttleTime` ms apart. Each push makes the next delivery wait that long again. */
export class ThrottledQueue<T> {
  queue: T[] = [];
  interval?: ReturnType<typeof setInterval>;

  constructor(
    readonly throttleTime: number,
    readonly callback: (item: T) => void,
  ) {}

  push(items: T | T[]) {
    this.queue.push(...(Array.isArray(items) ? items : [items]));
    clearInterval(this.interval);
    this.interval = setInterval(() => this.deliver(), this.throttleTime);
  }

  private deliver() {
    const item = this.queue.shift();
    // Stops first: the callback may push again.
    if (!this.queue.length) clearInterval(this.interval);
    this.callback(item as T);
  }
}

/** Runs the function after the delay and settles as it does. */
export const setTimeoutPromise = (work: () => unknown, delay: number): Promise<unknown> =>
  new Promise((resolve) => setTimeout(resolve, delay)).then(work);
