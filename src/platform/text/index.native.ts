import type { Context } from "react";
import { unstable_TextAncestorContext } from "react-native";

/** Whether an element is drawn inside a text, as part of its lines. */
export const InsideText: Context<boolean> = unstable_TextAncestorContext;
