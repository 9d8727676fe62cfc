import { Children, type ReactNode } from "react";
import type { Logger } from "../../../app/shared/Logger";
import { type HtmlNode, parseHtml } from "../../../platform/html";
import { TextLink } from "../../../ui/links/TextLink";

const BLOCK = /^(p|div|ul|ol|li|h\d|table|tr)$/;
const CELL = /^t[dh]$/;
const ADDRESS = /^(https?|mailto|tel):/i;

const collapse = (text: string) => text.replace(/[ \t\r\n\f]+/g, " ");

const textOf = (nodes: HtmlNode[]): string =>
  nodes.map((node) => (typeof node === "string" ? collapse(node) : textOf(node.children))).join("");

const isTextOrLink = (node: HtmlNode) => typeof node === "string" || (node.tag === "a" && "href" in node.attributes);

/** The text of an HTML fragment with its links. What other elements wrap is shown as plain text, with a warning. */
export function convertHtmlEncodedBodyToJsx(
  html: string,
  openLink: (address: string) => void = () => {},
  logger?: Pick<Logger, "warn">,
): ReactNode[] {
  const pieces: ReactNode[] = [];
  const isAtLineStart = () => !pieces.length || pieces.at(-1) === "\n";
  const endLine = () => {
    if (!isAtLineStart()) pieces.push("\n");
  };
  const draw = (node: HtmlNode) => {
    if (typeof node === "string") {
      const text = collapse(node);
      if (text !== " " || !isAtLineStart()) pieces.push(text);
      return;
    }
    const { attributes, children, tag } = node;
    if (tag === "br") pieces.push("\n");
    else if (tag === "a" && ADDRESS.test(attributes.href)) {
      pieces.push(
        <TextLink isUnderlined key={pieces.length} onPress={() => openLink(attributes.href)}>
          {textOf(children)}
        </TextLink>,
      );
    } else {
      if (BLOCK.test(tag)) endLine();
      if (CELL.test(tag) && !isAtLineStart()) pieces.push(" | ");
      children.forEach(draw);
      if (BLOCK.test(tag)) endLine();
    }
  };
  const nodes = parseHtml(html);
  for (const node of nodes) if (!isTextOrLink(node)) logger?.warn("Unrecognized tag.");
  nodes.forEach(draw);
  while (typeof pieces.at(-1) === "string" && !(pieces.at(-1) as string).trim()) pieces.pop();
  return Children.toArray(pieces);
}
