/** The ending of an English ordinal number: "st" for 1, 21 and 31. Meant for days of a month. */
export function dateSuffix(day: number): string {
  if (day > 3 && day < 21) return "th";
  return { 1: "st", 2: "nd", 3: "rd" }[day % 10] ?? "th";
}
