/*
 * Holds the Spanish texts for the terms of use landing page: the company notice and the titles of
 * the menu entries.
 */
import type { termsOfUse as en } from "../en/termsOfUse";

export const termsOfUse: typeof en = {
  landingPage: {
    varnelApplication:
      "Varnel, Inc.\n100 Main Street, Anytown, USA 00000\n\n© 2019-2026 Varnel, Inc. Todos los derechos reservados.",
    menuItems: {
      appropriatenessofContent: "Idoneidad del contenido",
      caregiverAccess: "Acceso para cuidadores",
      digitalMillenniumCopyrightAct: "Ley de Derechos de Autor del Milenio Digital",
      encryption: "Cifrado",
      legal: "Legal",
      limitations: "Limitaciones",
      linkingtoOtherSites: "Enlaces a otros sitios",
      medicarePlans: "Planes de Medicare",
      miscellaneous: "Varios",
      notices: "Avisos",
      outofNetworkReimbursement: "Reembolso fuera de la red",
      passwordsandAccount: "Contraseñas y cuenta",
      privacyandSecurity: "Privacidad y seguridad",
      providerFinder: "Buscador de proveedores",
      questions: "Preguntas",
      statement: "Cambios a esta declaración de los términos de uso",
      termination: "Terminación",
      useOfInformationAndResources: "Uso de la información y los recursos",
      useOfMaterial: "Uso del material",
      useOfVoiceEnabledDevices: "Uso de dispositivos activados por voz",
      yourSubmission: "Lo que usted envía",
    },
  },
};
