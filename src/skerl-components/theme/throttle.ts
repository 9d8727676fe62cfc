/** Runs `action` at once; calls within the next `period` milliseconds become one more run at its end. */
export function throttle(action: () => void, period: number): () => void {
  let isResting = false;
  let isOwed = false;
  return function run() {
    isOwed = isResting;
    if (isResting) return;
    isResting = true;
    action();
    setTimeout(() => {
      isResting = false;
      if (isOwed) run();
    }, period);
  };
}
