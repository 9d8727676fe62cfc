import type { Context } from "react";
// @ts-expect-error: the package brings no types
import TextAncestorContext from "react-native-web/dist/exports/Text/TextAncestorContext";

/** Whether an element is drawn inside a text, as part of its lines. */
export const InsideText: Context<boolean> = TextAncestorContext;
