/** Of "MM/YYYY". Either part is empty while it isn't chosen. */
export function splitExpiry(expirationDate = "") {
  const [month = "", year = ""] = expirationDate.split("/");
  return { month, year };
}

export function isExpiryComplete(expirationDate?: string) {
  const { month, year } = splitExpiry(expirationDate);
  return Boolean(month && year);
}

const range = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, index) => first + index);

export const getMonths = () => range(1, 12).map((month) => String(month).padStart(2, "0"));

/** This year and the next four, without this one when the chosen month is over. */
export function getYears(month: string, today = new Date()) {
  const year = today.getFullYear();
  const isOver = month !== "" && Number(month) < today.getMonth() + 1;
  return range(isOver ? year + 1 : year, year + 4).map(String);
}

/** The date with another month. A year in which that month is over has to be chosen anew. */
export function withMonth(month: string, year: string, today = new Date()) {
  const [first] = getYears(month, today);
  return `${month}/${Number(year) < Number(first) ? "" : year}`;
}
