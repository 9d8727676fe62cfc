/*
 * Names of days and months for the calendar, in both languages of the library.
 */
import type { CalendarNames } from "../../platform/calendar/types";

/**
 * The position is the meaning: days run from Sunday at 0 and months from January at 0, as the date
 * functions count. Keep Sunday first even though the calendar starts on Monday, because
 * `DatePicker` looks up spoken names by `date.day()`.
 */
export const languages: Record<"en" | "es", CalendarNames> = {
  en: {
    dayNames: ["SUNDAY", "MONDAY", "TUESDAY", "WEDNESDAY", "THURSDAY", "FRIDAY", "SATURDAY"],
    dayNamesShort: ["S", "M", "T", "W", "T", "F", "S"],
    monthNames: [
      "JANUARY",
      "FEBRUARY",
      "MARCH",
      "APRIL",
      "MAY",
      "JUNE",
      "JULY",
      "AUGUST",
      "SEPTEMBER",
      "OCTOBER",
      "NOVEMBER",
      "DECEMBER",
    ],
    monthNamesShort: ["JAN", "FEB", "MAR", "APR", "MAY", "JUN", "JUL", "AUG", "SEP", "OCT", "NOV", "DEC"],
  },
  es: {
    dayNames: ["Domingo", "Lunes", "Martes", "Miércoles", "Jueves", "Viernes", "Sábado"],
    dayNamesShort: ["D", "L", "M", "M", "J", "V", "S"],
    monthNames: [
      "Enero",
      "Febrero",
      "Marzo",
      "Abril",
      "Mayo",
      "Junio",
      "Julio",
      "Agosto",
      "Septiembre",
      "Octubre",
      "Noviembre",
      "Diciembre",
    ],
    monthNamesShort: ["Ene", "Feb", "Mar", "Abr", "May", "Jun", "Jul", "Ago", "Sep", "Oct", "Nov", "Dic"],
  },
};
