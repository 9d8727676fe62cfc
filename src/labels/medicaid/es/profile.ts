/*
 * Provides the Spanish texts of the member's profile: communication preferences, the medical
 * profile and the delivery addresses. The English object is imported as a type under the name en,
 * so typeof en describes the whole tree and a key added in English has to be added here before the
 * project compiles. The texts are static, and the one marker among them is left for the reader of
 * the text to fill.
 */
import type { profile as en } from "../en/profile";

/**
 * The names of the channels stand in three places, communicationOptions, menu and methods, as
 * separate strings: a new wording for "Correo electrónico" has to be entered in each. The
 * capitalized keys of methods are lookup codes and stay untranslated; NONE holds the prompt shown
 * while nothing is chosen. Keys such as refiillsAvailableReminder must match the English spelling
 * letter for letter, or the object no longer fits its type. In sectionDescription, %1 is the place
 * for the phone number, and the "(TTY 711)" after it is part of the text.
 */
export const profile: typeof en = {
  communicationPreferences: {
    buttonRow: {
      cancel: "Cancelar",
      submit: "Guardar",
    },
    communicationOptions: {
      email: "Correo electrónico",
      mail: "Correo postal",
      phone: "Teléfono",
    },
    confirmPaperlessSwitchModal: {
      buttons: {
        primary: "Sí, sin papel",
        secondary: "Cancelar",
      },
      content: "Le enviaremos estos documentos por correo electrónico. Ya no los recibirá por correo postal.",
      title: "¿Recibirlos sin papel?",
    },
    explanationOfBenefits: {
      header: {
        content: "¿Cómo quiere recibir su Explicación de beneficios?",
      },
      subheader: {
        content:
          "La Explicación de beneficios muestra la atención que recibió y lo que pagó su plan. No es una factura.",
      },
      title: "Explicación de beneficios",
    },
    header: "¿Cómo quiere recibir sus comunicaciones?",
    memberMaterials: {
      header: {
        content: "¿Cómo quiere recibir sus materiales para miembros?",
      },
      subheader: {
        content: "Los materiales para miembros son documentos como su manual para miembros y las cartas sobre su plan.",
      },
      title: "Materiales para miembros",
    },
    menu: {
      aboutPlan: {
        explanationOfBenefits: "Explicación de beneficios",
        memberMaterials: "Materiales para miembros",
        title: "ACERCA DE SU PLAN",
      },
      email: "Correo electrónico",
      mail: "Correo postal",
      phone: "Teléfono",
      prescriptions: {
        orderStatus: "Estado del pedido",
        paymentNotices: "Avisos de pago",
        refillsAvailable: "Resurtidos disponibles",
        refiillsAvailableReminder: "Recordatorio de resurtidos disponibles",
        title: "RECETAS",
      },
    },
    methods: {
      ABBREVIATED: "Abreviado",
      EMAIL: "Correo electrónico",
      FULL: "Completo",
      MAIL: "Correo postal",
      NONE: "Seleccione una opción",
      PHONE: "Teléfono",
      SMS: "SMS",
    },
    title: "Preferencias de comunicación",
    updateSuccessModal: {
      content: "Se guardaron sus preferencias de comunicación.",
      title: "¡Listo!",
    },
  },
  medicaidPcpInfo: {
    unableToOpenMap: "No se pudo abrir el mapa",
  },
  medicalProfile: {
    allergiesDescription: "Seleccione sus alergias.",
    buttonRow: {
      cancel: "Cancelar",
      submit: "Guardar",
    },
    conditionsDescription: "Seleccione sus problemas de salud.",
    description: "Por su seguridad, necesitamos información sobre sus problemas de salud antes de surtir sus recetas.",
    header: "Perfil médico",
    sectionDescription: {
      content:
        "Si tiene alergias o problemas de salud que no aparecen en la lista de abajo, llame a Servicios para Miembros al %1 (TTY 711).",
    },
    sectionHeader: "Alergias y problemas de salud",
    phoneNumber: "XXX-XXX-XXXX",
    updateSuccessModal: {
      content: "Se guardó su perfil médico.",
      title: "¡Listo!",
    },
  },
  physicalAddresses: {
    addAlternateAddress: "Agregar una dirección alternativa",
    addPharmacyAddress: "Agregar una dirección de entrega de farmacia",
    alternateAddress: "Dirección alternativa",
    pharmacyHomeDelivery: "Dirección de entrega de farmacia",
  },
};
