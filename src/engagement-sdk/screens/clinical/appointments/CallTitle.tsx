import { View } from "react-native";
import { H1 } from "../../../../components";
import { useContent, useStyles } from "../../../core/hooks";
import { AppointmentType } from "../../../model/clinical/appointments";

export function CallTitle({ type }: { type?: AppointmentType }) {
  const { medicationReviewTitle, requestCallbackTitle } = useContent().cpccContent.cpccAppointmentContent.messages;
  const { titleContainer, titleText } = useStyles().cpccScheduleAppointmentStyles;
  return (
    <View style={titleContainer}>
      <H1 maxFontSizeMultiplier={1.2} styleOverrides={{ h1: titleText }}>
        {type === AppointmentType.COMPREHENSIVE_MEDICAL_REVIEW ? medicationReviewTitle : requestCallbackTitle}
      </H1>
    </View>
  );
}
