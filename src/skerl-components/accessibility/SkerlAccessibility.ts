/** What the ref of a view offers on a phone: the tree of its elements and texts. */
interface ViewNode {
  childNodes?: Iterable<ViewNode>;
  nodeType?: number;
  textContent?: string | null;
}

const TEXT_NODE = 3;

const collectTexts = (node: ViewNode): string[] =>
  node.nodeType === TEXT_NODE ? [node.textContent ?? ""] : [...(node.childNodes ?? [])].flatMap(collectTexts);

export const SkerlAccessibility = {
  /** The label that iOS gives a view without one of its own: the texts inside it. Empty while there are none. */
  getAccessibilityLabel: (view: object) => collectTexts(view).join(" ").trim(),
};
