import { createContext, type RefCallback } from "react";
import type { Focusable } from ".";

/**
 * Headings offer themselves here, by their `ref`, to the frame of their screen. It moves the screen reader to the first
 * one when the screen opens.
 */
export const ScreenHeading = createContext<RefCallback<Focusable> | undefined>(undefined);
