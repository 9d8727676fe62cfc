/*
 * Supplies Spanish text for a menu that offers language choice, help links and a sign-in prompt.
 * The annotation below makes a key that is missing or extra compared with the English object a
 * compile error.
 */
import type { moreMenuCold as en } from "../en/moreMenuCold";

/**
 * In loginContinue, link is worded to fill %1 in content, giving "Para continuar, inicie sesión."
 */
export const moreMenuCold: typeof en = {
  appVersion: "Versión de la aplicación",
  languages: {
    title: {
      header: "Idioma de la aplicación",
    },
    languageOptions: {
      english: "Inglés",
      spanish: "Español",
    },
    loginContinue: {
      content: "Para continuar, %1.",
      link: "inicie sesión",
    },
  },
  manageHealthcare: {
    findADoctor: "Buscar un médico",
    title: "ADMINISTRAR SU ATENCIÓN MÉDICA",
  },
  navigator: {
    defaultTitle: "Más",
    frequentQuestions: "Preguntas frecuentes",
    languages: "Idioma de la aplicación",
    termsOfUse: "Términos de uso",
    privacyPolicy: "Política de privacidad",
  },
  support: {
    accessibility: "Accesibilidad",
    appLanguage: "Idioma de la aplicación",
    frequentQuestions: "Preguntas frecuentes",
    privacyPolicy: "Política de privacidad",
    title: "AYUDA",
    tou: "Términos de uso",
    visitWebsite: "Visite nuestro sitio web completo",
    wasteFraudAbuse: "Desperdicio, fraude y abuso",
  },
  title: "Más",
};
