/*
 * Supplies Spanish text for enrolling prescriptions in automatic refill or renewal, managing that
 * enrollment and accepting the terms. Each export takes its type from the English export of the
 * same name, so both languages must change shape together. Markers such as %1 are slots for values
 * put in at run time, and a translation has to keep them even where Spanish word order moves them.
 */
import type * as en from "../../en/pharmacy/autoRefill";

/**
 * The subtext tells the user to pick "Resurtir e inscribirse", so it must change whenever
 * refillAndEnroll.title does. Each accessibilityText opens with a period and spells out the short
 * visible text; joined after its title it reads "Inscribirse. Entrega estimada de 3 a 4 semanas".
 */
export const autoRefill: typeof en.autoRefill = {
  autoRefillSubText:
    "Después de inscribirse, no podrá pedir un resurtido durante 3 a 4 semanas. Si le queda poco medicamento, use Resurtir e inscribirse.",
  autoRefillTitle: "¿Necesita un resurtido ahora?",
  prescriptionItem: {
    prescribedTo: "Para: %1 %2",
  },
  refillAndEnrollRadio: {
    enroll: {
      accessibilityText: ". Entrega estimada de 3 a 4 semanas",
      text: "Entrega est. 3-4 semanas",
      title: "Inscribirse",
    },
    refillAndEnroll: {
      accessibilityText: ". Entrega estimada de 3 a 5 días",
      text: "Entrega est. 3-5 días",
      title: "Resurtir e inscribirse",
    },
  },
  textLinkText: "Cancelar",
};

/**
 * Keys still say autoRefill because the shape comes from English, though the texts speak of
 * renewal. The subtext names "Renovar e inscribirse", which has to stay equal to
 * refillAndEnroll.title here.
 */
export const autoRenew: typeof en.autoRenew = {
  autoRefillSubText:
    "Si se inscribe en renovación automática, su primer resurtido tardará de 2 a 3 semanas. Si ahora le queda poco medicamento, use Renovar e inscribirse para recibir un resurtido antes.",
  autoRefillTitle: "¿Necesita un resurtido ahora?",
  refillAndEnrollRadio: {
    enroll: {
      accessibilityText: ". Entrega estimada de 3 a 4 semanas",
      text: "Entrega est. 3-4 semanas",
      title: "Inscribirse",
    },
    refillAndEnroll: {
      accessibilityText: ". Entrega estimada de 3 a 5 días",
      text: "Entrega est. 3-5 días",
      title: "Renovar e inscribirse",
    },
  },
};

/**
 * The two button texts are alternatives: one finishes the enrollment, the other merely moves to a
 * next step. The address error explains that a cold-pack prescription rules out a post office box.
 */
export const abstractManageAuto: typeof en.abstractManageAuto = {
  primaryButtonText: {
    canCompleteEnrollment: "Completar la inscripción",
    cannotCompleteEnrollment: "Siguiente",
  },
  shippingAddressErrorText:
    "Este pedido no se puede enviar a un apartado postal porque incluye una receta con paquete frío.",
};

export const manageAutoView: typeof en.manageAutoView = {
  headerTitle: "Resurtido y renovación automáticos",
  prescriptionsListTitle: "Recetas",
  prescriptionsListContainer: {
    iconAccessibilityLabel: "Detalles de la receta",
  },
  prescriptionsNotEligibleText: "No tiene recetas que puedan tener resurtido o renovación automáticos",
  shippingAndPaymentTitle: "Envío y pago",
};

/**
 * Refill and renewal have separate texts for enrolling, leaving and failed one-time orders, partly
 * because Spanish gender differs: "este resurtido único" but "esta renovación única". Both kinds
 * can share placeOrderSuccessMessage, which names neither. "Inscrita" is feminine to agree with
 * "receta". In the toggle label, refillSwitch as %1 gives "Resurtido automático para" followed by
 * %2.
 */
export const manageAutoPrescriptionItem: typeof en.manageAutoPrescriptionItem = {
  enrollRefillErrorMessage:
    "Lo sentimos, algo salió mal y no pudimos inscribir esta receta en resurtido automático. Vuelva a intentarlo más tarde o llame al número de Servicios para Miembros que está en su tarjeta de ID.",
  enrollRefillSuccessMessage:
    "¡Inscrita! Esta receta ya está en nuestro servicio de resurtido automático. No le cobraremos hasta que su médico nos dé el resurtido y procesemos la nueva receta.",
  enrollRenewErrorMessage:
    "Lo sentimos, algo salió mal y no pudimos inscribir esta receta en renovación automática. Vuelva a intentarlo más tarde o llame al número de Servicios para Miembros que está en su tarjeta de ID.",
  enrollRenewSuccessMessage:
    "¡Inscrita! Esta receta ya está en nuestro servicio de renovación automática. No le cobraremos hasta que su médico nos dé la renovación y procesemos la nueva receta.",
  placeOrderRenewErrorMessage:
    "Lo sentimos, algo salió mal y no pudimos pedir esta renovación única. Vuelva a intentarlo más tarde o llame al número de Servicios para Miembros que está en su tarjeta de ID.",
  placeOrderErrorMessage:
    "Lo sentimos, algo salió mal y no pudimos pedir este resurtido único. Vuelva a intentarlo más tarde o llame al número de Servicios para Miembros que está en su tarjeta de ID.",
  placeOrderSuccessMessage: "Recibimos su pedido y pronto empezaremos a procesarlo. Le avisaremos cuando lo enviemos.",
  refillSwitch: "Resurtido automático",
  refillRenewSwitch: {
    toggleSwitch: {
      accessibilityLabel: "%1 para %2",
    },
  },
  renderUnenrollConfirmModal: {
    body: "¿Seguro que quiere cancelar la inscripción de %1 en el servicio de resurtido automático? Si la cancela, usted tendrá que pedir sus resurtidos en el futuro.",
    cancelUnenroll: "No, mantener la inscripción",
    confirmUnenroll: "Sí, cancelar la inscripción",
    header: "¿Cancelar la inscripción de esta receta?",
  },
  renderUnenrollConfirmRenewModal: {
    body: "¿Seguro que quiere cancelar la inscripción de %1 en el servicio de renovación automática? Si la cancela, tendrá que pedir las renovaciones a su médico o farmacia en el futuro.",
    cancelUnenroll: "No, mantener la inscripción",
    confirmUnenroll: "Sí, cancelar la inscripción",
    header: "¿Cancelar la inscripción de esta receta?",
  },
  renewSwitch: "Renovación automática",
  unenrollSuccessMessage: {
    unenrollRefillSuccessMessage:
      "La receta ya no está inscrita en resurtido automático. Puede volver a inscribirla cuando quiera.",
    unenrollRenewSuccessMessage:
      "La receta ya no está inscrita en renovación automática. Puede volver a inscribirla cuando quiera.",
  },
};

/**
 * There is no slot here, so the pharmacy name has to be shown after this label.
 */
export const manageAutoPrescriptionDetails: typeof en.manageAutoPrescriptionDetails = {
  fulfilledBy: "Surtida por",
};

/**
 * termsOfUse is worded to fill %1 in text: "debe aceptar nuestros Términos de uso." A replacement
 * must stay masculine plural to agree with "nuestros".
 */
export const manageAutoTerms: typeof en.manageAutoTerms = {
  agree: "Aceptar y continuar",
  text: "Para recibir sus recetas automáticamente, debe aceptar nuestros %1.",
  termsOfUse: "Términos de uso",
  title: "Acepte los términos",
};
