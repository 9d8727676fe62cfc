import { environment } from "./environment";

const DAY = 24 * 60 * 60 * 1000;
const birthDates = new Set(["dateOfBirth", "dob", "DOB"]);
const months = ["Jan", "Feb", "Mar", "Apr", "May", "Jun", "Jul", "Aug", "Sep", "Oct", "Nov", "Dec"];

/** Year, month (from 1) and day. */
type Move = (year: string, month: string | number, day: string) => Date;

/**
 * A copy of sample data that was written for the given day ("YYYY-MM-DD"), with its dates moved by the whole days since
 * then, so that what was recent stays recent. Birth dates stay, and so does the gateway's 1753-01-01 for "no date".
 */
export function writtenOn<T>(day: string, data: T): T {
  const now = environment.now();
  const days = (Date.UTC(now.getFullYear(), now.getMonth(), now.getDate()) - Date.parse(day)) / DAY;
  const move: Move = (year, month, day) => new Date(Date.UTC(Number(year), Number(month) - 1, Number(day) + days));
  return JSON.parse(JSON.stringify(data), (key, value) => {
    if (days === 0 || birthDates.has(key)) return value;
    if (typeof value === "string") return moveDate(value, move);
    return value?.month && value.year ? moveCardExpiry(value, move) : value;
  });
}

/** Moves the date at the start of a text, in any of the forms that the gateway writes; other texts stay as they are. */
function moveDate(text: string, move: Move): string {
  const iso = /^(\d{4})-(\d\d)-(\d\d)(?=$|T|-\d\d:)/.exec(text);
  if (iso)
    return text === "1753-01-01" ? text : move(iso[1], iso[2], iso[3]).toISOString().slice(0, 10) + text.slice(10);

  const american = /^(\d\d)([-/])(\d\d)\2(\d{4})$/.exec(text);
  if (american) {
    const [year, month, day] = move(american[4], american[1], american[3]).toISOString().slice(0, 10).split("-");
    return [month, day, year].join(american[2]);
  }

  const cardExpiry = /^(\d\d)\/(\d{4})$/.exec(text);
  if (cardExpiry) {
    const { month, year } = moveCardExpiry({ month: cardExpiry[1], year: cardExpiry[2] }, move);
    return `${month.padStart(2, "0")}/${year}`;
  }

  const long = /^[A-Z][a-z]{2} ([A-Z][a-z]{2}) (\d{1,2}) (\d{4}) /.exec(text);
  if (long) {
    const date = move(long[3], months.indexOf(long[1]) + 1, long[2]);
    const [weekday, day, month, year] = date.toUTCString().split(/,? /);
    const writtenDay = long[2].startsWith("0") ? day : Number(day);
    return `${weekday} ${month} ${writtenDay} ${year} ${text.slice(long[0].length)}`;
  }
  return text;
}

function moveCardExpiry({ month, year }: { month: string; year: string }, move: Move) {
  const date = move(year, month, "1");
  return { month: String(date.getUTCMonth() + 1), year: String(date.getUTCFullYear()) };
}
