/*
 * Gives the Spanish labels for viewing, adding and editing the phone numbers used for calls. Two
 * numbers are kept apart throughout: one for talking about the account and one for talking about
 * prescriptions, each with its own headings and success messages.
 */
import type { contactInfoVoiceNumbers as en } from "../en/contactInfoVoiceNumbers";

/**
 * The pharmacy edit view has just a title and a success message; its field label, buttons,
 * subheading and invalid-number text exist solely under addPharmacyVoiceNumberView. Rewording
 * those must therefore suit both adding and editing. The account views differ: add and edit each
 * hold a full set, with identical subheadings and success texts.
 */
export const contactInfoVoiceNumbers: typeof en = {
  accountPharmacyNumber: "Número de voz para la farmacia",
  accountVoiceNumber: "NÚMERO DE VOZ DE LA CUENTA",
  addAccountVoiceNumber: "Agregar número de voz de la cuenta",
  addPharmacyVoiceNumber: "Agregar número de voz para la farmacia",
  addVoiceNumberView: {
    accountVoiceNumberInputFieldTitle: "Número de voz de la cuenta",
    heading: "Agregue un número de voz para la cuenta",
    cancel: "Cancelar",
    save: "Guardar",
    subHeading: "Llamaremos a este número para hablar de su cuenta.",
    success: "Actualizó el número de voz de su cuenta con un nuevo número de teléfono.",
  },
  editVoiceNumberView: {
    accountVoiceNumberInputFieldTitle: "Número de voz de la cuenta",
    heading: "Edite el número de voz de la cuenta",
    cancel: "Cancelar",
    save: "Guardar",
    subHeading: "Llamaremos a este número para hablar de su cuenta.",
    success: "Actualizó el número de voz de su cuenta con un nuevo número de teléfono.",
  },
  addPharmacyVoiceNumberView: {
    inputField: "Número de voz para la farmacia",
    buttonRow: {
      cancel: "Cancelar",
      submit: "Guardar",
    },
    subeading: "Llamaremos a este número para hablar de sus recetas.",
    title: "Agregue un número de voz para la farmacia",
    validNumber: "Escriba un número de teléfono válido.",
    success: "Agregó un número de voz para la farmacia.",
  },
  editPharmacyVoiceNumberView: {
    title: "Edite el número de voz para la farmacia",
    success: "Actualizó un número de voz para la farmacia",
  },
  screenTitle: "Su número de voz",
  voicePharmacyNumber: "NÚMERO DE VOZ PARA LA FARMACIA",
};
