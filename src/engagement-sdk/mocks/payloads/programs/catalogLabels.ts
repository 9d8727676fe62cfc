/*
 * Supplies the fixed wording around the program lists as functions of t, so that a catalog in one
 * language and a catalog in two can use the same texts. Callers spread or nest the results in
 * their own documents.
 */
import type { Translate } from "../localized";

/** The labels that both catalogs share. */
export const catalogLabels = (t: Translate) => ({
  banner: {
    clinicalProgramsActionPlan: t(
      "These programs go well with your action plan.",
      "Estos programas complementan su plan de acción.",
    ),
  },
  hours: {
    hoursLabel: t("Hours", "Horario"),
    days: {
      monday: t("Monday", "Lunes"),
      tuesday: t("Tuesday", "Martes"),
      wednesday: t("Wednesday", "Miércoles"),
      thursday: t("Thursday", "Jueves"),
      friday: t("Friday", "Viernes"),
      saturday: t("Saturday", "Sábado"),
      sunday: t("Sunday", "Domingo"),
    },
    available247: t("Open 24 hours a day, 7 days a week", "Disponible las 24 horas, los 7 días de la semana"),
    closed: t("Closed", "Cerrado"),
    easternTime: t("ET", "hora del Este"),
    am: t("am", "a.m."),
    pm: t("pm", "p.m."),
  },
});

/**
 * The description differs by catalog, so the caller passes it already worded in the right
 * language; t isn't applied to it. The labels "Days: " and "Hours: " end in a space, which
 * separates them from what follows.
 */
export const vendorDrawerLabels = (t: Translate, description: string) => ({
  title: t("Partner Program", "Programa asociado"),
  subTitle: t("You are about to leave the app", "Está por salir de la app"),
  description,
  operationHoursTitle: t("Hours of Operation", "Horario de atención"),
  days: t("Days: ", "Días: "),
  hours: t("Hours: ", "Horas: "),
  continue: t("Continue", "Continuar"),
  email: t("Email", "Enviar correo"),
  call: t("Call", "Llamar"),
});
