/*
 * Supplies the Spanish text for the home dashboard: the welcome banner, member details, a carousel
 * of benefits, and cards leading to care, the ID card and the pharmacy. Most of the strings are
 * fixed; the markers take the member's name, ID, renewal date and refill counts. The refill
 * messages come in variants that differ by prescription type and by number, and the caller has to
 * choose among them.
 */
import type { dashboard as en } from "../en/dashboard";

/**
 * With one pharmacy refill the singular text reads "Tiene 1 receta de farmacia lista para
 * resurtir"; with 3 the plural needs "recetas" and "listas". When both types are ready, %1 counts
 * pharmacy and %2 specialty. Those two strings are identical because even one of each makes two
 * prescriptions, which is already plural in Spanish.
 */
export const dashboard: typeof en = {
  benefitsCarousel: {
    dentalCare: {
      content: "Revisiones, limpiezas y otros servicios dentales.",
      title: "Beneficios dentales",
    },
    medicalCare: {
      content: "Visitas al médico, atención en el hospital, análisis y más.",
      title: "Beneficios médicos",
    },
    pharmacyCare: {
      content: "Medicamentos con receta en las farmacias de su plan.",
      title: "Beneficios de farmacia",
    },
    visionCare: {
      content: "Exámenes de la vista y lentes.",
      title: "Beneficios de la vista",
    },
  },
  benefitsHeader: "Sus beneficios",
  findCare: {
    content: "Busque médicos, hospitales y más",
    title: "Asistencia",
  },
  idCard: {
    content: "Vea su tarjeta de ID",
    title: "Tarjeta de ID",
  },
  memberInfo: {
    memberId: "ID de miembro: %1",
    renewalDate: "Fecha de renovación: %1",
  },
  pharmacy: {
    content: "Vea sus recetas y pedidos",
    deeplinkedContent: "Consulte sus recetas disponibles en nuestro sitio web",
    manageTitle: "Administre sus recetas ",
    refillTitle: "Resurta sus recetas",
    refillContentBothPlural: "Tiene recetas listas para resurtir: %1 de farmacia y %2 de especialidad.",
    refillContentBothSingular: "Tiene recetas listas para resurtir: %1 de farmacia y %2 de especialidad.",
    refillContentPharmacyPlural: "Tiene %1 recetas de farmacia listas para resurtir.",
    refillContentPharmacySingular: "Tiene %1 receta de farmacia lista para resurtir.",
    refillContentSpecialtyPlural: "Tiene %1 recetas de especialidad listas para resurtir.",
    refillContentSpecialtySingular: "Tiene %1 receta de especialidad lista para resurtir.",
    title: "Farmacia",
  },
  renewalSoon: {
    content: "Renueve ahora para no perder sus beneficios",
    title: "Pronto debe renovar",
  },
  welcomeBanner: {
    subtext: "¿Qué desea hacer hoy?",
    title: "Le damos la bienvenida, %1:",
  },
};
