import { type INode, parse, SyntaxKind } from "html5parser";
import { entities } from "./entities";
import type { HtmlNode } from "./types";

export type * from "./types";

const REFERENCE = /&(?:#(\d+)|#x([\da-f]+)|(\w+));/gi;
/** Comments, declarations and a word processor's instructions, also without an end. */
const UNSEEN_MARKUP = /<!--.*?(-->|$)|<[!?][^>]*(>|$)/gs;
/** The characters 128 to 159 of Windows. HTML means them by these numbers, which Unicode gives to control codes. */
const WINDOWS_CHARACTERS = "€ ‚ƒ„…†‡ˆ‰Š‹Œ Ž  ‘’“”•–—˜™š›œ žŸ";

/** Resolves character references; one that is unknown stays as written. */
const decodeEntities = (text: string): string =>
  text.replace(REFERENCE, (written, decimal?: string, hex?: string, name = "") => {
    const code = decimal ? Number(decimal) : hex ? Number.parseInt(hex, 16) : undefined;
    if (code === undefined) return entities.get(name) ?? written;
    if (code >= 128 && code < 160) return WINDOWS_CHARACTERS[code - 128];
    return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : written;
  });

const isShown = (node: INode) => node.type === SyntaxKind.Text || !/^(script|style|title)$/.test(node.name);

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

/** The top-level nodes of an HTML fragment, without comments, scripts, style sheets and the document's title. Never throws. */
export function parseHtml(html: string): HtmlNode[] {
  const shown = html.replace(UNSEEN_MARKUP, "");
  try {
    return convert(parse(shown));
  } catch {
    // Nested too deeply, or cut off where the parser doesn't expect it.
    return [decodeEntities(shown.replace(/<[^>]*>?/g, " "))];
  }
}
