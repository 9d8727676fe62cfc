/*
 * Supplies the Spanish pharmacy texts that differ by state: balance, payment methods, card form,
 * payment, refills and specialty questions. Nearly all are for DC, whose members call "Servicios
 * para Inscritos"; the general wording is given here for the account balance alone.
 */
import type { pharmacy as en } from "../en/pharmacy";

/**
 * Mind the slots when editing. The overlay text for DC has no %1 but ends in a blank, so that a
 * number can follow it directly; trimming the blank would glue the two together. In
 * specialtyQuestions %1 is a piece of the sentence and %2 the phone number, so they can't be
 * swapped.
 */
export const pharmacy: typeof en = {
  accountBalance: {
    content: "Administre el saldo de su cuenta de recetas de farmacia y de especialidad.",
    stateSpecificContent: {
      GA: "Administre el saldo de su cuenta de recetas de especialidad",
    },
  },
  changePaymentMethods: {
    overlayContent: {
      stateSpecificContent: {
        DC: "La manera más fácil de hacer cambios es Agregar nuevo. Si no puede hacerlo así, o si necesita borrar un método de pago, llame a Servicios para Inscritos de farmacia al ",
      },
    },
  },
  creditCardForm: {
    editCard: {
      stateSpecificContent: {
        DC: "Si necesita ayuda o tiene preguntas, llame a nuestros Servicios para Inscritos de farmacia al %1 (TTY 711), de lunes a viernes, de 8 a.m. a 8 p.m., hora del Este",
      },
    },
  },
  makePayment: {
    subheading: {
      stateSpecificContent: {
        DC: "Si tiene un saldo por los resurtidos de sus recetas, aparecerá aquí. Para pagar ahora el saldo de su cuenta, toque Farmacia o Especialidad abajo. Si no puede pagar su copago, llame a Servicios para Inscritos de farmacia al %1 (TTY 711) para recibir ayuda.",
      },
    },
  },
  prescriptions: {
    notEligiblePopUp: {
      stateSpecificContent: {
        DC: "Para resurtir esta receta de especialidad, llame a Servicios para Inscritos de farmacia al %1 (TTY 711)",
      },
    },
  },
  specialtyQuestions: {
    subTitle: {
      stateSpecificContent: {
        DC: "Para ayudarnos a darle la mejor atención, %1 antes de finalizar el pedido de sus medicamentos de especialidad.\n\nSi necesita ayuda para responder las preguntas, llame a Servicios para Inscritos de farmacia al %2 (TTY 711)",
      },
    },
  },
};
