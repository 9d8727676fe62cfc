/*
 * Lets a member choose a day and a slot for a call with a pharmacist, and serves both a first
 * booking and a move of an existing one. All state lives in the view model: focus loads it, the
 * calendar and the grid report choices to it, and the save button asks it to book. `booked`
 * decides the wording and where the second button leads.
 */
import { View } from "react-native";
import { BodyCopy, H3 } from "../../../../components";
import { Button, InlineAlert } from "../../../../skerl-components";
import { useContent, useLanguage, useNavFocusEffect, useStyles } from "../../../core/hooks";
import type { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../core/navigation/routeHooks";
import { useViewModel } from "../../../core/useViewModel";
import { getFormattedDate } from "../../../utils/dates";
import { fillTemplate } from "../../../utils/fillTemplate";
import { getSlotsOn } from "../../../view-models/clinical/appointments/slots";
import { BusyPage } from "../../common/status/BusyPage";
import { LoadError } from "../../common/status/LoadError";
import { Loading } from "../../common/status/Loading";
import { CallDescription } from "./CallDescription";
import { CallTitle } from "./CallTitle";
import { CpccAppointmentCalendar } from "./CpccAppointmentCalendar";
import { HostColors } from "./HostColors";
import { SlotGrid } from "./SlotGrid";
import { timesOf } from "./timesOf";

export function CpccScheduleAppointmentScreen() {
  const { id } = useNavigationParams<EngagementRoutes.CPCC_SCHEDULE_APPOINTMENT>();
  const [viewModel, state] = useViewModel("cpccScheduleAppointment");
  const { booked, chosen, cpccData, date, error, freeDays, loading, zone } = state;
  const { buttons, errors, messages, timeZones } = useContent().cpccContent.cpccAppointmentContent;
  const styles = useStyles().cpccScheduleAppointmentStyles;
  const language = useLanguage();
  // Shared by the focus effect and both reload links, so a retry runs the same load as the first
  // visit.
  const load = () => void viewModel.load(id);

  // Loads at each focus and calls `leave` in the cleanup, so that an answer which arrives later
  // doesn't navigate a member who has gone elsewhere. A changed `id` also needs a fresh load.
  useNavFocusEffect(() => {
    load();
    return () => viewModel.leave();
  }, [id]);

  // Full-page states apply only while there is no call data. Once it is there, a reload merely
  // marks the page as busy and an error appears above the buttons, so the member's choice stays in
  // view.
  if (!cpccData) {
    if (loading) return <Loading />;
    // Without an error the load has succeeded but found nothing to book. That case gets a plain
    // text and no reload link.
    return error ? <LoadError error={error} onReload={load} /> : <LoadError text={errors.nothingToBook} />;
  }
  const buttonStyles = { container: styles.buttonContainer };
  // `chosen` carries its own date, so its slot is marked only while the calendar shows that day.
  // `getSlotsOn` gets `booked` as well, which lets the member's present slot appear among the free
  // ones. A zone without an entry in `timeZones` is shown as its raw name.
  return (
    <HostColors>
      <BusyPage isBusy={loading} style={styles.contentContainer}>
        <CallTitle styles={styles} type={cpccData.appointmentType} />
        {booked && (
          <View style={styles.appointmentInfoContainer}>
            <H3 maxFontSizeMultiplier={1.5}>{messages.appointmentInfoTitle}</H3>
            <BodyCopy>
              {fillTemplate(messages.bookedTime, {
                ...timesOf(booked.slot),
                "{date}": getFormattedDate(booked.date, "MMM DD, YYYY", language),
              })}
            </BodyCopy>
          </View>
        )}
        <CallDescription entry={cpccData} />
        <InlineAlert styles={{ container: styles.noteContainer }}>
          <BodyCopy style={styles.noteHeaderText}>{messages.scheduleNoteHeader}</BodyCopy>
          <BodyCopy
            style={styles.noteMessageText}
          >{`${messages.scheduleNoteTitle} ${timeZones[zone] ?? zone}`}</BodyCopy>
        </InlineAlert>
        <CpccAppointmentCalendar date={date} onDateSelected={(day) => viewModel.onDateChange(day)} />
        <SlotGrid
          chosenId={chosen?.date === date ? chosen.slot.id : undefined}
          onSlotSelected={(slot) => viewModel.onSlotSelected(slot)}
          slots={getSlotsOn(date, freeDays, booked)}
        />
        {error ? <LoadError error={error} onReload={load} text={errors.save} /> : null}
        <View style={styles.footerContainer}>
          <Button
            disabled={!viewModel.canSave}
            onPress={() => void viewModel.save()}
            styles={buttonStyles}
            title={booked ? buttons.rescheduleButton : buttons.setApptButton}
          />
          <Button
            inverted
            onPress={() => (booked ? viewModel.navigateToConfirmationScreen() : viewModel.navigateBack())}
            styles={buttonStyles}
            title={booked ? buttons.noRescheduleButton : buttons.cancelButton}
          />
        </View>
      </BusyPage>
    </HostColors>
  );
}
