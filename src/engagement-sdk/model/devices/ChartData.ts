import { LocalDateRange } from "./LocalDateRange";

export class ChartData {
  constructor(
    /** Values by epoch day; a month's value stands at its first day. Sleep is in hours. */
    readonly data: ReadonlyMap<number, number>,
    /** What was asked for, days without a value included. */
    readonly range: LocalDateRange,
  ) {}

  static empty(): ChartData {
    return new ChartData(new Map(), LocalDateRange.empty());
  }

  get hasNoData(): boolean {
    return this.data.size === 0;
  }

  /** The other's value wins for a day that both hold. */
  mergedWith(other: ChartData): ChartData {
    return new ChartData(new Map([...this.data, ...other.data]), this.range.union(other.range));
  }
}
