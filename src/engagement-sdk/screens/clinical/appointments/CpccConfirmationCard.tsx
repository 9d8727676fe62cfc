/*
 * Draws one appointment as a card in two states, chosen by `isCancelled`. A standing appointment
 * shows the pharmacy's message and two buttons, one to reschedule and one to cancel. A cancelled
 * one shows the cancellation text, which is also announced, and a single link to book again. The
 * card keeps no state and sends no request: both actions go to the caller's callbacks, and the
 * look changes when the caller passes a new `isCancelled`.
 */
import { Image, View } from "react-native";
import { BodyCopy, BodyLink, ButtonType, H2 } from "../../../../components";
import { useAnnouncement } from "../../../../platform/accessibility/useAnnouncement";
import { Card } from "../../../../skerl-components";
import { Language } from "../../../content";
import { useContent, useLanguage, useStyles } from "../../../core/hooks";
import { fixedImages } from "../../../images";
import { getFormattedDate } from "../../../utils/dates";
import { fillTemplate } from "../../../utils/fillTemplate";
import type { Appointment } from "../../../view-models/clinical/appointments/slots";
import { WideButton } from "../WideButton";
import { timesOf } from "./timesOf";

interface Props {
  appointment: Appointment;
  isCancelled?: boolean;
  onCancel: () => void;
  onReschedule: () => void;
}

/**
 * Takes the appointment apart in the parameter list, so `date`, `day` and `slot` must all come
 * from the same appointment. Leaving out `isCancelled` gives the standing state.
 */
export function CpccConfirmationCard({ appointment: { date, day, slot }, isCancelled, onCancel, onReschedule }: Props) {
  const { buttons, messages } = useContent().cpccContent.cpccAppointmentContent;
  const styles = useStyles().cpccConfirmationCardStyles;
  const language = useLanguage();
  // Stays undefined while the appointment stands, so there is text to announce only after a
  // cancellation. The result is spread onto the `BodyCopy` that shows the same message.
  const announced = useAnnouncement(isCancelled ? messages.pharmacyCancelResponse : undefined);
  // The server isn't told the language, so its weekday is English.
  const weekday = (language === Language.EN && day) || getFormattedDate(date, "dddd", language);
  // The heading joins the weekday with a date whose pattern depends on the state. In English,
  // 2031-01-03 reads "Friday 01/03/31" while booked, from the formatter's default pattern, and
  // "Friday Jan 03, 2031" once cancelled.
  return (
    <Card styles={{ container: styles.cardContainer }}>
      <View aria-hidden style={styles.imagesContainer}>
        <Image source={fixedImages.appointmentMask} style={styles.maskImage} />
        <Image source={fixedImages.appointmentForeground} style={styles.forgroundImage} />
      </View>
      <View style={styles.cardContentWrapper}>
        <BodyCopy {...announced} style={styles.greyText}>
          {isCancelled ? messages.pharmacyCancelResponse : messages.pharmacyMessage}
        </BodyCopy>
        <H2
          maxFontSizeMultiplier={1.3}
          styleOverrides={{ h2: isCancelled ? styles.cancelDateText : styles.appointmentDateText }}
        >
          {`${weekday} ${getFormattedDate(date, isCancelled ? "MMM DD, YYYY" : undefined, language)}`}
        </H2>
        <H2
          maxFontSizeMultiplier={1.3}
          styleOverrides={{ h2: isCancelled ? styles.cancelTimeText : styles.appointmentTimeText }}
        >
          {fillTemplate(messages.between, timesOf(slot))}
        </H2>
      </View>
      {isCancelled ? (
        <View style={styles.rescheduleContainer}>
          <BodyCopy style={styles.rescheduleText}>{messages.rescheduleMessage}</BodyCopy>
          <BodyLink onPress={onReschedule} styleOverrides={{ bodyLink: styles.rescheduleLink }}>
            {buttons.rescheduleLink}
          </BodyLink>
        </View>
      ) : (
        <View style={styles.buttonsContainer}>
          <WideButton
            buttonText={buttons.rescheduleButton}
            onPress={onReschedule}
            styleOverrides={{ buttonContainer: styles.buttonContainer }}
            type={ButtonType.LARGE_SECONDARY_ACTIVE}
          />
          <WideButton
            buttonText={buttons.cancelAppointment}
            onPress={onCancel}
            styleOverrides={{ buttonContainer: styles.buttonContainer }}
            type={ButtonType.LARGE_SECONDARY_ACTIVE}
          />
        </View>
      )}
    </Card>
  );
}
