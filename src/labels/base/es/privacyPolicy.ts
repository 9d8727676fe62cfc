/*
 * Holds the Spanish texts for the website privacy policy: the menu titles, subtitle and title of
 * its landing page, and the screen titles under navigator. The import is type-only, so the English
 * object lends just its shape and none of its text reaches this module at run time. Nothing here
 * picks a language; the object is plain data.
 */
import type { privacyPolicy as en } from "../en/privacyPolicy";

/**
 * The annotation makes the compiler check these keys against the English labels, so a key added or
 * renamed on one side alone stops the build. Most titles stand twice, in menuItems and in
 * navigator, and must be changed together. One pair differs on purpose of length:
 * informedMembersChoices is a full sentence in the menu and just "Miembros informados" in
 * navigator.
 */
export const privacyPolicy: typeof en = {
  landingPage: {
    menuItems: {
      adServerCompaniesSubMenu: {
        title: "Compañías de servidores de anuncios",
      },
      changesToPolicySubMenu: {
        title: "Cambios a esta política",
      },
      cookiesSubMenu: {
        title: "Cookies",
      },
      howToContactUsSubMenu: {
        title: "Cómo comunicarse con nosotros",
      },
      informedMembersChoicesSubMenu: {
        title: "Los miembros informados toman mejores decisiones sobre su atención médica",
      },
      ourPledgeToMembersSubMenu: {
        title: "Nuestro compromiso con nuestros miembros",
      },
      personalInformationAndPrivacySubMenu: {
        title: "Información personal y privacidad",
      },
      pharmacyPbmHomeDelivery: {
        title: "Aviso de privacidad de la farmacia de entrega a domicilio CorvantixRx",
      },
      pharmacySpecialtyHomeDelivery: {
        title: "Aviso de privacidad de la farmacia de especialidad CorvantixRx",
      },
      securitySubMenu: {
        title: "Seguridad",
      },
      weTakePrivacySubMenu: {
        title: "Tomamos en serio su privacidad",
      },
      whenNeedCareSubMenu: {
        title: "Cuando necesita atención",
      },
    },
    subtitle: "Esta es la declaración de privacidad del sitio web de Zelbrona. Se aplica desde el 1 de enero de 2021.",
    title: "Privacidad del sitio web",
  },
  navigator: {
    adServerCompanies: "Compañías de servidores de anuncios",
    changesToPolicy: "Cambios a esta política",
    cookies: "Cookies",
    hipaaPrivacyPages: "Aviso de prácticas de privacidad de HIPAA",
    howToContactUs: "Cómo comunicarse con nosotros",
    informedMembersChoices: "Miembros informados",
    ourPledgeToMembers: "Nuestro compromiso con nuestros miembros",
    personalInformationAndPrivacy: "Información personal y privacidad",
    privacyPolicy: "Política de privacidad",
    security: "Seguridad",
    weTakePrivacy: "Tomamos en serio su privacidad",
    whenNeedCare: "Cuando necesita atención",
  },
};
