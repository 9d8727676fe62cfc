import { getToday } from "../../../../platform/calendar/days";
import { getDeviceZone } from "../../../../platform/dates/zones";
import { LoadingViewModel, type LoadState } from "../../../core/LoadingViewModel";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { type AppointmentType, SlotStatus } from "../../../model/clinical/appointments";
import { type Appointment, findBooked, isSameAppointment } from "./slots";

/** With an `appointment`, `loading` and `error` are those of its cancellation; without one, those of the page. */
interface State extends LoadState {
  appointment?: Appointment;
  cancelled?: boolean;
}

export class CpccConfirmationViewModel extends LoadingViewModel<State> {
  protected override readonly failureMessage = "unable to load or cancel an appointment";

  getInitialState(): State {
    return { loading: true };
  }

  async load(type?: AppointmentType) {
    await this.request(async () => (type ? { appointment: findBooked(await this.fetchBusy(type)) } : {}), {
      meanwhile: { appointment: undefined, cancelled: false },
    });
  }

  async cancelAppointment(type: AppointmentType) {
    const { appointment, loading } = this.state;
    if (!appointment || loading) return;
    await this.request(async () => {
      try {
        await this.services.cpccService.cancelAppointment(appointment.slot.id);
      } catch (failure) {
        // This try, or one before it, may have worked though its answer got lost.
        const busy = await this.fetchBusy(type);
        if (!busy.dateTimes || isSameAppointment(findBooked(busy), appointment)) throw failure;
      }
      return { cancelled: true };
    });
  }

  onReschedule(id: AppointmentType) {
    this.engagement.navigatePush({ params: { id }, routeName: EngagementRoutes.CPCC_SCHEDULE_APPOINTMENT });
  }

  /** Returns to the open dashboard. From a pushed one, Back would lead here again, where there is no way back. */
  onDone() {
    this.navigate(EngagementRoutes.DASHBOARD);
  }

  /** This endpoint gets the zone's identifier, where scheduling sends its long name. */
  private fetchBusy(type: AppointmentType) {
    return this.services.cpccService.getScheduledAppointments(getDeviceZone(), getToday(), SlotStatus.BUSY, type);
  }
}
