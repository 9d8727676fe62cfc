/*
 * Shows a booked call and lets the member move it, cancel it or finish. The appointment type from
 * the navigation parameters drives the load on focus and is needed again to cancel or reschedule.
 * Cancelling takes two steps: the card opens a popup, and its confirmation calls the view model.
 * The page stays in place during later requests and is marked as busy.
 */
import { useState } from "react";
import { View } from "react-native";
import { ButtonType, Popup } from "../../../../components";
import { useContent, useNavFocusEffect, useStyles } from "../../../core/hooks";
import type { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../core/navigation/routeHooks";
import { useViewModel } from "../../../core/useViewModel";
import { BusyPage } from "../../common/status/BusyPage";
import { LoadError } from "../../common/status/LoadError";
import { Loading } from "../../common/status/Loading";
import { WideButton } from "../WideButton";
import { CallTitle } from "./CallTitle";
import { CpccConfirmationCard } from "./CpccConfirmationCard";
import { CpccEmailBanner } from "./CpccEmailBanner";
import { HostColors } from "./HostColors";

export function CpccAppointmentConfirmationScreen() {
  const { appointmentType, showEmailLink } = useNavigationParams<EngagementRoutes.CPCC_APPOINTMENT_CONFIRMATION>();
  const [viewModel, { appointment, cancelled, error, loading }] = useViewModel("cpccConfirmation");
  const { buttons, errors, messages } = useContent().cpccContent.cpccAppointmentContent;
  const styles = useStyles().cpccConfirmationStyles;
  const [isAsking, setAsking] = useState(false);
  // The void matters in the effect below: a returned promise would be taken for its cleanup.
  const load = () => void viewModel.load(appointmentType);
  useNavFocusEffect(load, [appointmentType]);

  // The full loading view is for the first load. Once there is an appointment, loading keeps the
  // card on the page and shows through BusyPage instead.
  if (loading && !appointment) return <Loading />;

  // Used by the dismiss button and by a press outside the popup, so both leave the appointment as
  // it is.
  const keep = () => setAsking(false);
  const cancel = () => {
    // The popup closes before the request starts, so it doesn't cover the busy page or an error
    // that follows.
    setAsking(false);
    if (appointmentType) void viewModel.cancelAppointment(appointmentType);
  };
  // An error next to an appointment appears below the card with the cancellation text. Without an
  // appointment or a type, the error view takes the card's place, with a "not found" text if
  // nothing has failed. The done button is there in either case.
  return (
    <HostColors>
      <BusyPage isBusy={loading} style={styles.contentContainer}>
        <CallTitle styles={styles} type={appointmentType} />
        {showEmailLink && <CpccEmailBanner />}
        {appointment && appointmentType ? (
          <>
            <CpccConfirmationCard
              appointment={appointment}
              isCancelled={cancelled}
              onCancel={() => setAsking(true)}
              onReschedule={() => viewModel.onReschedule(appointmentType)}
            />
            {error ? <LoadError error={error} onReload={load} text={errors.cancel} /> : null}
          </>
        ) : (
          <LoadError error={error} onReload={load} text={error ? undefined : errors.notFound} />
        )}
        <View style={styles.footerContainer}>
          <WideButton
            buttonText={buttons.doneButton}
            onPress={() => viewModel.onDone()}
            styleOverrides={{ buttonContainer: styles.buttonContainer }}
            type={ButtonType.LARGE_PRIMARY_ACTIVE}
          />
        </View>
        <Popup
          buttons={[
            { onPress: keep, text: buttons.cancelPopupMessageDismiss, type: "secondary" },
            { onPress: cancel, text: buttons.cancelPopupMessageConfirm, type: "primary" },
          ]}
          isVisible={isAsking}
          onBackdropPress={keep}
          title={messages.cancelMessageTitle}
        />
      </BusyPage>
    </HostColors>
  );
}
