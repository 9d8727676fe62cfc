/*
 * Shows the heading for a call, in the styles of whichever screen uses it.
 */
import { View } from "react-native";
import { H1 } from "../../../../components";
import type { Style } from "../../../../components/theme/sheet";
import { useContent } from "../../../core/hooks";
import { AppointmentType } from "../../../model/clinical/appointments";

interface Props {
  styles: Record<"titleContainer" | "titleText", Style>;
  /**
   * May be missing, as the type can come from navigation parameters; the heading is then the one
   * for a callback.
   */
  type?: AppointmentType;
}

export function CallTitle({ styles: { titleContainer, titleText }, type }: Props) {
  const { medicationReviewTitle, requestCallbackTitle } = useContent().cpccContent.cpccAppointmentContent.messages;

  // The text's growth with the system font size is capped at 1.2 times.
  return (
    <View style={titleContainer}>
      <H1 maxFontSizeMultiplier={1.2} styleOverrides={{ h1: titleText }}>
        {type === AppointmentType.COMPREHENSIVE_MEDICAL_REVIEW ? medicationReviewTitle : requestCallbackTitle}
      </H1>
    </View>
  );
}
