/*
 * Turns the `cpcc` group of the given colours into styles for picking an appointment slot,
 * scheduling it and confirming it. The four functions are independent: they share no state, and a
 * new set of colours reaches the styles only by calling them again. Colours either go in unchanged
 * or pass through `readable` or `legible` first.
 */
import { sheet } from "../../../components/theme/sheet";
import { legible } from "../../../platform/colors/legible";
import type { SdkColors } from "../defaultSdkColors";
import { asIs, centered, fonts, GUTTER, pillButton, readable, square, text } from "../mixins";

/**
 * `slotsContainer` wraps its row and a slot is 50% wide, so slots sit two to a line. Two halves
 * already fill the line, so a gap or a horizontal margin on the slots would push the second one
 * down; `padding` on the slot is safe because React Native counts it inside the width.
 */
export function cpccAppointmentCalendarStyles({ cpcc }: SdkColors) {
  // `as const` keeps "center" a literal type. In an object declared outside the `sheet` call it
  // would widen to `string`, which is not a valid `textAlign`.
  const slotText = { textAlign: "center" } as const;
  // For the selected slot the background is what `legible` works out, with the text colour as its
  // partner, while `selectedSlotText` uses `slotTextColor` as it is. Change the two together.
  return sheet({
    calenderContainer: { backgroundColor: cpcc.defaultBackgroundColor, borderRadius: 30, paddingTop: 16 },
    contentContainer: { backgroundColor: cpcc.defaultBackgroundColor },
    dateTextContainer: { marginBottom: 8 },
    expandableCalenderContainer: { borderColor: cpcc.calendarBorderColor, minHeight: 90 },
    handle: { height: 5, width: 40 },
    imageContainer: { ...centered, minHeight: 44 },
    monthText: { fontFamily: fonts.semibold, textAlign: "center" },
    noSlotAvailableText: { ...slotText, margin: GUTTER, marginTop: 2 * GUTTER },
    selectedSlot: { backgroundColor: legible(cpcc.selectedSlotBackgroundColor, cpcc.slotTextColor) },
    selectedSlotText: { ...slotText, color: cpcc.slotTextColor },
    slotContainer: {
      ...centered,
      backgroundColor: cpcc.defaultBackgroundColor,
      borderColor: cpcc.slotBorderColor,
      minHeight: 48,
      padding: 8,
      width: "50%",
    },
    slotTitleText: { ...slotText, color: cpcc.subHeaderTextColor, fontSize: 15, lineHeight: 20 },
    slotsContainer: { flexDirection: "row", flexWrap: "wrap", marginHorizontal: GUTTER, marginTop: GUTTER },
    slotText,
    slotsWrapper: { backgroundColor: cpcc.highLightedBackgrounColor },
  });
}

/**
 * `alignSelf` keeps the read-more button as wide as its text instead of the full line, and
 * `minHeight` keeps it 44 high although the text is lower.
 */
export const cpccScheduleAppointmentStyles = ({ cpcc }: SdkColors) =>
  sheet({
    appointmentInfoContainer: { gap: 4, paddingBottom: GUTTER, paddingHorizontal: GUTTER },
    buttonContainer: { marginBottom: 12, borderRadius: 45 },
    contentContainer: { backgroundColor: cpcc.highLightedBackgrounColor },
    descriptionContainer: { paddingBottom: 8, paddingHorizontal: GUTTER },
    descriptionText: { color: cpcc.descriptionTextColor, letterSpacing: 0.06 },
    footerContainer: { paddingBottom: 8, paddingTop: GUTTER, justifyContent: "center" },
    noteContainer: { marginBottom: GUTTER, marginHorizontal: GUTTER },
    noteHeaderText: { ...text(fonts.semibold, 15, 20), color: cpcc.subHeaderTextColor },
    noteMessageText: { color: cpcc.noteTextColor, fontSize: 14, lineHeight: 20, marginTop: 4 },
    readMoreButton: { alignSelf: "flex-start", justifyContent: "center", minHeight: 44 },
    readMoreText: { color: readable(cpcc.moreTextColor) },
    titleContainer: { padding: GUTTER },
    titleText: { color: readable(cpcc.titleTextColor) },
  });

/**
 * `flexGrow: 1` lets short content fill the scroll area, and the bottom padding keeps 150 free
 * after the last element.
 */
export const cpccConfirmationStyles = ({ cpcc }: SdkColors) =>
  sheet({
    buttonContainer: pillButton("100%", 45),
    contentContainer: { backgroundColor: cpcc.highLightedBackgrounColor, flexGrow: 1, paddingBottom: 150 },
    emailBanner: { marginBottom: GUTTER, marginHorizontal: GUTTER },
    footerContainer: { padding: GUTTER },
    subtitleTextContainer: { width: "90%" },
    titleContainer: { padding: GUTTER },
    titleText: { color: readable(cpcc.titleTextColor) },
  });

/**
 * `borderRadius: 94` on a 94 square is more than half the side, so the result is a full circle,
 * and `overflow: "hidden"` cuts `maskImage` to it. Among siblings, `zIndex` 2 draws the circle
 * over `forgroundImage`, which has 1.
 */
export function cpccConfirmationCardStyles({ cpcc }: SdkColors) {
  const line = (color: string) => ({ color, marginTop: 8, textAlign: "center" }) as const;
  const booked = line(cpcc.textColor);
  // Spreads `booked`, so a cancelled date keeps the colour, spacing and alignment of a booked one
  // and differs just by the line through it.
  const cancelled = { ...booked, textDecorationLine: "line-through", textDecorationStyle: "solid" } as const;
  return sheet({
    appointmentDateText: booked,
    appointmentTimeText: booked,
    buttonContainer: pillButton("100%", 45),
    buttonsContainer: { marginTop: 12 },
    cancelDateText: cancelled,
    cancelTimeText: cancelled,
    cardContainer: {
      alignItems: "stretch",
      backgroundColor: cpcc.defaultBackgroundColor,
      borderRadius: 10,
      marginHorizontal: GUTTER,
      padding: 24,
    },
    cardContentWrapper: asIs,
    forgroundImage: { ...square(120), left: 15, position: "absolute", top: 0, zIndex: 1 },
    greyText: { ...line(cpcc.descriptionTextColor), fontFamily: fonts.bold },
    imagesContainer: {
      ...square(94),
      alignSelf: "center",
      borderRadius: 94,
      marginBottom: 12,
      overflow: "hidden",
      zIndex: 2,
    },
    maskImage: { ...square(94), left: 0, position: "absolute", top: 0 },
    rescheduleContainer: { alignItems: "center", gap: 8, marginTop: 12 },
    rescheduleLink: { color: readable(cpcc.titleTextColor), textAlign: "center" },
    rescheduleText: line(cpcc.descriptionTextColor),
  });
}
