/*
 * Shows an optional heading and one link row per safety tip, for both the chooser and the
 * guidelines page. A press passes the tip's code to the safety tip route, where
 * PhgPatientSafetyTips looks the tip up by it.
 */
import { View } from "react-native";
import { H1 } from "../../../../components";
import { useNavigate, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import type { PhgContent } from "../../../model/programs/PhgContent";
import { LinkRows } from "../common/LinkRows";

/**
 * Taken from PhgContent, so both callers can hand over the two fields just as they stand in the
 * content.
 */
type Props = Pick<PhgContent, "patientSafetyTips" | "patientSafetyTitle">;

/** The list of safety tips. */
export function PhgPatientSafety({ patientSafetyTips, patientSafetyTitle }: Props) {
  const navigate = useNavigate();
  const styles = useStyles().programs.phgPatientSafetyStyles;
  return (
    <View style={styles.rootContainer}>
      {patientSafetyTitle ? (
        <H1 maxFontSizeMultiplier={1.3} styleOverrides={{ h1: styles.title }}>
          {patientSafetyTitle}
        </H1>
      ) : null}
      <LinkRows
        links={patientSafetyTips}
        onPress={({ code }) => navigate(EngagementRoutes.PHG_PATIENT_SAFETY, { params: { code } })}
        styles={{ title: styles.navigationLinkTitle }}
      />
    </View>
  );
}
