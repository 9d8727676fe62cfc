import { useCallback, useSyncExternalStore } from "react";
import type { BehaviorSubject } from ".";

type Setter<T> = (next: T | ((current: T) => T)) => void;

/** Like `useState` for the value of a subject. No value is missed, not even one that comes before the mount. */
export function useBehaviorSubject<T>(subject: BehaviorSubject<T>): [T, Setter<T>] {
  const subscribe = useCallback(
    (onChange: () => void) => {
      const subscription = subject.subscribe(onChange);
      return () => subscription.unsubscribe();
    },
    [subject],
  );
  const setValue = useCallback<Setter<T>>(
    (next) => subject.next(typeof next === "function" ? (next as (current: T) => T)(subject.value) : next),
    [subject],
  );
  return [useSyncExternalStore(subscribe, () => subject.value), setValue];
}
