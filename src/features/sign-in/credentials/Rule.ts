/** One line of a checklist. */
export interface Rule {
  /** Read by screen readers in place of a text with symbols. */
  accessibleErrorMessage?: string;
  errorMessage: string;
  isValid: (input: string, secondaryInput?: string) => boolean;
}

/** Tests by the key of their label, in the order of the checklist. */
type Tests<Key extends string> = Record<Key, Rule["isValid"]>;

/** A label has its spoken form, if any, under the same key with "Accessible" at the end. */
export const withLabels = <Key extends string>(tests: Tests<Key>, texts: Record<NoInfer<Key>, string>): Rule[] =>
  (Object.keys(tests) as Key[]).map((key) => ({
    accessibleErrorMessage: (texts as Partial<Record<string, string>>)[`${key}Accessible`],
    errorMessage: texts[key],
    isValid: tests[key],
  }));

export const passesAll = (rules: Rule[], input: string, secondaryInput?: string) =>
  rules.every(({ isValid }) => isValid(input, secondaryInput));

export const isValidMatch = (pattern: RegExp) => (text: string) => pattern.test(text);
