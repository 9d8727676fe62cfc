/*
 * Shows each text as its own paragraph, skipping empty ones; a missing list shows nothing.
 */
import { BodyCopy } from "../../../../components";
import type { Style } from "../../../../components/theme/sheet";
import { Each } from "./Each";

export const Paragraphs = ({ style, texts }: { style?: Style; texts: string[] | undefined }) => (
  <Each of={texts}>{(text) => <BodyCopy style={style}>{text}</BodyCopy>}</Each>
);
