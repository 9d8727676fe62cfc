import { DAY_FORMAT } from "../../../../platform/calendar/days";
import { dayjs } from "../../../../platform/dates";
import type { Slot, SlotDay, SlotList } from "../../../model/clinical/appointments";
import { recordsOf } from "../../../utils/answers";

/** A slot, booked or chosen, with its day. */
export interface Appointment extends Omit<SlotDay, "slots"> {
  slot: Slot;
}

/** From tomorrow for a week. `firstDay` is tomorrow's weekday, so that one row of the calendar holds them all. */
export function getBookableDays() {
  const tomorrow = dayjs().add(1, "day");
  return {
    firstDay: tomorrow.day(),
    maxDate: tomorrow.add(6, "day").format(DAY_FORMAT),
    minDate: tomorrow.format(DAY_FORMAT),
  };
}

/** Of several booked days the last one counts. */
export function findBooked({ dateTimes }: SlotList): Appointment | undefined {
  const last = recordsOf(dateTimes).at(-1);
  const [slot] = recordsOf(last?.slots);
  return last && slot && { date: last.date, day: last.day, slot };
}

/** The free slots of a day, led by the booked one if it is on that day. */
export function getSlotsOn(date: string, free: SlotDay[], booked?: Appointment): Slot[] {
  const day = free.find((each) => each.date === date);
  const slots = recordsOf(day?.slots);
  const lacksBooked = day && booked?.date === date && !slots.some(({ id }) => id === booked.slot.id);
  return lacksBooked ? [booked.slot, ...slots] : slots;
}

export const isSameAppointment = (one?: Appointment, other?: Appointment) =>
  one?.date === other?.date && one?.slot.id === other?.slot.id;
