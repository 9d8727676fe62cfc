import { Children, type ReactNode } from "react";
import type { Logger } from "../../../app/shared/Logger";
import { type HtmlNode, parseHtml } from "../../../platform/html";
import { TextLink } from "../../../ui/links/TextLink";

const BLOCK = /^(p|div|ul|ol|li|h\d)$/;
const ADDRESS = /^(https?|mailto|tel):/i;

const textOf = (nodes: HtmlNode[]): string =>
  nodes.map((node) => (typeof node === "string" ? node : textOf(node.children))).join("");

const isTextOrLink = (node: HtmlNode) => typeof node === "string" || (node.tag === "a" && "href" in node.attributes);

/** The text of an HTML fragment with its links. What other elements wrap is shown as plain text, with a warning. */
export function convertHtmlEncodedBodyToJsx(
  html: string,
  openLink: (address: string) => void = () => {},
  logger?: Pick<Logger, "warn">,
): ReactNode[] {
  const draw = (node: HtmlNode): ReactNode[] => {
    if (typeof node === "string") return [node.replace(/\s+/g, " ")];
    const { attributes, children, tag } = node;
    if (tag === "br") return ["\n"];
    if (tag === "a" && ADDRESS.test(attributes.href)) {
      return [
        <TextLink isUnderlined key={attributes.href} onPress={() => openLink(attributes.href)}>
          {textOf(children)}
        </TextLink>,
      ];
    }
    return BLOCK.test(tag) ? [...children.flatMap(draw), "\n"] : children.flatMap(draw);
  };
  const nodes = parseHtml(html);
  for (const node of nodes) if (!isTextOrLink(node)) logger?.warn("Unrecognized tag.");
  const pieces = nodes.flatMap(draw);
  while (typeof pieces.at(-1) === "string" && !(pieces.at(-1) as string).trim()) pieces.pop();
  return Children.toArray(pieces);
}
