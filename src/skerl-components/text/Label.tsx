import type { ReactNode } from "react";
import { Text, type TextProps } from "./Text";

/** For a prop that takes a text or a ready element: draws the first as `Text`, the second as it comes. */
export function Label({ children, ...props }: TextProps): ReactNode {
  if (typeof children !== "string") return children;
  return children ? <Text {...props}>{children}</Text> : null;
}
