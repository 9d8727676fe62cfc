import { type Dayjs, dayjs } from "../../../platform/dates";
import { toEpochDay } from "../../utils/dates";

export enum MetricInterval {
  daily = "D",
  monthly = "M",
}

/** Calendar days or months, both ends included. A month is held as its first day. */
export class LocalDateRange {
  readonly start: Dayjs;
  readonly endInclusive: Dayjs;
  readonly interval: MetricInterval;

  constructor(start: Dayjs, endInclusive: Dayjs, interval = MetricInterval.daily) {
    this.interval = interval;
    this.start = start.startOf(this.unit);
    this.endInclusive = endInclusive.startOf(this.unit);
  }

  /** It starts after every date of a chart. */
  static empty(): LocalDateRange {
    return new LocalDateRange(dayjs(new Date(9999, 11, 31)), dayjs(new Date(1000, 0, 1)));
  }

  contains(date: Dayjs): boolean {
    return !date.isBefore(this.start, "day") && !date.isAfter(this.endInclusive, "day");
  }

  containsAll(dates: Dayjs[]): boolean {
    return dates.every((date) => this.contains(date));
  }

  isEmpty(): boolean {
    return this.start.isAfter(this.endInclusive);
  }

  size(): number {
    const position = (date: Dayjs) => (this.unit === "day" ? toEpochDay(date) : date.year() * 12 + date.month());
    return Math.max(0, position(this.endInclusive) - position(this.start) + 1);
  }

  /** From the earlier start to the later end, with the other's interval. */
  union(other: LocalDateRange): LocalDateRange {
    if (this.isEmpty()) return other;
    return new LocalDateRange(
      other.start.isBefore(this.start) ? other.start : this.start,
      other.endInclusive.isAfter(this.endInclusive) ? other.endInclusive : this.endInclusive,
      other.interval,
    );
  }

  plus(steps: number): LocalDateRange {
    return new LocalDateRange(this.start.add(steps, this.unit), this.endInclusive.add(steps, this.unit), this.interval);
  }

  minus(steps: number): LocalDateRange {
    return this.plus(-steps);
  }

  /** Each day, or the first day of each month. */
  toArray(): Dayjs[] {
    return Array.from({ length: this.size() }, (_, steps) => this.start.add(steps, this.unit));
  }

  toString(): string {
    return `${this.start.format("YYYY-MM-DD")}..${this.endInclusive.format("YYYY-MM-DD")}`;
  }

  private get unit() {
    return this.interval === MetricInterval.monthly ? "month" : "day";
  }
}
