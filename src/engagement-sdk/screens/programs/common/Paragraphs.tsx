import { BodyCopy } from "../../../../components";
import { Each } from "./Each";

export const Paragraphs = ({ texts }: { texts: string[] | undefined }) => (
  <Each of={texts}>{(text) => <BodyCopy>{text}</BodyCopy>}</Each>
);
