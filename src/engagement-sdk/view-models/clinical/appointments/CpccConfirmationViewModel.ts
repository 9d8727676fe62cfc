import { getToday } from "../../../../platform/calendar/days";
import { getDeviceZone } from "../../../../platform/dates/zones";
import { LoadingViewModel, type LoadState } from "../../../core/LoadingViewModel";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { type AppointmentType, SlotStatus } from "../../../model/clinical/appointments";
import { type Appointment, findBooked } from "./slots";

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

  /** This endpoint gets the zone's identifier, where scheduling sends its long name. */
  async load(type?: AppointmentType) {
    const { cpccService } = this.services;
    await this.request(
      async () => {
        if (!type) return {};
        const busy = await cpccService.getScheduledAppointments(getDeviceZone(), getToday(), SlotStatus.BUSY, type);
        return { appointment: findBooked(busy) };
      },
      { meanwhile: { appointment: undefined, cancelled: false } },
    );
  }

  async cancelAppointment() {
    const { appointment, loading } = this.state;
    if (!appointment || loading) return;
    await this.request(async () => {
      await this.services.cpccService.cancelAppointment(appointment.slot.id);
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
}
