/*
 * Holds the Spanish counterpart of the English profile wording: the allergy section, the phone
 * number error and the renewal instructions of each listed state. Only sentences and link words
 * are translated; phone, fax and web values are read from the same contacts as in English. The
 * English table is imported as a type, which vanishes at run time, so a Spanish start doesn't load
 * English texts through it. Texts reach the reader with %1 still in them, and whoever shows them
 * puts in the number or link words.
 */
import { memberServices, stateOffices } from "../../contacts";
import type { profile as en } from "../en/profile";

/**
 * A sentence and its link words must agree in grammar, because they are joined at %1. For NJ,
 * "Visite la %1" with "agencia de servicios sociales de su condado" needs the feminine article;
 * for GA, "en el %1" goes with "sitio web de Georgia Gateway". Change one half and the other may
 * have to follow. Site names, the app name "Enroll MHC" and "Economic Security Administration"
 * stay as they are in English. Keep every %1: a translation that drops the slot loses the number,
 * and the placeholder test fails. As in English, the address-change number for WA differs from its
 * renewal number.
 */
export const profile: typeof en = {
  medicalProfile: {
    sectionDescription: {
      stateSpecificContent: {
        DC: "Si tiene alergias o problemas de salud que no aparecen en la lista de abajo, llame a Servicios para Inscritos de farmacia al %1 (TTY 711).",
      },
    },
  },
  memberInformation: {
    voiceNumber: {
      errorText: "Escriba un número de teléfono válido.",
    },
  },
  renewalBenefits: {
    contactUs: {
      phoneNumber: memberServices.general,
    },
    DC: {
      changedInfo: {
        content: "Si cambia su dirección, llame al DHS al %1 (TTY 711) para avisarles.",
        contentNumber: stateOffices.DC.phone,
      },
      howToRenew: {
        options: {
          call: "Llame al %1 (TTY 711)",
          callNumber: stateOffices.DC.phone,
          fax: "Envíe un fax al %1 (Economic Security Administration)",
          faxNumber: stateOffices.DC.fax,
          mail: "Devuelva por correo el formulario que recibió del DHS",
          visit: "Visite un %1 cerca de usted",
          visitWebsite: "centro de servicio del DHS",
          websiteLink: stateOffices.DC.website,
        },
        title: "Elija una forma de renovar:",
      },
      renewalDate: {
        content: "Renueve antes de esta fecha para conservar sus beneficios.",
        title: "Su fecha de renovación:",
      },
      healthcareAlliance: {
        subheader: {
          content: "Debe renovar a tiempo sus beneficios de DC Healthcare Alliance para conservarlos.",
        },
      },
    },
    GA: {
      changedInfo: {
        content: "Si cambia su dirección, llame a la DFCS al %1 (TTY 711) para avisarles.",
        contentNumber: stateOffices.GA.phone,
      },
      howToRenew: {
        options: {
          call: "Llame al %1 (TTY 711)",
          callNumber: stateOffices.GA.phone,
          online: "En línea, en el %1",
          onlineLink: stateOffices.GA.website,
          onlineWebsite: "sitio web de Georgia Gateway",
          paper: "Llene el formulario de papel que recibió por correo y devuélvalo",
        },
        title: "Elija una forma de renovar:",
      },
      renewalDate: {
        content: "Renueve antes de esta fecha para conservar sus beneficios.",
        title: "Su fecha de renovación:",
      },
    },
    IA: {
      changedInfo: {
        content: "Si cambia su dirección, llame al DHS al %1 (TTY 711) para avisarles.",
        contentNumber: stateOffices.IA.phone,
      },
      howToRenew: {
        options: {
          form: "El DHS le enviará por correo un formulario de renovación. Llénelo, fírmelo y devuélvalo antes de la fecha que aparece en el formulario.",
        },
        title: "Cómo renovar:",
      },
      renewalDate: {
        content: "Renueve antes de esta fecha para conservar sus beneficios.",
      },
    },
    MD: {
      changedInfo: {
        content: "Si cambia su dirección, llame a Maryland Health Connections al %1 (TTY 711) para avisarles.",
        contentNumber: stateOffices.MD.phone,
      },
      howToRenew: {
        options: {
          call: "Llame al %1 (TTY 711)",
          callNumber: stateOffices.MD.phone,
          online: "En línea, en %1",
          onlineLink: stateOffices.MD.website,
          onlineWebsite: "marylandhealthconnection.gov",
          mobile: "Use la aplicación móvil gratuita de Maryland Health Connection, %1",
          mobileLink: stateOffices.MD.mobileApp,
          mobileWebsite: "Enroll MHC",
        },
        title: "Elija una forma de renovar:",
      },
      renewalDate: {
        content: "Renueve antes de esta fecha para conservar sus beneficios.",
      },
    },
    NJ: {
      changedInfo: {
        content: "Si cambia su dirección, llame a NJ FamilyCare al %1 (TTY 711) para avisarles.",
        contentNumber: stateOffices.NJ.phone,
      },
      howToRenew: {
        options: {
          call: "Llame al %1 (TTY 711)",
          callNumber: stateOffices.NJ.phone,
          form: "Llene el formulario de renovación que recibió por correo y devuélvalo",
          online: "Visite la %1",
          onlineLink: stateOffices.NJ.website,
          onlineWebsite: "agencia de servicios sociales de su condado",
        },
        title: "Elija una forma de renovar:",
      },
      renewalDate: {
        content: "Renueve antes de esta fecha para conservar sus beneficios.",
      },
    },
    TX: {
      changedInfo: {
        content: "Si cambia su dirección, actualícela en su cuenta de %1.",
        contentUrl: stateOffices.TX.website,
        contentWebsite: "YourTexasBenefits.com",
      },
      howToRenew: {
        options: {
          online: "En línea, en %1",
          onlineLink: stateOffices.TX.website,
          onlineWebsite: "YourTexasBenefits.com",
        },
        title: "Cómo renovar:",
      },
      renewalDate: {
        content: "Renueve antes de esta fecha para conservar sus beneficios.",
      },
    },
    WA: {
      changedInfo: {
        content:
          "Si cambia su dirección, llame a la oficina de servicios comunitarios del DSHS al %1 (TTY 711) para avisarles.",
        contentNumber: stateOffices.WA.addressChangePhone,
      },
      howToRenew: {
        options: {
          call: "Llame al %1 (TTY 711)",
          callNumber: stateOffices.WA.phone,
          form: "Llene el formulario de renovación que recibió por correo y devuélvalo",
          online: "En línea, en %1",
          onlineLink: stateOffices.WA.website,
          onlineWebsite: "wahealthplanfinder.org",
        },
        title: "Elija una forma de renovar:",
      },
      renewalDate: {
        content: "Renueve antes de esta fecha para conservar sus beneficios.",
      },
    },
  },
};
