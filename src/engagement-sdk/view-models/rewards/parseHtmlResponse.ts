import { type HtmlNode, parseHtml } from "../../../platform/html";

const BREAK = "\n\n";

/** Appends each piece of text in the node to `text`, as a paragraph of its own. */
export const stringifyHtml = (node: HtmlNode, text = ""): string =>
  typeof node === "string"
    ? text + BREAK + node
    : node.children.reduce<string>((all, child) => stringifyHtml(child, all), text);

/** The plain text of a server's HTML. */
export const parseHtmlResponse = (html: string): string =>
  parseHtml(html)
    .map((node) => stringifyHtml(node))
    .join(BREAK)
    .trim();
