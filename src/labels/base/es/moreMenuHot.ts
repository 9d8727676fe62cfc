/*
 * Supplies Spanish text for the menu that includes logout, live chat and links to claims, pharmacy
 * and profile.
 */
import type { moreMenuHot as en } from "../en/moreMenuHot";

/**
 * Keys must match the English shape exactly, but the compiler checks no wording, so a text left in
 * English would still compile.
 */
export const moreMenuHot: typeof en = {
  manageHealthcare: {
    claim: "Reclamaciones",
    benefits: "Beneficios",
    familyHealthRecord: "Registro de salud familiar",
    findCare: "Asistencia",
    pharmacy: "Farmacia",
    profile: "Perfil",
    title: "ADMINISTRAR SU ATENCIÓN MÉDICA",
  },
  support: {
    aboutApp: "Acerca de nuestra aplicación",
    appLanguage: "Idioma de la aplicación",
    contactUs: "Contacta con Zelbrona",
    frequentQuestions: "Preguntas frecuentes",
    liveChat: "Chat en vivo",
    logout: "Cerrar sesión",
    messagesToUs: "Mensajes para nosotros",
    privacyPolicy: "Política de privacidad",
    requestACall: "Solicitar una llamada",
    title: "AYUDA",
    wasteFraudAbuse: "Desperdicio, fraude y abuso",
  },
  title: "Menú Más",
};
