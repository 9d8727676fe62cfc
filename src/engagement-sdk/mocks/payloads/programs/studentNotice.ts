/*
 * Supplies the localized texts and analytics names of a notice that suggests the campus clinic
 * before a video visit.
 */
import { localized } from "../localized";

/**
 * Event names bypass `t`, so they are the same in both languages. "Close" gives
 * `campusClinicModalClose` for web.
 */
const event = (button: string) => ({
  mobile: `Medvoke Online - Campus Clinic Reminder Modal - ${button} Button`,
  web: `campusClinicModal${button}`,
});

export const studentNotice = localized((t) => ({
  default: {
    labels: {
      header: t("Have you tried your campus clinic?", "¿Ya consultó a la clínica de su campus?"),
      description: t(
        "Your campus clinic may see you today, often at no cost. You can also go on to a video visit.",
        "La clínica de su campus podría atenderle hoy, a menudo sin costo. También puede seguir con la consulta por video.",
      ),
      continueBtn: t("Continue", "Continuar"),
      cancelBtn: t("Cancel", "Cancelar"),
      analytics: { continueBtn: event("Continue"), cancelBtn: event("Cancel"), closeBtn: event("Close") },
    },
  },
}));
