import { getToday } from "../../../../platform/calendar/days";
import { dayjs } from "../../../../platform/dates";
import { getZoneName } from "../../../../platform/dates/zones";
import { markStaleAfter } from "../../../../platform/http/markStaleAfter";
import { LoadingViewModel, type LoadState } from "../../../core/LoadingViewModel";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import {
  AppointmentStatus,
  AppointmentType,
  type Slot,
  type SlotDay,
  SlotStatus,
  timeZoneNames,
} from "../../../model/clinical/appointments";
import type { QuestionnaireEligibility } from "../../../model/clinical/questionnaires";
import { recordsOf } from "../../../utils/answers";
import { getReviewMove } from "./getReviewMove";
import { type Appointment, findBooked, getBookableDays, isSameAppointment } from "./slots";

/** With `cpccData`, `loading` and `error` are those of a booking or a move; without it, those of the page. */
interface State extends LoadState {
  booked?: Appointment;
  chosen?: Appointment;
  /** The member's entry for the type of call. It is published together with the slots. */
  cpccData?: QuestionnaireEligibility;
  /** The day whose slots show. */
  date: string;
  freeDays: SlotDay[];
  /** The abbreviation of the device's time zone. */
  zone: string;
}

/** Books a call with a pharmacist, or moves the one that is booked. */
export class CpccScheduleAppointmentViewModel extends LoadingViewModel<State> {
  protected override readonly failureMessage = "unable to load, book or move an appointment";
  /** A booking or a move was sent since the booked call was read. Also one that failed may have been carried out. */
  private isBookedStale = false;

  getInitialState(): State {
    return { date: getBookableDays().minDate, freeDays: [], loading: true, zone: getZoneName(dayjs()) };
  }

  async load(type?: AppointmentType) {
    this.uiState.next(this.getInitialState());
    const { date: tomorrow } = this.state;
    const { cpccService } = this.services;
    await this.request(async () => {
      const { questionnaires } = await cpccService.getEligibility();
      const cpccData = recordsOf(questionnaires).find(({ appointmentType }) => appointmentType === type);
      if (!type || !cpccData) return {};
      // A booked call that isn't found here would be booked a second time: it may be today's, or await its questionnaire.
      const mayBeBooked = cpccData.status !== AppointmentStatus.UNSCHEDULED || this.isBookedStale;
      const [booked, free] = await Promise.all([
        mayBeBooked ? this.fetchBooked(type) : undefined,
        cpccService.getSlots(this.timezone, type, tomorrow, SlotStatus.FREE),
      ]);
      const freeDays = recordsOf(free.dateTimes);
      return { booked, chosen: booked, cpccData, date: freeDays[0]?.date ?? tomorrow, freeDays };
    });
  }

  /** A response that arrives after this moves nobody. */
  leave() {
    this.dropRequest();
  }

  onDateChange(date: string) {
    if (date !== this.state.date) this.setState({ chosen: undefined, date });
  }

  onSlotSelected(slot: Slot) {
    this.setState({ chosen: { date: this.state.date, slot } });
  }

  get canSave() {
    const { booked, chosen } = this.state;
    return Boolean(chosen) && !isSameAppointment(booked, chosen);
  }

  /** Moves the booked call to the chosen slot, or else books that slot. */
  async save() {
    const { booked, chosen, cpccData, loading } = this.state;
    if (loading || !chosen || !cpccData || !this.canSave) return;
    const { cpccService } = this.services;
    const isSaved = await this.request(async () => {
      const current = this.isBookedStale ? await this.fetchBooked(cpccData.appointmentType) : booked;
      if (isSameAppointment(current, chosen)) return {};
      const saving = current
        ? cpccService.updateAppointment(current.slot.id, chosen.slot.id)
        : cpccService.bookAppointment(chosen.slot.id);
      await markStaleAfter(saving, () => {
        this.isBookedStale = true;
      });
      return {};
    });
    if (!isSaved) return;
    if (!booked && needsQuestionnaire(cpccData)) this.navigateToQuestionnaireScreen(cpccData);
    else this.navigateToConfirmationScreen();
  }

  navigateToConfirmationScreen() {
    const appointmentType = this.state.cpccData?.appointmentType;
    if (appointmentType) this.navigate(EngagementRoutes.CPCC_APPOINTMENT_CONFIRMATION, { params: { appointmentType } });
  }

  private get timezone() {
    const { zone } = this.state;
    return timeZoneNames[zone] ?? zone;
  }

  private async fetchBooked(type?: AppointmentType) {
    const { cpccService } = this.services;
    const busy = await cpccService.getScheduledAppointments(this.timezone, getToday(), SlotStatus.BUSY, type);
    this.isBookedStale = false;
    return findBooked(busy);
  }

  private navigateToQuestionnaireScreen(entry: QuestionnaireEligibility) {
    const { params, routeName } = getReviewMove(entry);
    this.engagement.getViewModel("questionDetail").resetViewModel();
    this.navigate(routeName, { params });
  }
}

const needsQuestionnaire = ({ appointmentType, status }: QuestionnaireEligibility) =>
  appointmentType === AppointmentType.COMPREHENSIVE_MEDICAL_REVIEW &&
  (status === AppointmentStatus.UNSCHEDULED || status === AppointmentStatus.SCHEDULED_QUESTIONNAIRE_DEFERRED);
