import { type INode, parse, SyntaxKind } from "html5parser";
import { entities } from "./entities";
import type { HtmlNode } from "./types";

export type * from "./types";

const REFERENCE = /&(?:#(\d+)|#x([\da-f]+)|(\w+));/gi;

/** Resolves character references; one that is unknown stays as written. */
export const decodeEntities = (text: string): string =>
  text.replace(REFERENCE, (written, decimal?: string, hex?: string, name = "") => {
    const code = decimal ? Number(decimal) : hex ? Number.parseInt(hex, 16) : undefined;
    if (code === undefined) return Object.hasOwn(entities, name) ? entities[name] : written;
    return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : written;
  });

// Comments and declarations come as tags that begin with "!".
const isShown = (node: INode) => node.type === SyntaxKind.Text || !/^(!|\?|script$|style$)/.test(node.name);

const convert = (nodes: INode[]): HtmlNode[] =>
  nodes.filter(isShown).map((node) =>
    node.type === SyntaxKind.Text
      ? decodeEntities(node.value)
      : {
          tag: node.name,
          attributes: Object.fromEntries(
            node.attributes.map(({ name, value }) => [name.value.toLowerCase(), decodeEntities(value?.value ?? "")]),
          ),
          children: convert(node.body ?? []),
        },
  );

/** The top-level nodes of an HTML fragment, without comments, scripts and style sheets. Never throws. */
export const parseHtml = (html: string): HtmlNode[] => convert(parse(html));
