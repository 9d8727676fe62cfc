/*
 * Simulates booking calls with a pharmacist. Free slots aren't stored: they are computed for each
 * request from the start date and fixed hours, minus the ids that the member has booked. Since an
 * id contains type, date and hour, the set of booked ids is the only state, and every answer is
 * rebuilt from it.
 */
import { DAY_FORMAT } from "../../../../platform/calendar/days";
import { dayjs } from "../../../../platform/dates";
import { AppointmentStatus, AppointmentType, type Slot, type SlotDay } from "../../../model/clinical/appointments";
import { type QuestionnaireEligibility, QuestionnaireId } from "../../../model/clinical/questionnaires";
import { onDelete, onGet, onPost, onPut, type SampleRequest } from "../Answer";
import type { SampleMember } from "../SampleMember";

const APPOINTMENT = "/fed/clinical/v1/cpcc/appointment/";
const REVIEW = QuestionnaireId.Questionnaire_22;
const DAYS_AHEAD = 5;
const HOURS = [9, 10, 11, 13, 15];

/** A slot's id holds all that there is to know about it. */
const toSlotId = (type: string | undefined, date: string, hour: number) => `${type}.${date}.${hour}`;

function toSlot(id: string): Slot {
  // The hour is the third part, so neither type nor date may contain a dot.
  const hour = Number(id.split(".")[2]);
  const period = hour < 12 ? "AM" : "PM";
  // Turns 15 into 3, and 12, whose remainder is 0, back into 12.
  const shown = hour % 12 || 12;
  return {
    id,
    startTime: `${shown}:00`,
    startTimeDayPeriod: period,
    endTime: `${shown}:30`,
    endTimeDayPeriod: period,
  };
}

const toDay = (date: string, slotIds: string[]): SlotDay => ({
  date,
  day: dayjs(date, DAY_FORMAT).format("dddd"),
  slots: slotIds.map(toSlot),
});

/**
 * The dot ends the type, so a type that merely begins with the same letters doesn't match.
 */
const bookedOf = ({ bookedSlots }: SampleMember, type: string | undefined) =>
  [...bookedSlots].filter((id) => id.startsWith(`${type}.`));

export function dueCalls(member: SampleMember): QuestionnaireEligibility[] {
  const call = (id: string, appointmentType: AppointmentType, onceBooked: AppointmentStatus) => ({
    id,
    appointmentType,
    isRx: true,
    status: bookedOf(member, appointmentType).length ? onceBooked : AppointmentStatus.UNSCHEDULED,
  });
  const { SCHEDULED, SCHEDULED_QUESTIONNAIRE_DEFERRED } = AppointmentStatus;
  // Applies only after booking; until then the call is unscheduled, whatever the state of the
  // questionnaire.
  const review = member.closedQuestionnaires.has(REVIEW) ? SCHEDULED : SCHEDULED_QUESTIONNAIRE_DEFERRED;
  return [
    call(REVIEW, AppointmentType.COMPREHENSIVE_MEDICAL_REVIEW, review),
    call("Callback", AppointmentType.GET_IN_TOUCH, SCHEDULED),
  ];
}

/**
 * Serves both POST and PUT; a body with oldSlotId moves a booking.
 */
function book({ body, id, member }: SampleRequest<{ oldSlotId?: string }>) {
  // Stops before the new slot is added if the old one wasn't booked, which gives a 404 and changes
  // nothing.
  if (body.oldSlotId && !member.bookedSlots.delete(body.oldSlotId)) return undefined;
  member.bookedSlots.add(id);
  return {};
}

export const appointmentAnswers = [
  onGet("/fed/clinical/v1/cpcc/slots", ({ member, query: { appointmentType, startDate = "" } }) => ({
    dateTimes: Array.from({ length: DAYS_AHEAD }, (_, index) => {
      const date = dayjs(startDate, DAY_FORMAT).add(index, "day").format(DAY_FORMAT);
      const all = HOURS.map((hour) => toSlotId(appointmentType, date, hour));
      // A fully booked day stays in the list with no slots.
      return toDay(
        date,
        all.filter((id) => !member.bookedSlots.has(id)),
      );
    }),
  })),
  onGet("/fed/clinical/v1/cpcc/appointments", ({ member, query: { appointmentType, startDate = "" } }) => ({
    dateTimes: bookedOf(member, appointmentType)
      .map((id) => toDay(id.split(".")[1], [id]))
      .filter(({ date }) => date >= startDate),
  })),
  onPost(APPOINTMENT, book),
  onPut(APPOINTMENT, book),
  onDelete(APPOINTMENT, ({ id, member }) => (member.bookedSlots.delete(id) ? {} : undefined)),
];
