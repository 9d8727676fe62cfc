export interface HtmlElement {
  /** Lower case, such as "a". */
  tag: string;
  attributes: Record<string, string>;
  children: HtmlNode[];
}

/** A piece of text, its entities resolved, or an element. */
export type HtmlNode = string | HtmlElement;
