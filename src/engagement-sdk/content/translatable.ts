import { mapObjectValues } from "../utils/records";
import { Language } from "./Language";

export type Translatable<Tree> = Record<Language, Tree>;

export const makeTranslatable = <Tree>(english: Tree, spanish: Tree): Translatable<Tree> => ({
  [Language.EN]: english,
  [Language.ES]: spanish,
});

/** Turns a record of pairs into a pair of records, which can be combined again. */
export function combineTranslatables<Tree extends object>(pairs: { [Key in keyof Tree]: Translatable<Tree[Key]> }) {
  const treeOf = (language: Language) => mapObjectValues(pairs, (_, pair) => pair[language]) as Tree;
  return makeTranslatable(treeOf(Language.EN), treeOf(Language.ES));
}
