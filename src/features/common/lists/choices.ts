import { removeFromArray } from "../../../app/shared/lists";

/** What the entries of filter trees and sort trees have in common. One with `children` is a group. */
export interface Choice {
  children?: { filters?: Choice[]; isSingle?: boolean; sorters?: Choice[] };
  /** Selected by Reset on the filter and sort screens. */
  default?: boolean;
  description?: string;
  /** Stands for the label in summaries. */
  headerLabel?: string;
  label: string;
  labelReset?: string;
  /** Names the entry in a selection. */
  value: string;
}

export const entriesOf = (group?: Choice): Choice[] => group?.children?.filters ?? group?.children?.sorters ?? [];

/** Every entry under a group, depth first. */
export const allEntriesOf = (group?: Choice): Choice[] =>
  entriesOf(group).flatMap((entry) => [entry, ...allEntriesOf(entry)]);

export const valuesOf = (entries: Choice[]) => entries.map(({ value }) => value);

export const selectedAmong = (entries: Choice[], selection: string[]) =>
  entries.filter(({ value }) => selection.includes(value));

/** The selected entries in the order of the tree. */
export const getSelected = (tree: Choice | undefined, selection: string[]) =>
  selectedAmong(allEntriesOf(tree), selection).map(({ headerLabel, label, value }) => ({ headerLabel, label, value }));

/** The entries marked `default`. A group that is marked is taken whole. */
export const getDefaultFilters = (entries: Choice[]): Choice[] =>
  entries.flatMap((entry) => (entry.default ? [entry] : getDefaultFilters(entriesOf(entry))));

export const clearGroup = (selection: string[], group: Choice) =>
  removeFromArray(selection, ...valuesOf(entriesOf(group)));

/** The selection with this entry as the only one of its group. */
export const selectOnly = (selection: string[], entry: Choice, group: Choice) => [
  ...clearGroup(selection, group),
  entry.value,
];

/** The selection with the entry switched on or off. In a single-choice group it takes the place of the others. */
export function toggleChoice(selection: string[], entry: Choice, group: Choice) {
  if (selection.includes(entry.value)) return removeFromArray(selection, entry.value);
  return group.children?.isSingle ? selectOnly(selection, entry, group) : [...selection, entry.value];
}
