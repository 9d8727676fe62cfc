/*
 * Turns a colour scheme into the looks of the text field and the date picker. The components read
 * these through `useStyles`, which also takes a caller's `styleOverrides`. The text field gets one
 * flat sheet, while the picker gets a group of parts, each meant for a different child.
 */
import type { CalendarTheme } from "../../platform/calendar/types";
import type { ColorScheme } from "../theme/colorScheme";
import { type Style, sheet } from "../theme/sheet";

export function textInputStyles({ textInput }: ColorScheme) {
  // Shared by `focusText` and `nonFocusText`, which differ only in colours, so that nothing moves
  // when the focus changes. `minWidth: 0` lets the input shrink within its row.
  const input: Style = {
    borderBottomWidth: 1,
    flex: 1,
    fontFamily: "SFProText-Regular",
    fontSize: 16,
    minHeight: 50,
    minWidth: 0,
  };
  // In `iconStyles` the margin of -44 cancels the width of 44, so the button lies over the end of
  // the input and takes no room in the row. The picture is 20 wide and sits at the right edge; the
  // 28 of `besideIcon` keeps the text clear of it with 8 to spare.
  return sheet({
    alertImage: { height: 18, marginRight: 8, width: 18 },
    besideIcon: { paddingRight: 28 },
    body: { flexDirection: "row" },
    errorContainer: { alignItems: "center", flexDirection: "row", marginTop: 8 },
    errorText: {
      color: textInput.errorBorderBottomColor,
      flexShrink: 1,
      fontFamily: "SFProText-Regular",
      fontSize: 13,
      fontStyle: "normal",
      fontWeight: "normal",
      letterSpacing: 0,
      lineHeight: 18,
      textTransform: "none",
    },
    focusText: { ...input, borderBottomColor: textInput.focusBorderBottomColor, color: textInput.focusText },
    icon: { height: 20, width: 20 },
    iconContainer: { alignSelf: "flex-end" },
    iconStyles: { justifyContent: "center", marginLeft: -44, width: 44 },
    nonFocusText: { ...input, borderBottomColor: textInput.borderBottomColor, color: textInput.color },
    rootContainer: { marginVertical: 10 },
    textFieldTitle: {
      color: textInput.text,
      fontFamily: "SFProText-Bold",
      fontSize: 16,
      letterSpacing: 0,
      lineHeight: 20,
    },
  });
}

export function defaultDatePickerStyles({ datepicker }: ColorScheme) {
  // The faces are bold by themselves: given a weight as well, Android would look for another file.
  const calendarTheme: CalendarTheme = {
    calendarBackground: datepicker.background,
    monthTextColor: datepicker.monthText,
    selectedDayBackgroundColor: datepicker.selectedDay,
    selectedDayTextColor: datepicker.selectedText,
    textDayFontFamily: "SFProText-Bold",
    textDayFontSize: 12,
    textDayHeaderFontFamily: "SFProText-Regular",
    textDayHeaderFontSize: 16,
    textDayStyle: { color: datepicker.textDay, fontFamily: "SFProText-Bold", fontSize: 14 },
    textMonthFontFamily: "SFProText-Bold",
    textMonthFontSize: 18,
    textSectionTitleColor: datepicker.titleText,
    todayTextColor: datepicker.todayText,
  };
  // `bottomDrawer` and `button` are handed on as `styleOverrides`, so their keys have to be those
  // that the drawer and the button read. `calendarTheme` stays a plain object because it is passed
  // as a theme, not as a style. The outer `titleText` is the line above the calendar; the one
  // inside `bottomDrawer` is the sheet's title.
  return {
    bottomDrawer: sheet({
      closeIcon: { color: datepicker.closeIcon },
      dialog: { padding: 0 },
      titleContainer: { marginBottom: 0, marginLeft: 20, marginTop: 20 },
      titleText: { fontFamily: "SFProText-Bold", fontSize: 20 },
    }),
    button: sheet({ buttonContainer: { flex: 1 }, stretchGuard: { flex: 0, margin: 20, marginBottom: 8 } }),
    calendarTheme,
    ...sheet({
      titleText: {
        color: datepicker.titleText,
        fontFamily: "SFProText-Regular",
        fontSize: 15,
        marginBottom: 15,
        marginHorizontal: 20,
      },
    }),
  };
}
