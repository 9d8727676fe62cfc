import { ContentType, FontWeight, Spacing, type StaticContentElement } from "../../types";
import { asOneOf, asRecord, asText, ifList, required } from "../readers";

/** The elements of a document, a bare list or one in `data`. Those of a type that the app doesn't know are left out. */
export const readDocument = (answer: unknown): StaticContentElement[] =>
  required(ifList(asRecord(answer).data ?? answer, readElement));

function readElement(value: unknown): StaticContentElement | undefined {
  const dto = asRecord(value);
  const type = asOneOf(ContentType, dto.type);
  if (!type) return void console.warn(`there's no static content component defined for type: ${asText(dto.type)}`);
  return {
    action: asText(dto.action),
    children: ifList(dto.children, (child) => asText(child) ?? readElement(child)),
    content: readContent(dto.content),
    spacing: ifList(dto.spacing, (wish) => asOneOf(Spacing, wish)) ?? asOneOf(Spacing, dto.spacing),
    type,
    weight: asOneOf(FontWeight, dto.weight),
  };
}

/** A piece that can't be read stays as an empty one, or those after it would fill the wrong placeholders. */
function readContent(content: unknown): StaticContentElement["content"] {
  if (!Array.isArray(content)) return asText(content);
  const [format, ...pieces] = content;
  const text = asText(format);
  if (text === undefined) return undefined;
  return [text, ...pieces.map((piece) => readElement(piece) ?? { type: ContentType.PARAGRAPH })];
}
