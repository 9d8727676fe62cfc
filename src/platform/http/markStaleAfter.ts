import { mayHaveArrived } from "./mayHaveArrived";

/**
 * Waits for a write, then marks stale what it touches. Only a refusal leaves that out: a write whose answer got lost
 * may have been carried out.
 */
export async function markStaleAfter<T>(writing: Promise<T>, markStale: () => void): Promise<T> {
  let isRefused = false;
  try {
    return await writing;
  } catch (failure) {
    isRefused = !mayHaveArrived(failure);
    throw failure;
  } finally {
    if (!isRefused) markStale();
  }
}
