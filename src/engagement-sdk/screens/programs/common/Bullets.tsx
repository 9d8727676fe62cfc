/*
 * Shows each text as a bullet; a missing list shows nothing and empty texts are skipped.
 */
import { BulletItem } from "../../../../components";
import type { Style } from "../../../../components/theme/sheet";
import { Each } from "./Each";

export const Bullets = ({ style = {}, texts }: { style?: Style; texts: string[] | undefined }) => (
  <Each of={texts}>{(text) => <BulletItem styleOverrides={{ rootContainer: style }}>{text}</BulletItem>}</Each>
);
