import { BulletItem } from "../../../../components";
import { Each } from "./Each";

export const Bullets = ({ texts }: { texts: string[] | undefined }) => (
  <Each of={texts}>{(text) => <BulletItem>{text}</BulletItem>}</Each>
);
