/*
 * Supplies Spanish text for a paged introduction: the close, next and previous controls, and the
 * titles, messages and links of its pages. The English object is imported as a type, so it adds
 * nothing at run time and fixes just the key structure.
 */
import type { onboard as en } from "../en/onboard";

/**
 * Page entries are not uniform: findCare has a title but no message, while pharmacyBenefitsTitle
 * and welcomeTitle are plain strings directly under onboardingPages. Keys are case-sensitive, so
 * WelcomeToOurApp must keep its capital W.
 */
export const onboard: typeof en = {
  accessibilityLabel: {
    close: "Cerrar la introducción",
  },
  close: "Cerrar",
  next: "Siguiente",
  onboardingPages: {
    bottomNavigation: {
      bottomNavigationTitle: "Barra de menú en cada pantalla",
      bottomNavigationMessage: "Use el menú de abajo para moverse por la aplicación.",
    },
    completeYourMedicalProfile: {
      completeYourMedicalProfileTitle: "Complete su perfil médico",
      completeYourMedicalProfileMessage:
        "Cuéntenos sobre sus alergias y problemas de salud para que podamos surtir sus recetas de forma segura.",
      fillOutYourMedicalProfileLink: "Llene su perfil médico",
    },
    dashBoardIntroduction: {
      dashBoardIntroductionTitle: "Pantalla de inicio fácil de usar",
      dashBoardIntroductionMessage: "Vea sus beneficios, su tarjeta de ID y sus recetas en un solo lugar.",
    },
    getNotifications: {
      getNotificationTitle: "Reciba notificaciones",
      getNotificationMessage: "Podemos avisarle cuándo es hora de resurtir y cuándo se envía su pedido.",
      setYourAlertPreferencesLink: "Configure sus preferencias de alertas",
    },
    findCare: {
      findCareTitle: "Busque atención",
    },
    pharmacyBenefitsTitle: "Conozca sus beneficios de farmacia",
    refillAndRenew: {
      refillAndRenewTitle: "Resurta y renueve sus medicamentos",
      refillAndRenewMessage: "Pida resurtidos y renovaciones en la aplicación.",
      refillAndRenewContent: "Enviaremos sus medicamentos a su casa.",
    },
    welcomeTitle: "¡Le damos la bienvenida a su nueva aplicación!",
    WelcomeToOurApp: "¡Le damos la bienvenida a nuestra aplicación!",
  },
  previous: "Anterior",
};
