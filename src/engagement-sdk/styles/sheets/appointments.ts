import { sheet } from "../../../components/theme/sheet";
import { legible } from "../../../platform/colors/legible";
import type { SdkColors } from "../defaultSdkColors";
import { centered, GUTTER, square } from "../mixins";

const buttonContainer = { borderRadius: 45, marginTop: 12, width: "100%" } as const;

export function cpccAppointmentCalendarStyles({ cpcc }: SdkColors) {
  const slotText = { textAlign: "center" } as const;
  return sheet({
    calenderContainer: { backgroundColor: cpcc.defaultBackgroundColor, borderRadius: 30 },
    contentContainer: { backgroundColor: cpcc.defaultBackgroundColor },
    dateTextContainer: { alignItems: "center", paddingBottom: 12 },
    expandableCalenderContainer: { borderColor: cpcc.calendarBorderColor, minHeight: 90 },
    imageContainer: { ...centered, minHeight: 44 },
    noSlotAvailableText: { ...slotText, marginVertical: GUTTER },
    selectedSlot: { backgroundColor: legible(cpcc.selectedSlotBackgroundColor, cpcc.slotTextColor) },
    selectedSlotText: { ...slotText, color: cpcc.slotTextColor },
    slotContainer: {
      ...centered,
      borderColor: cpcc.slotBorderColor,
      borderWidth: 0.5,
      minHeight: 44,
      padding: 8,
      width: "50%",
    },
    slotsContainer: { flexDirection: "row", flexWrap: "wrap" },
    slotsWrapper: { backgroundColor: cpcc.highLightedBackgrounColor, padding: GUTTER },
    slotText,
    slotTitleText: { ...slotText, color: cpcc.subHeaderTextColor, fontSize: 15, lineHeight: 20, marginBottom: 12 },
  });
}

export const cpccScheduleAppointmentStyles = ({ cpcc }: SdkColors) =>
  sheet({
    appointmentInfoContainer: { paddingHorizontal: GUTTER },
    buttonContainer,
    contentContainer: { backgroundColor: cpcc.highLightedBackgrounColor, flexGrow: 1 },
    descriptionContainer: { paddingBottom: GUTTER, paddingHorizontal: GUTTER },
    descriptionText: { color: cpcc.descriptionTextColor, letterSpacing: 0.06 },
    footerContainer: { ...centered, padding: GUTTER },
    noteHeaderText: { color: cpcc.subHeaderTextColor, fontSize: 15, lineHeight: 20 },
    noteMessageText: { color: cpcc.noteTextColor, fontSize: 14, lineHeight: 20, marginTop: 4 },
    readMoreText: { color: cpcc.moreTextColor },
    titleContainer: { padding: GUTTER },
    titleText: { color: cpcc.titleTextColor },
  });

export const cpccConfirmationStyles = ({ cpcc }: SdkColors) =>
  sheet({
    buttonContainer,
    contentContainer: {
      backgroundColor: cpcc.highLightedBackgrounColor,
      flex: 1,
      paddingBottom: 150,
      paddingHorizontal: GUTTER,
    },
    subtitleTextContainer: { marginTop: 8, width: "90%" },
    titleContainer: { paddingVertical: GUTTER },
    titleText: { color: cpcc.titleTextColor },
  });

export function cpccConfirmationCardStyles({ cpcc }: SdkColors) {
  const line = (color: string) => ({ color, marginTop: 8, textAlign: "center" }) as const;
  const booked = line(cpcc.textColor);
  const cancelled = { ...booked, textDecorationLine: "line-through", textDecorationStyle: "solid" } as const;
  return sheet({
    appointmentDateText: booked,
    appointmentTimeText: booked,
    buttonContainer,
    cancelDateText: cancelled,
    cancelTimeText: cancelled,
    cardContainer: { backgroundColor: cpcc.defaultBackgroundColor, borderRadius: 10, padding: 24 },
    cardContentWrapper: { flexBasis: 0, flexGrow: 1 },
    forgroundImage: { ...square(120), left: 15, position: "absolute", top: 0, zIndex: 1 },
    greyText: { ...line(cpcc.descriptionTextColor), fontWeight: "bold" },
    imagesContainer: {
      ...square(94),
      alignSelf: "center",
      borderRadius: 94,
      marginBottom: 12,
      overflow: "hidden",
      zIndex: 2,
    },
    maskImage: { ...square(94), left: 0, position: "absolute", top: 0 },
    rescheduleLink: line(cpcc.titleTextColor),
    rescheduleText: line(cpcc.descriptionTextColor),
  });
}
