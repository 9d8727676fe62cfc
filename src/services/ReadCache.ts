/**
 * Keeps the answers of a read until they are stale. Where the answer depends on an argument, give a key that names
 * the argument, so that each has an answer of its own.
 */
export class ReadCache<T> {
  private readonly answers = new Map<string, T>();
  private isKeeping = true;
  private staleMarks = 0;
  /** What the last read brought, also when it is stale by now. */
  latest?: T;

  /** Gives the kept answer, or asks for it. A read that was under way when its data went stale is not kept. */
  async read(ask: () => Promise<T>, key = ""): Promise<T> {
    if (this.answers.has(key)) return this.answers.get(key) as T;
    const marksBefore = this.staleMarks;
    const answer = await ask();
    this.latest = answer;
    if (this.isKeeping && marksBefore === this.staleMarks) this.answers.set(key, answer);
    return answer;
  }

  /** From now on each read asks, for data that may change at any time. */
  stopKeeping() {
    this.isKeeping = false;
    this.markStale();
  }

  /** Without keys, every answer. */
  markStale(keys: Iterable<string> = this.answers.keys()) {
    this.staleMarks += 1;
    for (const key of keys) this.answers.delete(key);
  }
}
