/*
 * Gives the Spanish text for offering a 90-day supply in place of the current one. The user can
 * choose home delivery, choose store pickup or decline, and the constants follow those branches:
 * the offer, the refusal, the home delivery request and its confirmation. The text of the pickup
 * steps is kept in retailPickup.ts. Several sentences about price and automatic refills are
 * repeated there word for word, and no shared constant links the copies.
 */
import type * as en from "../../en/pharmacy/savingOpportunity";

/**
 * The rxm90 texts are a second version of the offer, not duplicates. They speak of a local
 * pharmacy instead of a named store, and rxm90Description makes the full price depend on the
 * user's plan, where description states it without condition. Merging them would promise or
 * threaten something that does not hold for one of the groups.
 */
export const savingOpportunity: typeof en.savingOpportunity = {
  description:
    "Para que su plan cubra esta receta, elija una de estas opciones. Si no cambia a un suministro de 90 días, tendrá que pagar el precio completo de este medicamento.",
  headerTitle: "Suministro de 90 días",
  homeDelivery: {
    buttonLabel: "Cambiar a entrega a domicilio de 90 días",
    paragraph:
      "Ahórrese un viaje a la farmacia: cambie a un suministro de 90 días con entrega a domicilio y envío estándar gratis.",
  },
  noPrescription: "No hay ninguna receta seleccionada. Regrese y elija una de su lista.",
  optOutContainer: {
    header: "¿No le interesa?",
    optOutLink: "Quiero seguir surtiendo mi receta en mi farmacia actual.",
  },
  retailPickup: {
    buttonLabel: "Cambiar a 90 días en una tienda ZOD",
    paragraph: "Ahorre tiempo y recoja su suministro de 90 días en una tienda ZOD cerca de usted.",
    rxm90ButtonLabel: "Cambiar a 90 días en una farmacia local",
    rxm90Paragraph: "Recoja su suministro de 90 días en una farmacia cerca de usted.",
  },
  rxm90Description:
    "Elija una de estas opciones para un suministro de 90 días. Según su plan, si no cambia a un suministro de 90 días, tendrá que pagar el precio completo de este medicamento.",
  title: "Cambie a un suministro de 90 días",
};

/**
 * The buttons answer the question in the title, so primaryButtonText confirms the refusal and
 * "Cancelar" backs out of refusing, not out of the switch. The subtitle is in the first person
 * because the user is the one agreeing to it.
 */
export const optOut: typeof en.optOut = {
  primaryButtonText: "No cambiar",
  subTitle:
    "Entiendo que, si no hago el cambio, puede tardar hasta 24 horas en procesarse. Si quiero recibir este medicamento en mi domicilio, tendré que pedirle una receta nueva a mi médico.",
  textLinkText: "Cancelar",
  title: "¿Seguro que no quiere cambiar?",
};

/**
 * noPrescriberSelected exists both at the top level and inside prescriber with the same text, so
 * edit both. The sentence in refillRenewEligible breaks off after "Visite " and needs its final
 * space before whatever completes it. The alert texts are for contact data that is absent from the
 * account, which is also when add fits better than edit.
 */
export const homeDelivery: typeof en.homeDelivery = {
  cancelSwitchTo90Day: "Cancelar el cambio a 90 días",
  disclaimer:
    "* Esto es lo que calculamos que pagará por su medicamento. El costo real se sabrá cuando procesemos su pedido y se apliquen el seguro, los cupones y otros descuentos y cargos.",
  disclaimer2:
    "Como miembro de la Parte D de Medicare, puede recibir sus medicamentos recetados directamente en su casa con CorvantixRx Home Delivery Pharmacy. Recibirá sus medicamentos entre 7 y 10 días después de hacer el pedido. Si su receta no llega en 14 días, llame al %1. %2",
  refillRenewEligible:
    "Es posible que pueda inscribirse en cualquier momento para recibir automáticamente en su casa las recetas que califiquen. Visite ",
  disclaimerLink: "Resurtido y renovación automáticos.",
  noPrescriberSelected: "No ha seleccionado un médico",
  prescriber: {
    change: "Cambiar",
    noPrescriberSelected: "No ha seleccionado un médico",
    select: "Seleccionar",
    title: "Médico que aprueba la receta",
  },
  prescription: "Receta",
  primaryButton: "Enviar",
  primaryButtonNoMedicalProfile: "Continuar al perfil médico",
  medicalProfile: {
    header1: "Antes de cambiar, revise estos datos obligatorios.",
    header2: "Compruebe que su perfil médico esté al día.",
    header3: "Revise los datos antes de enviar. Si no ve a su médico, agréguelo antes de enviar.",
    update: "Actualizar el perfil médico",
    submitButtonlabel: "Continuar para enviar la solicitud",
  },
  address: {
    alert: "Debe tener una dirección registrada para hacer un pedido.",
  },
  phone: {
    text: "Teléfono de contacto",
    alert: "Debe tener un número de teléfono registrado para hacer un pedido.",
    edit: "Editar",
    add: "Agregar un número de teléfono",
  },
  email: {
    text: "Correo electrónico de confirmación",
    alert: "Debe tener un correo electrónico registrado para hacer un pedido.",
    edit: "Editar",
    add: "Agregar un correo electrónico",
  },
};

/**
 * The nesting under approvingPrescriber, with content beside title, matches
 * retailPickupyConfirmation, so both confirmations can be read through the same path. The subtitle
 * speaks only of a request received, since the prescriber still has to issue the new prescription.
 */
export const homeDeliveryConfirmation: typeof en.homeDeliveryConfirmation = {
  confirmationData: {
    approvingPrescriber: {
      content: {
        noPrescriberSelected: "No ha seleccionado un médico",
      },
      title: "Médico que aprueba la receta",
    },
    contactNumber: "Teléfono de contacto",
    email: "Correo electrónico de confirmación",
    paymentMethod: {
      title: "Método de pago",
    },
    shippingAddress: "Dirección de envío",
    shippingOptions: {
      title: "Opciones de envío",
    },
  },
  prescriptionHeader: "Receta",
  primaryButton: "Volver a otras recetas",
  subTitle: "Recibimos su solicitud de transferencia. Le pediremos a su médico una receta nueva de 90 días.",
  title: "¡Gracias!",
};
