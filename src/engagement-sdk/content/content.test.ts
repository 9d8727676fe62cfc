/*
 * Checks the text trees, the host's overrides and the template filling through the content
 * module's public exports. The first group flattens each language into a map from key path to text
 * and compares the two maps pair by pair, so a new text is covered without a new test. The second
 * group feeds createContent with good and malformed overrides. The last table runs sprintf on
 * templates with their arguments and expected results.
 */
import { mapDeepStringObject } from "../utils/records";
import { createContent, defaultContent, Language, sprintf } from ".";

/**
 * Flattens a language's tree into entries such as "badges.badges.title" and "Badges".
 * mapDeepStringObject serves only as a walker here: its callback fills the map, and the tree it
 * returns is dropped.
 */
function textsOf(language: Language) {
  const texts = new Map<string, string>();
  mapDeepStringObject(defaultContent[language], (path, text) => {
    texts.set(path.join("."), text);
    // The callback has to give back a text for the new tree, so the unchanged one is returned.
    return text;
  });
  return texts;
}

describe("the two languages", () => {
  // Built once outside the tests, since every English path is looked up in it.
  const spanish = textsOf(Language.ES);
  // The English paths lead. A path that Spanish lacks gets an empty text, which then differs in
  // form from any English text that is not empty, so a forgotten translation shows up in the first
  // test.
  const pairs = [...textsOf(Language.EN)].map(([path, en]) => ({ en, es: spanish.get(path) ?? "", path }));
  // Looks at the last key of a path only. It accepts endings such as imageKeyForSRBadges through
  // \w*, but bulletText1 does not count as bullet because the pattern must reach the end of the
  // path.
  const isCode = (path: string) => /\.(imageKey\w*|path|payload|carePlanType|bullet)$/.test(path);

  test("hold the same markers, line breaks and blanks for joining", () => {
    // Reduces a text to its sorted markers, because a translation may put them in another order:
    // "{from} - {to} on {date}" becomes "{date},{from},{to}". A blank at the start or end is kept
    // as a marker, since such a text is joined to another one. An empty text gives an empty
    // string, while a text without markers has no match and gives "undefined", so the two never
    // pass for equal.
    const form = (text: string) => String(text.match(/%(\d\$)?[sd]|\{\w+\}|\n|^ | $|^$/g)?.sort());
    // Comparing the filtered pairs with an empty list makes a failure print the path and both
    // texts of each mismatch.
    expect(pairs.filter(({ en, es }) => form(en) !== form(es))).toEqual([]);
  });

  test("share their codes and no wording but names and units", () => {
    // Codes are read by programs and not by people, so a translated one would no longer match what
    // it refers to.
    expect(pairs.filter(({ en, es, path }) => isCode(path) && en !== es)).toEqual([]);
    // The check on en skips empty texts, which would otherwise count as untranslated wording.
    const shared = pairs.filter(({ en, es, path }) => !isCode(path) && en && en === es).map(({ en }) => en);
    // Sets drop repeats, so a text used at several paths is listed once. A text that is rightly
    // the same in both languages must be added here, and one that is no longer shared must be
    // removed, or the test fails.
    expect(new Set(shared)).toEqual(
      new Set([
        "%1$s %2$s - %3$s %4$s, %5$s",
        "Apple Health",
        "Error",
        "Google Fit",
        "NA",
        "No",
        "Video",
        "g",
        "kCal",
        "video",
      ]),
    );
  });
});

// Covers both sides of the override rule: strings at known key paths win, and everything else
// leaves the default text in place.
describe("createContent", () => {
  test("lays the host's texts over a copy of the language's tree", () => {
    // An empty string is a string too, so it replaces the default instead of falling back to it. A
    // check for truthiness in createContent would break this.
    const content = createContent(Language.ES, { actionPlans: { select: { step: "", title: "Escoja" } } });
    expect(content.actionPlans.select).toEqual({ ...defaultContent.ES.actionPlans.select, step: "", title: "Escoja" });
    expect(content.rewards).toEqual(defaultContent.ES.rewards);
    // Equal content is not enough: the branch must be a different object even where nothing was
    // overridden, so that a change to one content tree cannot reach the shared defaults.
    expect(content.rewards.myRewards).not.toBe(defaultContent.ES.rewards.myRewards);
    // Guards against overrides being written into the default tree, which would leak one host's
    // wording into later calls.
    expect(defaultContent.ES.actionPlans.select.title).toBe("Elija su plan");
  });

  // Each row has a label for the test name and a malformed overrides value. The cases break the
  // lookup at different depths: no overrides at all, a branch that is null or a string, a leaf
  // that is no string, and a branch the default tree does not have.
  test.each<[string, unknown]>([
    ["nothing", undefined],
    ["null on the way", { dashboard: null }],
    ["a text in place of a branch", { dashboard: "Dashboard" }],
    ["other values in place of texts", { interestContent: { button: 5, getStarted: ["a"], title: { a: "b" } } }],
    ["unknown keys", { coaching: { title: "Coaching" } }],
  ])("ignores %s", (_, overrides) => {
    // Compares the whole tree, so an unknown key such as coaching must not be added either. It
    // cannot appear, because the walk follows the keys of the default tree.
    expect(createContent(Language.EN, overrides)).toEqual(defaultContent.EN);
  });
});

// Each row is a template, its arguments and, last, the expected text. Positional markers may be
// reordered and repeated. %d turns "4.7" into 4, keeps 0 and leaves nothing for "next"; %s leaves
// nothing for undefined. An argument holding "$&" or "%s" must come out as it is, so it must be
// neither read as a replacement pattern nor filled again. A percent sign that starts no marker
// stays, and %% gives a single one.
test.each<[...Parameters<typeof sprintf>, string]>([
  ["%s of %s", "one", 2, "one of 2"],
  ["%2$s, %1$s and %2$s", "a", "b", "b, a and b"],
  ["%1$d/%2$d Steps", 0, "4.7", "0/4 Steps"],
  ["By %s", undefined, "By "],
  ["Step %d", "next", "Step "],
  ["Save %s on %s", "$& %s", "$1", "Save $& %s on $1"],
  ["% Daily Value, 5%%", "% Daily Value, 5%"],
])("sprintf fills %j", (template, ...rest) => {
  // The number of arguments varies by row, so the expected text is taken from the end and the rest
  // is passed on.
  expect(sprintf(template, ...rest.slice(0, -1))).toBe(rest.at(-1));
});
