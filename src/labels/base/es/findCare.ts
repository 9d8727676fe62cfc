/*
 * Provides the Spanish text for the care screen: a heading that asks what kind of care is needed,
 * then a menu of choices. Each menu entry pairs a title with a subtitle that says what the choice
 * leads to.
 */
import type { findCare as en } from "../en/findCare";

/**
 * The nurse wording appears twice, as menu.nurse.title and talkToNurse.title. Keep them equal if
 * the second is to match the choice a member tapped.
 */
export const findCare: typeof en = {
  headerSection: {
    header: "¿Qué tipo de atención necesita?",
    subheader: "Elija una opción.",
  },
  menu: {
    changePcp: {
      subtitle: "Elija un nuevo médico para su atención de rutina",
      title: "Cambiar de médico de atención primaria",
    },
    communityResources: {
      subtitle: "Reciba ayuda con alimentos, vivienda, transporte y más",
      title: "Recursos comunitarios",
    },
    doctorsHospitals: {
      subtitle: "Busque atención dentro de su plan",
      title: "Buscar médicos y hospitales",
    },
    findPharmacy: {
      subtitle: "Busque una farmacia cerca de usted",
      title: "Buscar una farmacia",
    },
    healthScreener: {
      subtitle: "Responda algunas preguntas sobre su salud",
      title: "Responda su evaluación de riesgos de salud",
    },
    nurse: {
      subtitle: "Línea de enfermería las 24 horas",
      title: "Hablar con una enfermera",
    },
    symptomChecker: {
      subtitle: "Vea qué pueden significar sus síntomas",
      title: "Revisar mis síntomas",
    },
  },
  talkToNurse: {
    title: "Hablar con una enfermera",
  },
  title: "Asistencia",
};
