/*
 * Collects the Spanish text for the contact information screens: the recovery number, email
 * addresses, physical addresses, and the menu that leads to them. Account and pharmacy contacts
 * are worded separately, since one receives messages about the account and the other about
 * prescriptions. The wording also tells members what they can't do here: text numbers can't be
 * changed in the app, and home or mailing addresses are changed by phone. If one of those rules
 * changes, the matching sentence has to change with it.
 */
import type { contactInformation as en } from "../en/contactInformation";

/**
 * Section headers are typed in capitals, so their case comes from the string itself. The labels
 * noNumberFound, noAccountEmailAddressFound and noPharmacyEmailAddressFound are worded as actions
 * ("Agregar..."), not as notices that something is absent, whereas the notOnFile texts do state
 * the absence. editField takes two values: with "Correo electrónico" and an address it reads
 * "Correo electrónico. Editar:" followed by the address. In pharmacySubheading, %1 is the Member
 * Services number, while TTY 711 is fixed text. The recovery subheading is stored twice, under add
 * and edit, and both copies say that a US landline or cell phone is required.
 */
export const contactInformation: typeof en = {
  accountRecoveryNumber: {
    addAccountRecovery: {
      disclaimer: "Pueden aplicarse las tarifas normales de datos y mensajes de texto.",
      screenTitle: "Agregue un número para recuperar la cuenta",
      subHeading:
        "Escriba el nuevo número al que quiere que enviemos los códigos de seguridad. Debe ser un teléfono fijo o un celular de EE. UU.",
    },
    editAccountRecovery: {
      formLabel: "Número de teléfono",
      phoneNumberInputTitle: "Escriba el número de teléfono (XXX) XXX-XXXX",
      primaryButtonLabel: "Guardar",
      screenTitle: "Edite su número para recuperar la cuenta",
      secondaryButtonLabel: "Cancelar",
      subHeading:
        "Escriba el nuevo número al que quiere que enviemos los códigos de seguridad. Debe ser un teléfono fijo o un celular de EE. UU.",
      text: "Número de texto",
      voice: "Número de voz",
    },
    backButtonText: "Regresar",
    cancelButtonText: "Cancelar",
    failureMessage: "No pudimos actualizar su número para recuperar la cuenta",
    failureTitle: "¡Error!",
    noNumberFound: "Agregar un número para recuperar la cuenta",
    radioOptionVoice: "Número de voz",
    radioOptionText: "Número de texto",
    saveButtonText: "Guardar",
    screenTitle: "Su número para recuperar la cuenta",
    sectionHeader: "NÚMERO PARA RECUPERAR LA CUENTA",
    sectionHeaderVoice: "NÚMERO DE VOZ PARA RECUPERAR LA CUENTA",
    sectionHeaderText: "NÚMERO DE TEXTO PARA RECUPERAR LA CUENTA",
    subHeading: "Enviamos códigos de seguridad a este número para confirmar que es usted.",
    successMessage: "Actualizó su cuenta con un nuevo número para recuperarla.",
  },
  editField: "%1. Editar: %2",
  emailAddress: {
    accountEmailSectionHeader: "CORREO ELECTRÓNICO DE LA CUENTA",
    accountPharmacyEmailSectionHeader: "CORREO ELECTRÓNICO PARA LA FARMACIA",
    addEmailAddress: {
      confirmPharmacyAccount: "Confirme el correo electrónico para la farmacia",
      intialPharmacyAddress: "Correo electrónico para la farmacia",
      pharmacyScreenTitle: "Agregue un correo electrónico para la farmacia",
      pharmacySubheading: "Enviaremos los correos sobre sus recetas a esta dirección.",
      screenTitle: "Agregue un correo electrónico para la cuenta",
    },
    editEmailAddress: {
      accountEmailAdress: "Correo electrónico de la cuenta",
      cancel: "Cancelar",
      confirmEmailAddress: "Confirme el correo electrónico de la cuenta",
      confirmPharmacyEmailAddress: "Confirme el correo electrónico para la farmacia",
      intialPharmacyAddress: "Correo electrónico para la farmacia",
      pharmacyScreenTitle: "Edite el correo electrónico para la farmacia",
      pharmacySubheading: "Enviaremos los correos sobre sus recetas a esta dirección.",
      save: "Guardar",
      screenTitle: "Edite el correo electrónico de la cuenta",
      subHeading: "Enviaremos los correos sobre su cuenta a esta dirección.",
    },
    noAccountEmailAddressFound: "Agregar correo electrónico de la cuenta",
    noPharmacyEmailAddressFound: "Agregar correo electrónico para la farmacia",
    screenTitle: "Sus direcciones de correo electrónico",
    subHeading: "Enviaremos los correos sobre su cuenta a esta dirección.",
    successMessage: "Actualizó su cuenta con una nueva dirección de correo electrónico.",
    successTitle: "¡Listo!",
  },
  menuItems: {
    accountRecoveryNumber: "Número para recuperar la cuenta",
    emailAddresses: "Dirección de correo electrónico",
    physicalAddresses: "Direcciones físicas",
    textNumbers: "Números de texto",
    voiceNumbers: "Número de voz",
  },
  noTextNumbers: "Los números de texto no se pueden cambiar en la aplicación.",
  physicalAddresses: {
    addresses: {
      home: {
        label: "DIRECCIÓN DE SU CASA",
        notOnFile: "No tenemos la dirección de su casa",
      },
      mailing: {
        label: "DIRECCIÓN POSTAL",
        notOnFile: "No tenemos su dirección postal",
      },
    },
    header: {
      heading: "Sus direcciones físicas",
      pharmacySubheading: {
        content:
          "Puede agregar o actualizar sus direcciones abajo. Para cambiar la dirección de su casa o su dirección postal, llame a Servicios para Miembros al %1 (TTY 711).",
      },
      subHeading: "Estas son las direcciones suyas que tenemos.",
    },
    linkToPortal: "¿Cómo hago otros cambios?",
  },
  screenTitle: "¿Cómo puede Zelbrona comunicarse conmigo?",
  subHeading: "Vea y actualice su información de contacto.",
};
