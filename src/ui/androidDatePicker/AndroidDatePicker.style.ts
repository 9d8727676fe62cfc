/*
 * Derives the look of the calendar and its date field from the colour schema and the hairline
 * width the style function is given. The interface names the parts that can be styled, and the
 * function gives a default for each. The day styles are meant to be stacked: the view lays the
 * style for a choosable day over the plain one and the style for the selected day over both, so
 * the later colours win.
 */
import type { TextStyle, ViewStyle } from "react-native";
import type { StyleFunction } from "../../app/base/StyledComponent";

export interface AndroidDatePickerStyleSchema {
  calendarBodyContainer: ViewStyle;
  calendarContainer: ViewStyle;
  calendarDayContainer: ViewStyle;
  /**
   * Laid over days that can be chosen, whichever month they lie in; a day of the shown month that
   * cannot be chosen goes without it.
   */
  calendarDayCurrentMonthContainer: ViewStyle;
  calendarDayCurrentMonthText: TextStyle;
  calendarDaySelectedContainer: ViewStyle;
  calendarDaySelectedText: TextStyle;
  calendarDayText: TextStyle;
  calendarHeaderContainer: ViewStyle;
  calendarMonthYearTitleText: TextStyle;
  /**
   * With flex 1 on each button and 5 on the title, a button takes 1/7 of the header, about the
   * width of one day column.
   */
  calendarNavigationButton: ViewStyle;
  calendarNavigationIcon: TextStyle;
  calendarWeekContainer: ViewStyle;
  inputRightIcon: TextStyle;
  modelContentContainer: ViewStyle;
}

export const AndroidDatePickerStyle: StyleFunction<AndroidDatePickerStyleSchema> = ({ colorSchema, hairlineWidth }) => {
  // Choosable days take the inactive toggle colours and the selected day the active ones. Other
  // days keep the border colour for their text and so look faint.
  const { cards, formField, links, toggleable } = colorSchema.pages.formColors;
  const { inputBorders } = formField;
  return {
    calendarBodyContainer: { borderColor: inputBorders, borderWidth: hairlineWidth },
    calendarContainer: { alignSelf: "center", marginVertical: 20, maxWidth: "100%" },
    calendarDayContainer: { borderColor: inputBorders, borderWidth: hairlineWidth, flex: 1, minHeight: 40 },
    calendarDayCurrentMonthContainer: { backgroundColor: toggleable.inactive.backgroundColor },
    calendarDayCurrentMonthText: { color: toggleable.inactive.color },
    calendarDaySelectedContainer: { backgroundColor: toggleable.active.backgroundColor },
    calendarDaySelectedText: { color: toggleable.active.color },
    calendarDayText: {
      color: inputBorders,
      fontFamily: colorSchema.typeFace,
      fontSize: 16,
      lineHeight: 40,
      textAlign: "center",
    },
    calendarHeaderContainer: {
      alignItems: "center",
      backgroundColor: cards.backgroundColor,
      borderColor: inputBorders,
      flexDirection: "row",
      minHeight: 40,
    },
    calendarMonthYearTitleText: {
      color: cards.foregroundColor,
      fontFamily: colorSchema.typeFace,
      fontSize: 18,
      lineHeight: 40,
      textAlign: "center",
    },
    calendarNavigationButton: { alignItems: "center", alignSelf: "stretch", flex: 1, justifyContent: "center" },
    calendarNavigationIcon: { color: links, textAlign: "center" },
    calendarWeekContainer: { flexDirection: "row" },
    inputRightIcon: { fontSize: 30 },
    modelContentContainer: { maxWidth: 480, width: "90%" },
  };
};
