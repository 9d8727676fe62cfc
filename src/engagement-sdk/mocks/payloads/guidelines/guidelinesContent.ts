/*
 * Puts together the texts of the preventive guidelines page in English and Spanish, with the
 * safety tips and the guidelines built from the same `t`.
 */
import { localized } from "../localized";
import { ageRanges, guidelines } from "./guidelines";
import { safetyTips } from "./safetyTips";

/**
 * Guideline codes join "Male" or "Female" to an entry of `ageRanges` in either language. The
 * labels here are translated, so a lookup must not use the label: "Hombre" appears in no code.
 */
export const guidelinesContent = localized((t) => ({
  title: t("Preventive Health Guidelines", "Guías de salud preventiva"),
  description: t(
    "Screenings and vaccines catch problems early or stop them altogether. See which ones to ask your doctor about.",
    "Las pruebas y las vacunas detectan problemas a tiempo o los evitan. Vea por cuáles preguntar a su médico.",
  ),
  pregnantDescription: t("Are you expecting a baby?", "¿Está esperando un bebé?"),
  pregnant: t("See the guidelines for pregnancy", "Vea las guías para el embarazo"),
  genderTitle: t("Gender", "Sexo"),
  male: t("Male", "Hombre"),
  female: t("Female", "Mujer"),
  ageTitle: t("Age", "Edad"),
  ageRanges,
  btnViewResults: t("View Results", "Ver resultados"),
  patientSafetyTitle: t("Patient Safety Tips", "Consejos de seguridad para pacientes"),
  patientSafetyTips: safetyTips(t),
  guidelines: guidelines(t),
}));
