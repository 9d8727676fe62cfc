import type { LabelTree, VariantLabel } from "../../labels/types";
import type { Languages } from "../../types";
import { isRecord, mergeOnRead } from "../shared/merge";
import { putLast } from "../shared/putLast";

type Texts = Partial<LabelTree> | undefined;

const kindOf = (value: unknown) => (isRecord(value) ? "record" : Array.isArray(value) ? "list" : typeof value);

/** A `content` beside other texts is the body of a card or dialog. */
const isVariant = (label: unknown) =>
  isRecord(label) &&
  ("planSpecificContent" in label || "stateSpecificContent" in label || Object.keys(label).join() === "content");

/** The same text for every plan and state, in the form that screens expect in place of a variant. */
const forEverybody = (content: string): VariantLabel => ({
  content,
  planSpecificContent: undefined,
  stateSpecificContent: undefined,
});

/** Nothing for what isn't of the kind that screens find in its place, such as a null: rendering it would stop the app. */
function toUsable(text: unknown, own: unknown): unknown {
  if (typeof text === "string" && isVariant(own)) return forEverybody(text);
  if (text === null || (own !== undefined && kindOf(text) !== kindOf(own))) return undefined;
  return isRecord(text) ? pickUsable(text, own) : text;
}

function pickUsable(texts: unknown, own: unknown): Record<string, unknown> {
  const entries = Object.entries(isRecord(texts) ? texts : {});
  const usable = entries.map(([key, text]) => [key, toUsable(text, Object(own)[key])]);
  return Object.fromEntries(usable.filter(([, text]) => text !== undefined));
}

const layOver = (tree: LabelTree, texts: Texts) => mergeOnRead<LabelTree>(tree, pickUsable(texts, tree));

/** One tree of texts per language. A tree is put together when it is first read: few members read both languages. */
export class LabelTrees {
  private trees = new Map<Languages, LabelTree>();
  private serverTexts = new Map<Languages, Texts[]>();

  constructor(private readonly build: (language: Languages) => LabelTree) {}

  get(language: Languages): LabelTree {
    const tree =
      this.trees.get(language) ?? (this.serverTexts.get(language) ?? []).reduce(layOver, this.build(language));
    this.trees.set(language, tree);
    return tree;
  }

  /** Lays texts of the server over the tree of a language. */
  update(texts: Texts, language: Languages) {
    const earlier = this.serverTexts.get(language) ?? [];
    const all = putLast(earlier, texts);
    this.serverTexts.set(language, all);
    const tree = this.trees.get(language);
    if (all.length <= earlier.length) this.trees.delete(language);
    else if (tree) this.trees.set(language, layOver(tree, texts));
  }

  /** Reads the built-in texts anew, and lays the server's over them again. */
  refresh() {
    this.trees.clear();
  }

  /** Goes back to the built-in texts. */
  rebuild() {
    this.trees.clear();
    this.serverTexts.clear();
  }
}
