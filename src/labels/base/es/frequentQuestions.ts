/*
 * Holds the Spanish frequent questions, each stored with its answer, plus the question and answer
 * prefixes. The visible prefixes include a colon and two spaces, while the accessibility ones are
 * the bare letters.
 */
import type { frequentQuestions as en } from "../en/frequentQuestions";

/**
 * The username answer is built from its siblings: register in %1 and goToWebsite in %2 give "Puede
 * registrarse aquí o ir a nuestro sitio web completo." The final stop belongs to goToWebsite, so
 * adding one to content would double it.
 */
export const frequentQuestions: typeof en = {
  headerSection: {
    header: "Preguntas frecuentes",
  },
  questions: {
    a: "R:  ",
    accessibilityA: "R",
    accessibilityQ: "P",
    contactUsNumber: {
      answer: {
        content: "Llame a Servicios para Miembros al %1 (TTY 711). Con gusto responderemos sus preguntas.",
      },
      question: "¿A quién llamo si tengo preguntas?",
    },
    getUsernamePassword: {
      answer: {
        content: "Puede %1 o ir a nuestro %2",
        goToWebsite: "sitio web completo.",
        register: "registrarse aquí",
      },
      question: "¿Cómo obtengo un nombre de usuario y una contraseña?",
    },
    q: "P:  ",
    wheresMyDoctor: {
      answer: {
        content: "Inicie sesión y vaya a Asistencia. Allí puede ver quién es su médico o buscar uno nuevo.",
      },
      question: "¿Dónde encuentro a mi médico?",
    },
    useUsernamePassword: {
      answer: {
        content: "Sí. Use el mismo nombre de usuario y la misma contraseña en esta aplicación y en nuestro sitio web.",
      },
      question: "¿Puedo usar aquí mi nombre de usuario y contraseña del sitio web?",
    },
  },
};
