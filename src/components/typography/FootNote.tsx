/*
 * Draws a foot note as a `BodyCopy` with the `footNote` style laid over its own, so links inside
 * are repeated for a screen reader too.
 */
import { useStyles } from "../theme/hooks";
import type { Themed } from "../theme/Themed";
import { BodyCopy, type BodyCopyProps } from "./BodyCopy";
import type { footNoteStyles } from "./typography.style";

type Props = Omit<BodyCopyProps, "styleOverrides"> & Themed<typeof footNoteStyles>;

export function FootNote({ styleOverrides, ...props }: Props) {
  const { footNote } = useStyles(({ typography }) => typography.footNote, styleOverrides);
  return <BodyCopy {...props} styleOverrides={{ bodyCopy: footNote }} />;
}
