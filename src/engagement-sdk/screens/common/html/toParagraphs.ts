import { type HtmlElement, type HtmlNode, parseHtml } from "../../../../platform/html";

/** A piece of text, and the elements that enclose it within its paragraph, outermost first. */
export interface Run {
  text: string;
  within: HtmlElement[];
}

export interface Paragraph {
  /** The innermost heading, list item or paragraph that it stands in. */
  element?: HtmlElement;
  /** How many lists it stands in. */
  indent: number;
  /** "•" or "1.", before the first paragraph of a list item. */
  marker?: string;
  runs: Run[];
}

interface Place extends Pick<Paragraph, "element" | "indent">, Pick<Run, "within"> {
  list?: { isOrdered: boolean; next: number };
}

const UNSEEN = /^(head|img|svg|template)$/;
const TEXT_BLOCKS = /^(h[1-6]|li|p)$/;
const OTHER_BLOCKS =
  /^(address|article|aside|blockquote|caption|d[dlt]|details|div|figcaption|figure|footer|header|hr|main|nav|[ou]l|pre|section|summary|table|tr)$/;

/** Flattens HTML to what a reader would see. An element that isn't known here still gives its text. */
export function toParagraphs(html: string, isHidden: (element: HtmlElement) => boolean = () => false): Paragraph[] {
  const paragraphs: Paragraph[] = [];
  let open: Paragraph | undefined;
  let marker: string | undefined;

  function write(text: string, { element, indent, within }: Place) {
    if (!open) {
      if (!text.trim()) return;
      open = { element, indent, marker, runs: [] };
      paragraphs.push(open);
      marker = undefined;
    }
    const followsBlank = /(^|[ \n])$/.test(open.runs.at(-1)?.text ?? "");
    const kept = followsBlank ? text.replace(/^ /, "") : text;
    if (kept) open.runs.push({ text: kept, within });
  }

  function endParagraph() {
    const runs = open?.runs ?? [];
    while (runs.length && !runs[runs.length - 1].text.trim()) runs.pop();
    if (runs.length) runs[runs.length - 1].text = runs[runs.length - 1].text.trimEnd();
    open = undefined;
  }

  function readBlock(element: HtmlElement, place: Place) {
    const { attributes, children, tag } = element;
    const inner = { ...place, element: TEXT_BLOCKS.test(tag) ? element : place.element };
    if (tag === "ul" || tag === "ol") {
      inner.list = { isOrdered: tag === "ol", next: Number.parseInt(attributes.start, 10) || 1 };
      inner.indent += 1;
    }
    endParagraph();
    if (tag === "li") marker = place.list?.isOrdered ? `${place.list.next++}.` : "•";
    for (const child of children) read(child, inner);
    endParagraph();
    if (tag === "li") marker = undefined;
  }

  function read(node: HtmlNode, place: Place) {
    if (typeof node === "string") return write(node.replace(/[ \t\r\n\f]+/g, " "), place);
    if (UNSEEN.test(node.tag) || isHidden(node)) return;
    if (node.tag === "br") return write("\n", place);
    if (TEXT_BLOCKS.test(node.tag) || OTHER_BLOCKS.test(node.tag)) return readBlock(node, place);
    // A table's row is one line, and "10" next to "20" must not read "1020".
    if (open && (node.tag === "td" || node.tag === "th")) write(" | ", place);
    for (const child of node.children) read(child, { ...place, within: [...place.within, node] });
  }

  for (const node of parseHtml(html)) read(node, { indent: 0, within: [] });
  endParagraph();
  return paragraphs;
}
