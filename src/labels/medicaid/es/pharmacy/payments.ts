/*
 * Supplies the Spanish text for paying an account balance. Help numbers taken from the shared
 * contacts module are read once at load, so a later change to that object would not reach these
 * strings.
 */
import { balanceHelp } from "../../../contacts";
import type * as en from "../../en/pharmacy/payments";

export const makePayment: typeof en.makePayment = {
  menuSection: {
    paymentHistory: "Historial de pagos",
    total: "Total:",
  },
  pharmacyAccountBalance: {
    pbmTitle: "Pagar el saldo de la cuenta de farmacia",
    specialtyTitle: "Pagar el saldo de la cuenta de especialidad",
  },
  screenTitle: "Saldo de la cuenta",
  subheading: {
    phoneNumber: "(000) 000-0000",
    content:
      "Si tiene un saldo por sus resurtidos, aparecerá aquí. Para pagarlo ahora, toque Farmacia o Especialidad abajo. Si no puede pagar su copago, llame a Servicios para Miembros al %1 para recibir ayuda.",
  },
};

/**
 * The phone number is built into this text by the template literal, so there is no slot to fill,
 * unlike makePayment.subheading.content with its %1.
 */
export const payNow: typeof en.payNow = {
  accountBalanceDescription: `El saldo de su cuenta de farmacia es lo que debe por sus resurtidos. Si no puede pagar su copago, llame a Servicios para Miembros al ${balanceHelp.phone} para recibir ayuda.`,
  unansweredPayment:
    "Es posible que su último pago se haya realizado. Revise su historial de pagos antes de volver a pagar.",
  whatIsThis: "¿Qué es esto?",
};

/**
 * The dollar sign in cardBalanceAmount is literal text, so 25.00 gives "Total: $25.00". The two
 * body copies have no space at the join, so the caller must add spacing around the number between
 * them.
 */
export const paymentConfirmation: typeof en.paymentConfirmation = {
  specialtyAccountBalance: {
    cardBalanceAmount: "Total: $%1",
    cardBalanceHeader: "Pagar el saldo de la cuenta de especialidad",
    menuHeader: "SALDO DE LA CUENTA DE ESPECIALIDAD",
    phoneNumber: balanceHelp.link,
    primaryBodyCopy:
      "También tiene un saldo de especialidad. Para hacer un pago, toque el enlace de abajo. Si no puede pagar su copago, llame a Servicios para Miembros al",
    secondaryBodyCopy: "para recibir ayuda.",
  },
};
