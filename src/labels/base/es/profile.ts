/*
 * Supplies the Spanish texts for the profile area: its menu, sign-in settings, primary care
 * doctor, benefit renewal, password and security question screens. The English labels are imported
 * as a type alone, so they fix the key tree but provide no fallback text. The sign-in texts are
 * split by platform, and on iOS again by the kind of biometrics, so the reading code has to choose
 * a branch before it reads a text. Many menu entries recur word for word under navigator, for
 * example "Perfil médico", and a new wording has to go into both places.
 */
import type { profile as en } from "../en/profile";

/**
 * The three ios branches and android carry the same seven keys, but android has them directly,
 * with no level for the kind of biometrics. Key names say fingerprint even where the text speaks
 * of Face ID, so go by the branch, not the key. Capitals in headings are typed into the strings.
 * In renewalDueCard the %1 stands where the renewal date belongs: with "5 de mayo" the title reads
 * "Debe renovar el 5 de mayo". It must survive any rewording. When there is no date,
 * titleWithoutDate gives a full sentence, the same one as content, so showing both would repeat
 * it.
 */
export const profile: typeof en = {
  landingPage: {
    menuItems: {
      accountDetailsSubMenu: {
        logout: "Cerrar sesión",
        medicalProfile: "Perfil médico",
        paymentInformation: "Información de pago",
        pcpInformation: "Su médico de atención primaria",
        renewBenefits: "Renovar beneficios",
        title: "DETALLES DE LA CUENTA",
      },
      communicationSubMenu: {
        communicationPreferences: "Preferencias de comunicación",
        contactInformation: "Información de contacto",
        title: "COMUNICACIÓN",
      },
      securitySubMenu: {
        loginAndSecurity: "Inicio de sesión y seguridad",
        title: "SEGURIDAD",
        updatePassword: "Actualizar la contraseña",
        updateSecurityQuestions: "Actualizar las preguntas de seguridad",
      },
    },
    pageTitle: "Perfil",
  },
  loginAndSecurity: {
    username: "NOMBRE DE USUARIO",
    ios: {
      faceId: {
        loginAndSecurityTitle: "Nombre de usuario y Face ID",
        loginAndSecuritySubHeading: "Vea su nombre de usuario y elija cómo iniciar sesión.",
        settingsSectionHeader: "Configuración de Face ID",
        settingsSectionParagraph: "Use Face ID para iniciar sesión sin escribir su contraseña.",
        loginWithFingerprintBodyCopy: "Iniciar sesión con Face ID",
        fingerprintDisclaimerFooterOne:
          "Cualquier persona cuya cara esté registrada en este dispositivo puede iniciar sesión en su cuenta.",
        fingerprintDisclaimerFooterTwo: "",
      },
      touchId: {
        loginAndSecurityTitle: "Nombre de usuario y Touch ID",
        loginAndSecuritySubHeading: "Vea su nombre de usuario y elija cómo iniciar sesión.",
        settingsSectionHeader: "CONFIGURACIÓN DE TOUCH ID",
        settingsSectionParagraph: "Use Touch ID para iniciar sesión sin escribir su contraseña.",
        loginWithFingerprintBodyCopy: "Iniciar sesión con Touch ID",
        fingerprintDisclaimerFooterOne:
          "Cualquier persona cuya huella digital esté guardada en este dispositivo puede iniciar sesión en su cuenta.",
        fingerprintDisclaimerFooterTwo: "Puede cambiar sus huellas digitales en la configuración de este dispositivo.",
      },
      disabledBiometrics: {
        loginAndSecurityTitle: "Nombre de usuario e identidad por huella o cara",
        loginAndSecuritySubHeading: "Vea su nombre de usuario y elija cómo iniciar sesión.",
        settingsSectionHeader: "CONFIGURACIÓN DE TOUCH ID/FACE ID",
        settingsSectionParagraph: "Use Touch ID o Face ID para iniciar sesión sin escribir su contraseña.",
        loginWithFingerprintBodyCopy: "Iniciar sesión con Touch ID/Face ID",
        fingerprintDisclaimerFooterOne:
          "Cualquier persona cuya huella digital o cara esté guardada en este dispositivo puede iniciar sesión en su cuenta.",
        fingerprintDisclaimerFooterTwo: "Primero active Touch ID o Face ID en la configuración de este dispositivo.",
      },
    },
    android: {
      loginAndSecurityTitle: "Nombre de usuario e identidad por huella",
      loginAndSecuritySubHeading: "Vea su nombre de usuario y elija cómo iniciar sesión.",
      settingsSectionHeader: "CONFIGURACIÓN DE HUELLA DIGITAL",
      settingsSectionParagraph: "Use su huella digital para iniciar sesión sin escribir su contraseña.",
      loginWithFingerprintBodyCopy: "Iniciar sesión con huella digital",
      fingerprintDisclaimerFooterOne:
        "Cualquier persona cuya huella digital esté guardada en este dispositivo puede iniciar sesión en su cuenta.",
      fingerprintDisclaimerFooterTwo: "Puede cambiar sus huellas digitales en la configuración de este dispositivo.",
    },
    startAddingFingerprint: {
      androidBodyCopy: "Vaya a Configuración, Seguridad y huella digital de este Android y agregue una huella digital.",
      androidTitle: "Empiece por agregar una huella digital",
      iosBodyCopy: "Vaya a la configuración de este iPhone, Touch ID/Face ID y código, y agregue un Touch ID/Face ID.",
      iosTitle: "Empiece por agregar un Touch ID/Face ID",
    },
  },
  navigator: {
    accountRecoveryNumber: "Número para recuperar la cuenta",
    addAccountRecoveryNumber: "Agregar un número para recuperar la cuenta",
    addEmailAddress: "Agregar correo electrónico de la cuenta",
    addVoiceNumbers: "Agregar número de voz de la cuenta",
    changePcp: "Cambiar de médico de atención primaria",
    communicationPreferences: "Preferencias de comunicación",
    contactInformation: "Información de contacto",
    emailAddresses: "Dirección de correo electrónico",
    editAccountRecoveryNumber: "Editar el número para recuperar la cuenta",
    editEmailAddress: "Editar correo electrónico de la cuenta",
    editVoiceNumbers: "Editar número de voz de la cuenta",
    loginSecurity: "Inicio de sesión y seguridad",
    medicalProfile: "Perfil médico",
    paymentInformation: "Información de pago",
    pcpInformation: "Su médico de atención primaria",
    pharmacyPaymentMethods: "Métodos de pago de farmacia",
    physicalAddresses: "Direcciones físicas",
    renewalInformation: "Información de renovación",
    specialtyPaymentMethods: "Métodos de pago de especialidad",
    textNumbers: "Números de texto",
    updatePassword: "Actualizar la contraseña",
    updateSecurityQuestions: "Actualizar las preguntas de seguridad",
    voiceNumbers: "Número de voz",
  },
  pcpInfo: {
    addressInfo: {
      header: "Dirección",
    },
    changePcp: "¿Cómo cambio de médico de atención primaria?",
    header: {
      pcpUnavailable: "No hay información del médico de atención primaria",
      title: "MÉDICO DE ATENCIÓN PRIMARIA",
    },
    phoneInfo: {
      header: "Teléfono",
    },
  },
  planInformation: {
    saveButton: "Guardar",
  },
  renewalBenefits: {
    changedInfo: {
      title: "¿Se mudó?",
    },
    header: {
      content: "Cómo renovar",
    },
    howToRenew: {
      title: "Renueve:",
      unknownState: "La aplicación no tiene los pasos para su estado. Llámenos y le diremos cómo renovar.",
    },
    renewalDueCard: {
      content: "Ya debe renovar su cuenta. Renuévela pronto.",
      title: "Debe renovar el %1",
    },
    renewalDate: {
      content: "Recibirá un aviso de renovación por correo cuando sea el momento de renovar.",
      title: "Su fecha de renovación:",
      titleWithoutDate: "Recibirá un aviso de renovación por correo cuando sea el momento de renovar.",
    },
    subheader: {
      content: "¡No pierda sus beneficios! Debe renovarlos cada año para conservarlos.",
    },
  },
  updatePassword: {
    confirmedPassword: {
      label: "Confirme la nueva contraseña",
    },
    currentPassword: {
      label: "Contraseña actual",
    },
    password: {
      label: "Nueva contraseña",
    },
    saveButtonText: "Guardar cambios",
    subHeading: "Cree una nueva contraseña para su cuenta.",
    successModal: {
      content: "Se actualizó su contraseña.",
      primaryButtonTitle: "OK",
      title: "¡Se actualizó la información de la cuenta!",
    },
    userGreeting: "Actualice su contraseña",
  },
  updateSecurityQuestions: {
    primaryButtonTitle: "Guardar cambios",
    screenTitle: "Mantenga su cuenta segura",
    successBanner: {
      content: "¡Listo! Actualizó sus preguntas y respuestas de seguridad.",
    },
  },
  memberInformation: {
    changePassword: {
      save: "Guardar",
    },
  },
};
