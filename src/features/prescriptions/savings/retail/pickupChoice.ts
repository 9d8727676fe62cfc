import type { BaseComponent } from "../../../../app/base/BaseComponent";
import { RETAIL_PICKUP } from "../../../../network/endpoints";
import { readDay } from "../../../../platform/dates";
import type { RetailDateTime } from "../../../../types";

export interface PickupDay {
  /** "YYYY-MM-DD", as the order needs it. */
  date: string;
  isHoliday?: boolean;
  times: string[];
}

/** The days that a store offers, and what the member has picked of them. */
export interface PickupChoice {
  day?: PickupDay;
  /** Absent until they have been loaded. */
  days?: PickupDay[];
  time?: string;
}

export interface PickupChoiceProps extends ReturnType<typeof describeChoice> {
  onChangeDate: (date: string) => void;
  onChangeTime: (time: string) => void;
}

const toIso = (text?: string) => readDay(text, "MM/DD/YYYY")?.format("YYYY-MM-DD");

function readPickupDay({ date: text, isHoliday, pharmacyTime: times = [] }: RetailDateTime) {
  const date = toIso(text);
  return date && times.length ? { date, isHoliday, times } : [];
}

/** Calls back with the days on which the store has a time to offer. */
export function loadPickupDays(
  screen: Pick<BaseComponent, "executeService">,
  storeId: string | undefined,
  onLoaded: (days: PickupDay[]) => void,
) {
  screen.executeService(
    RETAIL_PICKUP,
    ({ pickUpDetails }) => onLoaded(pickUpDetails?.pharmacyDayInfo?.flatMap(readPickupDay) ?? []),
    { payload: { orderType: "REFILL", storeId, storeTimeZone: "EST" } },
  );
}

/** The first time of the first day. */
export const startChoice = (days: PickupDay[]): PickupChoice => ({ day: days[0], days, time: days[0]?.times[0] });

export const findDay = ({ days }: PickupChoice, text: string) => days?.find(({ date }) => date === toIso(text));

/** What the fields show. */
export const describeChoice = ({ day, days, time }: PickupChoice) => ({
  date: day?.date,
  dates: days?.map(({ date }) => date) ?? [],
  hasNoDays: days?.length === 0,
  time,
  times: day?.times ?? [],
});
