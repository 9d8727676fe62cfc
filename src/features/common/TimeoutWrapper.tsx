import { type ReactNode, useEffect, useRef } from "react";

interface Props {
  children?: ReactNode;
  milliseconds?: number;
  /** The owner hides the content here. */
  onTimeout: () => void;
  show: boolean;
}

/** Renders its children while `show` is true, and reports once per showing when the time is up. */
export function TimeoutWrapper({ children, milliseconds = 15000, onTimeout, show }: Props) {
  const latest = useRef(onTimeout);
  latest.current = onTimeout;

  useEffect(() => {
    if (!show) return;
    const timer = setTimeout(() => latest.current(), milliseconds);
    return () => clearTimeout(timer);
  }, [milliseconds, show]);

  return show ? children : null;
}
