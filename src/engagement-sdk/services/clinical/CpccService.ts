/*
 * Lists free or booked slots and books, cancels or moves an appointment. The methods are
 * independent of each other and share nothing but the merged request tables. An appointment is
 * addressed by its slot's id, which is what booking and cancelling take.
 */
import { QuestionnaireApi, SlotApi } from "../../api/tables/clinicalApi";
import type { AppointmentType, SlotStatus } from "../../model/clinical/appointments";
import { restService } from "../RestService";

/** Appointments with a pharmacist. Hands answers on as they come, and keeps none. Dates are "YYYY-MM-DD". */
export class CpccService extends restService({ ...QuestionnaireApi, ...SlotApi }) {
  async getEligibility() {
    return this.api.questionnaireControllerEligibleQuestionnaires({});
  }

  async getScheduledAppointments(
    timezone: string,
    startDate: string,
    status: SlotStatus,
    appointmentType?: AppointmentType,
  ) {
    return this.api.slotControllerAppointment({ timezone, startDate, status, appointmentType });
  }

  async getSlots(timezone: string, appointmentType: AppointmentType, startDate: string, status: SlotStatus) {
    return this.api.slotControllerSlot({ timezone, appointmentType, startDate, status });
  }

  async bookAppointment(slotId: string) {
    return this.api.slotControllerBookAppointment({ slotId });
  }

  async cancelAppointment(slotId: string) {
    return this.api.slotControllerCancelAppointment({ slotId });
  }

  async updateAppointment(oldSlotId: string, newSlotId: string) {
    // The new slot is the one addressed, and the old one travels in the body: moving from "a" to
    // "b" is a request on "b" with `{ oldSlotId: "a" }`.
    return this.api.slotControllerUpdateAppointment({ slotId: newSlotId, body: { oldSlotId } });
  }
}
