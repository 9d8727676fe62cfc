/*
 * Pins the size and cross-references of the mock payloads, so that an edit to one document that
 * breaks its match with another fails here. Three small helpers flatten a document to its values,
 * count different values and count repeats; the tests compare their results with fixed numbers.
 * Adding or removing a record therefore often means changing a number here as well.
 */
import { actionPlansContent } from "./actionPlans/actionPlansContent";
import { taskInfoById } from "./actionPlans/taskInfo";
import { videoCatalog } from "./actionPlans/videoCatalog";
import { article } from "./activities/article";
import { cancerContent } from "./cancer/cancerContent";
import { clinicalContent } from "./clinical/clinicalContent";
import { guidelinesContent } from "./guidelines/guidelinesContent";
import { videoIds } from "./healthNews/videoIds";
import { commercialProgramCatalog } from "./programs/commercialProgramCatalog";
import { displayPrograms } from "./programs/displayPrograms";
import { programCatalog } from "./programs/programCatalog";
import { commercialRewardsContent } from "./rewards/commercialRewardsContent";
import { incentives } from "./rewards/incentives";
import { rewardPrograms } from "./rewards/rewardPrograms";
import { rewardsContent } from "./rewards/rewardsContent";
import { selfReportingContent } from "./rewards/selfReportingContent";

/**
 * Null and undefined count as leaves, while an empty object or array adds none. Values come out in
 * property order, which lets two documents of the same structure be compared index by index.
 */
const leaves = (value: unknown): unknown[] =>
  typeof value === "object" && value ? Object.values(value).flatMap(leaves) : [value];
const distinct = (values: unknown[]) => new Set(values).size;
/**
 * Values become property names, so [true, false, true] gives { true: 2, false: 1 } and
 * expectations can use plain keys.
 */
const tally = (values: unknown[]) =>
  Object.fromEntries([...new Set(values)].map((value) => [value, values.filter((each) => each === value).length]));

test("the Spanish plan content translates 192 of the English one's 325 values and keeps their placeholders", () => {
  const [english, spanish] = [leaves(actionPlansContent.EN), leaves(actionPlansContent.ES)];
  // Gives null for a text without placeholders. Text inside square brackets is part of the match,
  // so it has to be the same in both languages, and in the same order.
  const placeholders = (values: unknown[]) => values.map((value) => String(value).match(/\{\w+\}|\[.+\]/g));
  expect(english).toHaveLength(325);
  // Compares by position; the other 133 values are identical in both languages.
  expect(english.filter((value, index) => value !== spanish[index])).toHaveLength(192);
  expect(placeholders(spanish)).toEqual(placeholders(english));
});

test("every task has a step in the plan content, and every video activity a title", () => {
  const steps = actionPlansContent.EN.actionPlans.flatMap((plan) => plan.steps.map(({ id }) => id));
  const videos = [...taskInfoById.values()]
    .flatMap((task) => task.activities)
    .filter((each) => each.activityType === "Video");
  // Checks one direction only: the plan may have steps without a task, but no task may lack a
  // step.
  expect(steps).toEqual(expect.arrayContaining([...taskInfoById.keys()]));
  expect(videoCatalog.map(({ topicId }) => topicId)).toEqual(
    expect.arrayContaining(videos.map((each) => each.referenceId)),
  );
});

test("the article is long enough to scroll, and its markup holds the same words as its text", () => {
  // Strips only tags without attributes, and the space before a line break. Markup with an
  // attribute would stay in the text and fail the comparison.
  const unmarked = article.textWithHtml
    .replace(/<\/?\w+>| (?=\n)/g, "")
    .replace(/&quot;/g, '"')
    .replace(/&nbsp;/g, " ");
  expect(unmarked).toBe(article.text);
  // The first figure counts pieces between single whitespace characters, so two in a row add an
  // empty piece to the 725.
  expect([article.text.split(/\s/).length, article.text.length, article.textWithHtml.length]).toEqual([
    725, 4187, 4514,
  ]);
});

test("the 144 videos have ids of their own; 78 have a title and 36 a thumbnail", () => {
  const { videos } = videoIds.MHN_VIDEO;
  // Ids of another form are filtered out first, so a malformed id lowers the count just as a
  // duplicate does.
  expect(distinct(videos.map(({ id }) => id).filter((id) => /^\d{10}001$/.test(id)))).toBe(144);
  expect(distinct(videos.map(({ topicId }) => topicId))).toBe(144);
  expect([videoCatalog.length, videoCatalog.filter(({ thumbImg }) => thumbImg).length]).toEqual([78, 36]);
});

test("the reward answers and documents agree on their codes", () => {
  // Gives the number of records in the document, then how many of the 32 reward programs find
  // their code among them. For the commercial document that is 37 records and 23 matched programs.
  const withTexts = ({ programs }: { programs: { code: string }[] }) => [
    programs.length,
    rewardPrograms.programs.filter(({ programCd }) => programs.some(({ code }) => code === programCd)).length,
  ];
  expect(rewardPrograms.programs).toHaveLength(32);
  expect(withTexts(rewardsContent.EN.howToEarnRewardsPoints)).toEqual([12, 12]);
  expect(withTexts(commercialRewardsContent.howToEarnRewardsPoints)).toEqual([37, 23]);

  const tagged = commercialRewardsContent.myRewards.tags.map(({ code }) => code);
  // Sorting makes order irrelevant but keeps duplicates, so a code listed twice on one side alone
  // fails. FRST_LGN is the one incentive without a tag.
  expect([...tagged, "FRST_LGN"].sort()).toEqual(incentives.programs.map((each) => each.activityCode).sort());
  expect(tally(incentives.programs.map((each) => each.isSelfReported))).toEqual({ true: 16, false: 18 });
  expect(distinct(selfReportingContent.EN.activities.map((form) => form.activityId))).toBe(26);
});

describe("the program catalogs", () => {
  // Walks the offered programs, not the catalog, so the result keeps the order and the repeats of
  // displayPrograms.
  const shownWith = ({ programs }: typeof programCatalog.EN) =>
    displayPrograms
      .map((each) => each.displayProgramId)
      .filter((id) => programs.some(({ programId }) => programId === id));
  const commercial = commercialProgramCatalog.programs;

  test("let 10 and 46 of the 61 offered programs through", () => {
    expect(displayPrograms).toHaveLength(61);
    expect(shownWith(programCatalog.EN).join(" ")).toBe("MVK WHRA MYSTRGNTH 247NRSLN ULRN HRS LR YCP CG KWP");
    // YHYC is offered twice and counts twice here, so the 46 entries stand for 45 different
    // programs.
    expect(shownWith({ ...programCatalog.EN, programs: commercial })).toHaveLength(46);
  });

  test("hold every form of commercial record", () => {
    // A record without details counts as 0, because every holds for an empty list. One untitled
    // entry is enough to make a record "mixed", as the paragraphs of the short programs do.
    const titled = commercial.map(({ details = [] }) =>
      details.every(({ title }) => title) ? details.length : "mixed",
    );
    expect(distinct(commercial.map(({ programId }) => programId))).toBe(58);
    expect(tally(titled)).toEqual({ 0: 3, 2: 1, 3: 2, 4: 31, 5: 1, mixed: 20 });
    expect(commercial.filter(({ ssoLinks }) => !ssoLinks)).toHaveLength(15);
    const kinds = commercial.flatMap(({ ssoLinks = [] }) => ssoLinks.map(({ ssoType }) => ssoType));
    expect(tally(kinds)).toEqual({ "app-link": 7, sso: 23, "static-link": 17 });
  });
});

// Each pair reads as steps, then recommendations, for one section: "8 (19), 8 (26)" means two
// sections of eight steps, with 19 and 26 recommendations in all.
test.each([
  ["Male0-2", "8 (19), 8 (26)"],
  ["Female2-10", "2 (7), 5 (17)"],
  ["Male11-18", "2 (7), 3 (5)"],
  ["Male19-34", "2 (11), 3 (5)"],
  ["Female19-34", "4 (16), 3 (4)"],
  ["Male35-49", "3 (12), 3 (3)"],
  ["Female35-49", "4 (15), 3 (3)"],
  ["Male50-65", "5 (17), 4 (4)"],
  ["Female50-65", "5 (18), 4 (4)"],
  ["Male65 Plus", "4 (17), 4 (4)"],
  ["Female65 Plus", "4 (19), 4 (4)"],
  ["Pregnant", "4 (11), 2 (3)"],
])("the guideline %s has the steps (and recommendations) %s", (code, expected) => {
  // An unknown code falls back to no sections and an empty string, so it fails on the comparison
  // below rather than on a missing object.
  const { sections = [] } = guidelinesContent.EN.guidelines.find((each) => each.code === code) ?? {};
  const sizes = sections.map(
    ({ subSections }) => `${subSections.length} (${subSections.flatMap(({ todo }) => todo).length})`,
  );
  expect(sizes.join(", ")).toBe(expected);
});

test("the cancer page has 93 links; its menu repeats six names", () => {
  const { filterList } = cancerContent.EN.cancerMenu;
  // Link kinds are counted wherever they occur in the page: 92 and 1 make the 93. toMatchObject
  // ignores the tallies of all the other values.
  expect(tally(leaves(cancerContent.EN))).toMatchObject({ "static-link": 92, sso: 1 });
  expect([
    filterList.length,
    distinct(filterList.map(({ label }) => label)),
    distinct(filterList.map(({ url }) => url)),
  ]).toEqual([65, 59, 61]);
});

test("the questionnaire branches on the codes of earlier answers", () => {
  const { item } = clinicalContent;
  // Keeps one entry per question, undefined where no condition is found, so that the indexes still
  // line up with item.
  const branches = item.map(({ extension }) => leaves(extension).find((leaf) => String(leaf).includes("%resource")));
  expect(item.flatMap(({ answerOption = [] }) => answerOption)).toHaveLength(47);
  expect(
    item
      .filter((_, index) => branches[index])
      .map(({ linkId }) => linkId)
      .join(" "),
  ).toBe("4653 4655 4657 4659 4661 4664");
  // Index 5 is the sixth question in the list, not the sixth of those that branch.
  expect(branches[5]).toBe(
    " (%resource.item.where(linkId = '4654').answer.exists() and %resource.item.where(linkId = '4654').answer.valueCoding.code = 'YES')",
  );
});
