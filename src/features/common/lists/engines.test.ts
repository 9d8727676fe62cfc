/*
 * Checks filtering, sorting and the list selector as plain function calls, with nothing rendered.
 * The first block runs the real prescription tree against a frozen clock; the rest build tiny
 * trees over numbers and rows, so that each rule shows in which items remain and in what order.
 */
import { byProperty } from "../../../app/shared/lists";
import { hasText } from "../../../app/shared/values";
import { samplePrescription } from "../../../gallery/samplePrescription";
import { buildLabelTree } from "../../../labels";
import { Languages } from "../../../types";
import { createListSelector, FilterModal, prescriptionFilterGroup, SortModal } from ".";

describe("the prescription filters", () => {
  // Months count from zero, so the clock stands at noon on 30 June 2025. The hook runs after the
  // body of `describe`, so the samples have to spell out their dates instead of starting from the
  // current time.
  beforeAll(() => jest.useFakeTimers({ now: new Date(2025, 5, 30, 12) }));
  afterAll(() => jest.useRealTimers());

  const theo = { memberUid: "2", prescribedTo: { firstName: "Theo", lastName: "Lopez" } };
  // "30 days" was filled 30 days and one hour before the clock, just outside the 30-day range.
  // "tomorrow" lies in the future and fails every range, while the invalid date of "never" passes
  // them.
  const prescriptions = [
    samplePrescription("today", { lastFilled: new Date(2025, 5, 30, 8) }),
    samplePrescription("30 days", { eligibility: { renew: true }, lastFilled: new Date(2025, 4, 31, 11), ...theo }),
    samplePrescription("tomorrow", { eligibility: {}, lastFilled: new Date(2025, 6, 1), ...theo }),
    samplePrescription("never", { eligibility: {}, lastFilled: new Date(Number.NaN) }),
  ];
  // Status and member entries have no `value`, so their English labels are what a selection must
  // contain.
  const tree = prescriptionFilterGroup(buildLabelTree(Languages.EN), prescriptions);

  // In the last case the two statuses, joined with OR, keep "today" and "30 days"; the member
  // group then narrows these to "30 days".
  test.each([
    [[], ["today", "30 days", "tomorrow", "never"]],
    [["DateRange:30days"], ["today", "never"]],
    [
      ["DateRange:60days", "All"],
      ["today", "30 days", "never"],
    ],
    [
      ["Ready for Refill", "Ready for Renewal"],
      ["today", "30 days"],
    ],
    [["Ready for Refill", "Ready for Renewal", "Theo Lopez"], ["30 days"]],
  ])("%j keeps %j", (selection, kept) => {
    expect(FilterModal.apply(prescriptions, tree, selection).map(({ uniqueRxId }) => uniqueRxId)).toEqual(kept);
  });

  // "All" is selected first but comes out last, since the date group precedes the member group. A
  // value that the tree lacks is dropped.
  test("the selected entries come in the order of the tree", () => {
    const selected = FilterModal.getSelected(tree, ["All", "unknown", "DateRange:90days"]);
    expect(selected.map(({ label }) => label)).toEqual(["90 Days", "All"]);
  });
});

/**
 * Of 1 to 4, `even` keeps 2 and 4 and `big` keeps 3 and 4, so OR gives 2, 3, 4 and AND gives only
 * 4.
 */
const even = { label: "even", method: (n: number) => n % 2 === 0 };
const big = { label: "big", method: (n: number) => n > 2 };

test.each([
  ["the root joins its leaves with OR", [even, big], ["even", "big"], [2, 3, 4]],
  ["a group joins its leaves with AND", [{ children: { filters: [even, big] }, label: "g" }], ["even", "big"], [4]],
  ["a group narrows a leaf of the root", [even, { children: { filters: [big] }, label: "g" }], ["even", "big"], [4]],
  ["a group may demand a choice", [{ children: { filterOnUnselected: true, filters: [big] }, label: "g" }], [], []],
])("%s", (_, filters, selection, kept) => {
  expect(FilterModal.apply([1, 2, 3, 4], FilterModal.create({ filters }), selection)).toEqual(kept);
});

/**
 * Two rows share rank 2, which shows how ties are settled.
 */
const rows = [
  { name: "b", rank: 2 },
  { name: "c", rank: 1 },
  { name: "a", rank: 2 },
];
type Row = (typeof rows)[number];
const names = (list: Row[]) => list.map(({ name }) => name).join("");

// Rank decides although it was selected first, because it stands last in the tree: c, then a and b
// by name. With rank alone, b stays before a as in the input.
test("the last selected sorter of the tree decides first, and the input stays as it is", () => {
  const tree = SortModal.create<Row>({
    sorters: ["name", "rank"].map((label) => ({ label, method: byProperty(label) })),
  });
  expect(names(SortModal.apply(rows, tree, ["rank", "name"]))).toBe("cab");
  expect(names(SortModal.apply(rows, tree, ["rank"]))).toBe("cba");
  expect(names(SortModal.apply(rows, tree, []))).toBe("bca");
});

test("a list selector repeats only the steps whose inputs changed", () => {
  const compare = jest.fn(byProperty("name"));
  const passes = jest.fn(({ rank }: Row) => rank === 2);
  const query = {
    filterGroup: FilterModal.create<Row>({ filters: [{ label: "second", method: passes }] }),
    filterSelectedValues: ["second"],
    sortGroup: SortModal.create<Row>({ sorters: [{ label: "name", method: compare }] }),
    sortSelectedValues: ["name"],
  };
  const select = createListSelector<Row>((text) => hasText(text, "name"));
  const first = select(rows, query);
  expect(names(first)).toBe("ab");
  compare.mockClear();
  passes.mockClear();

  // The copied query is a new object with the same fields, and the very same array must come back.
  expect(select(rows, { ...query })).toBe(first);
  expect(names(select(rows, { ...query, searchText: "B" }))).toBe("b");
  expect(passes).not.toHaveBeenCalled();
  expect(names(select(rows, { ...query, filterSelectedValues: [] }))).toBe("abc");
  expect(compare).not.toHaveBeenCalled();
  // A slice is a new array, so all steps run again, on b and c only.
  expect(names(select(rows.slice(0, 2), query))).toBe("b");
});
