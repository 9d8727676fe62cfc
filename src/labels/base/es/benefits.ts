/*
 * Supplies the Spanish benefits summary, one title and description per type of care, in the shape
 * of the English object.
 */
import type { benefits as en } from "../en/benefits";

/**
 * subheader is split so that the link can be styled separately: subheaderLinkText goes in at %1,
 * giving "visite nuestro sitio web y consulte". The inserted noun must stay masculine singular to
 * agree with "nuestro".
 */
export const benefits: typeof en = {
  headerSection: {
    subheader:
      "Este es solo un resumen de sus beneficios. Para ver la información completa, visite nuestro %1 y consulte su manual para miembros.",
    subheaderLinkText: "sitio web",
  },
  dentalCare: {
    content: "Revisiones, limpiezas y otros servicios dentales.",
    title: "Atención dental",
  },
  pharmacyCare: {
    content: "Medicamentos con receta en las farmacias de su plan.",
    title: "Farmacia",
  },
  medicalCare: {
    content: "Visitas al médico, atención en el hospital, análisis y más.",
    title: "Atención médica",
  },
  visionCare: {
    content: "Exámenes de la vista y lentes.",
    title: "Atención de la vista",
  },
  titleContainer: {
    title: "Beneficios",
  },
};
