/*
 * Explains a medication review or a callback to the member, with a button that switches between a
 * short and a long text. The appointment's type and status select the text from the content, and
 * local state holds its length.
 */
import { useState } from "react";
import { View } from "react-native";
import { BodyCopy } from "../../../../components";
import { Touchable } from "../../../../platform/interaction/Touchable";
import { useContent, useStyles } from "../../../core/hooks";
import { AppointmentStatus, AppointmentType } from "../../../model/clinical/appointments";
import type { QuestionnaireEligibility } from "../../../model/clinical/questionnaires";

/** Why to book or move the call: in a line, or in full. */
export function CallDescription({ entry: { appointmentType, status } }: { entry: QuestionnaireEligibility }) {
  const { buttons, messages } = useContent().cpccContent.cpccAppointmentContent;
  const styles = useStyles().cpccScheduleAppointmentStyles;
  const [isLong, setLong] = useState(false);
  // Other statuses have no description. The return comes after the hooks, which must run in the
  // same order on every render.
  if (status !== AppointmentStatus.SCHEDULED && status !== AppointmentStatus.UNSCHEDULED) return null;

  const call = appointmentType === AppointmentType.COMPREHENSIVE_MEDICAL_REVIEW ? "cmr" : "git";
  const stage = status === AppointmentStatus.SCHEDULED ? "Scheduled" : "Unscheduled";
  // Builds the content key. A scheduled review gives "cmrScheduledShortDescription" at first and
  // "cmrScheduledDescription" once expanded, so renaming a message breaks this lookup.
  const text = messages[`${call}${stage}${isLong ? "" : "Short"}Description`];
  // A line break and the whitespace after it become one blank line: "a\n   b" turns into "a\n\nb".
  return (
    <View style={styles.descriptionContainer}>
      {/* The long texts have indented lines. */}
      <BodyCopy style={styles.descriptionText}>{text.replace(/\n\s*/g, "\n\n")}</BodyCopy>
      <Touchable
        accessibilityRole="button"
        aria-expanded={isLong}
        onPress={() => setLong(!isLong)}
        style={styles.readMoreButton}
      >
        <BodyCopy style={styles.readMoreText}>{isLong ? buttons.showLess : buttons.readMore}</BodyCopy>
      </Touchable>
    </View>
  );
}
