import type { LabelTree } from "../../labels/types";
import type { Languages } from "../../types";
import { isRecord, mergeOnRead } from "../shared/merge";

type Texts = Partial<LabelTree> | undefined;

/** Screens read texts below these keys: a null in their place would stop the app. */
function withoutNulls<T>(texts: T): T {
  if (!isRecord(texts)) return texts;
  const held = Object.entries(texts).filter(([, text]) => text !== null);
  return Object.fromEntries(held.map(([key, text]) => [key, withoutNulls(text)])) as T;
}

/** One tree of texts per language. A tree is put together when it is first read: few members read both languages. */
export class LabelTrees {
  private trees = new Map<Languages, LabelTree>();
  private waiting = new Map<Languages, Texts[]>();

  constructor(private readonly build: (language: Languages) => LabelTree) {}

  get(language: Languages): LabelTree {
    const built = this.trees.get(language);
    if (built) return built;
    const tree = mergeOnRead<LabelTree>(this.build(language), ...(this.waiting.get(language) ?? []));
    this.trees.set(language, tree);
    this.waiting.delete(language);
    return tree;
  }

  /** Lays texts of the server over the tree of a language. */
  update(serverTexts: Texts, language: Languages) {
    const texts = withoutNulls(serverTexts);
    const tree = this.trees.get(language);
    if (tree) this.trees.set(language, mergeOnRead<LabelTree>(tree, texts));
    else this.waiting.set(language, [...(this.waiting.get(language) ?? []), texts]);
  }

  /** Goes back to the built-in texts. */
  rebuild() {
    this.trees.clear();
    this.waiting.clear();
  }
}
