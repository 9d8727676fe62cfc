/** What tells one member's screens from another's. The first has the sample data's own words. */
export const marisol = {
  card: "4418",
  claim: "201932200874",
  firstName: "Marisol",
  lastName: "Whitaker",
  memberId: "ZKAMCD902415",
  password: "first-password",
  refill: "Celebrex",
  renewal: "Prozac",
  street: "Millstone",
  uid: "730418265",
  username: "mwhitaker",
};

export type Member = typeof marisol;

export const devon: Member = {
  card: "7731",
  claim: "201932255501",
  firstName: "Devon",
  lastName: "Ashby",
  memberId: "ZKAMCD118730",
  password: "second-password",
  refill: "Naproxen",
  renewal: "Sertraline",
  street: "Orchard",
  uid: "551902648",
  username: "dashby",
};

/** Puts one member's words in the place of another's, and keeps their capitals. */
export function reword(text: string, from: Member, to: Member): string {
  const keys = Object.keys(from) as (keyof Member)[];
  const cases = [(word: string) => word, (word: string) => word.toUpperCase(), (word: string) => word.toLowerCase()];
  const pairs = keys.flatMap((key) => cases.map((inCase) => [inCase(from[key]), inCase(to[key])]));
  return pairs.reduce((result, [old, own]) => result.replace(new RegExp(`\\b${old}\\b`, "g"), own), text);
}
