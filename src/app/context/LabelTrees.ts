import type { LabelTree } from "../../labels/types";
import type { Languages } from "../../types";
import { isRecord, mergeOnRead } from "../shared/merge";

type Texts = Partial<LabelTree> | undefined;

const kindOf = (value: unknown) => (isRecord(value) ? "record" : Array.isArray(value) ? "list" : typeof value);

/** Leaves out what isn't of the kind that screens find in its place, such as a null: drawing it would stop the app. */
function pickUsable(texts: unknown, own: unknown): Record<string, unknown> {
  const known = Object(own);
  const usable = Object.entries(isRecord(texts) ? texts : {}).filter(
    ([key, text]) => text !== null && (known[key] === undefined || kindOf(text) === kindOf(known[key])),
  );
  return Object.fromEntries(usable.map(([key, text]) => [key, isRecord(text) ? pickUsable(text, known[key]) : text]));
}

const layOver = (tree: LabelTree, texts: Texts) => mergeOnRead<LabelTree>(tree, pickUsable(texts, tree));

/** One tree of texts per language. A tree is put together when it is first read: few members read both languages. */
export class LabelTrees {
  private trees = new Map<Languages, LabelTree>();
  private waiting = new Map<Languages, Texts[]>();

  constructor(private readonly build: (language: Languages) => LabelTree) {}

  get(language: Languages): LabelTree {
    const built = this.trees.get(language);
    if (built) return built;
    const tree = (this.waiting.get(language) ?? []).reduce(layOver, this.build(language));
    this.trees.set(language, tree);
    this.waiting.delete(language);
    return tree;
  }

  /** Lays texts of the server over the tree of a language. */
  update(texts: Texts, language: Languages) {
    const tree = this.trees.get(language);
    if (tree) this.trees.set(language, layOver(tree, texts));
    else this.waiting.set(language, [...(this.waiting.get(language) ?? []), texts]);
  }

  /** Goes back to the built-in texts. */
  rebuild() {
    this.trees.clear();
    this.waiting.clear();
  }
}
