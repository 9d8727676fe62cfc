/*
 * Carries the Spanish text for moving a prescription to a 90-day supply collected at a store. The
 * wording follows three numbered steps, namely choosing the store, finding the prescriber and
 * picking a date and time, and then a review of the order and a confirmation. The step numbers are
 * written into the subtitles of separate constants, so adding or removing a step means editing
 * them together.
 */
import type * as en from "../../en/pharmacy/retailPickup";

export const retailSearch: typeof en.retailSearch = {
  subTitle: "1 de 3: Seleccione la tienda ZOD",
  title: "Cambie a 90 días en una tienda ZOD",
};

/**
 * Each errorMessage sits beside the label of its own field. The first name has no error text
 * because its label marks it as optional, and fieldCityStateZip accepts either of two forms: a
 * city with its state, or a postal code alone.
 */
export const prescriberSearch: typeof en.prescriberSearch = {
  fieldCityStateZip: {
    errorMessage: "Escriba una ciudad y un estado válidos, o un código postal válido.",
    label: "Ciudad y estado, o código postal",
  },
  fieldFirstName: "Nombre (opcional)",
  fieldLastName: {
    errorMessage: "Escriba un apellido válido.",
    label: "Apellido",
  },
  paragraph: "Busque al médico que aprobará su receta de 90 días.",
  searchButton: "Buscar",
  subTitle: "2 de 3: Seleccione a su médico",
  title: "Busque a su médico",
};

/**
 * The title marker order is fixed by the text around it: %2 follows "Dr(a).", a form that covers
 * both genders, and %1 stands before the period. With 1 and "Vega" the result is "1. Dr(a). Vega".
 */
export const prescriberResults: typeof en.prescriberResults = {
  noResults: "No encontramos a este médico. Regrese y revise el nombre y el lugar.",
  prescriberListItem: {
    buttonLabel: "Seleccionar",
    title: "%1. Dr(a). %2",
  },
  title: "Seleccione a su médico",
};

/**
 * noPickupDays covers a store with no pickup times and sends the user back to choose another.
 * Eastern time is named in both header and title of pickupTimeDropDown, so a change of time zone
 * has to reach both.
 */
export const retailPickup: typeof en.retailPickup = {
  disclaimer: "El pago se hace en la tienda ZOD cuando recoge su receta.",
  noPickupDays: "Esta tienda no tiene horarios de recogida por ahora. Regrese y elija otra tienda.",
  pickupDateDropDown: {
    accessibilityLabel: "Elija una fecha de recogida",
    header: "Fecha de recogida",
    placeholder: "Seleccione una fecha",
    title: "Fecha de recogida",
  },
  pickupTimeDropDown: {
    accessibilityLabel: "Elija una hora de recogida",
    header: "Hora de recogida (hora del Este)",
    placeholder: "Seleccione una hora",
    title: "Hora de recogida (hora del Este)",
  },
  primaryButtonText: "Enviar",
  subTitle: "3 de 3: Seleccione la fecha y la hora de recogida",
  textLinkText: "Cancelar",
  title: "Cambie a 90 días en una tienda ZOD",
};

/**
 * The \n in dayAndTime is a real line break: "5 de mayo" and "10:00" give "5 de mayo" on one line
 * and "Hora: 10:00" on the next.
 */
export const retailPickupyConfirmation: typeof en.retailPickupyConfirmation = {
  confirmationData: {
    dayAndTime: "%1\nHora: %2",
    pharmacyLocation: "Ubicación de la farmacia",
    pickupDateTime: "Fecha y hora de recogida",
    approvingPrescriber: {
      content: {
        noPrescriberSelected: "No ha seleccionado un médico",
      },
      title: "Médico que aprueba la receta",
    },
  },
};

/**
 * nonMedicalProfileTitle quotes the heading "Médico que aprueba la receta" word for word, so
 * renaming that heading elsewhere would leave this instruction pointing at a name the user cannot
 * find. refillRenewEligible ends in "Visite " with its space, leaving the sentence open for a text
 * such as disclaimerLink to complete it.
 */
export const retailReviewOrder: typeof en.retailReviewOrder = {
  cancelButton: "Cancelar el cambio a 90 días",
  disclaimer:
    "* Esto es lo que calculamos que pagará por su medicamento. El costo real se sabrá cuando procesemos su pedido y se apliquen el seguro, los cupones y otros descuentos y cargos.",
  disclaimer2:
    "Como miembro de la Parte D de Medicare, puede recibir sus medicamentos recetados directamente en su casa con CorvantixRx Home Delivery Pharmacy. Recibirá sus medicamentos entre 7 y 10 días después de hacer el pedido. Si su receta no llega en 14 días, llame al %1. %2",
  disclaimerLink: "Resurtido y renovación automáticos.",
  email: {
    text: "Correo electrónico de confirmación",
    alert: "Debe tener un correo electrónico registrado para hacer un pedido.",
    edit: "Editar",
    add: "Agregar un correo electrónico",
  },
  header: {
    nonMedicalProfileTitle:
      "Revise los datos antes de enviar. Si no ve a su médico en Médico que aprueba la receta, agréguelo antes de enviar.",
    subTitle: "Compruebe que su perfil médico esté al día.",
    title: "Antes de cambiar, revise estos datos obligatorios.",
  },
  phone: {
    text: "Teléfono de contacto",
    alert: "Debe tener un número de teléfono registrado para hacer un pedido.",
    edit: "Editar",
    add: "Agregar un número de teléfono",
  },
  prescription: "Receta",
  primaryButton: "Enviar",
  primaryButtonNoMedicalProfile: "Continuar al perfil médico",
  refillRenewEligible:
    "Es posible que pueda inscribirse en cualquier momento para recibir automáticamente en su casa las recetas que califiquen. Visite ",
};

export const pickDateTimeCard: typeof en.pickDateTimeCard = {
  date: {
    accessibilityLabel: "Elija una fecha de recogida",
    placeholder: "Seleccione una fecha",
    title: "Fecha de recogida",
  },
  subText: "Seleccione la fecha y la hora para recoger sus recetas de 90 días.",
  time: {
    accessibilityLabel: "Elija una hora de recogida",
    placeholder: "Seleccione una hora",
    title: "Hora de recogida",
  },
  title: "Fecha y hora de recogida",
};

export const reviewOrderHeader: typeof en.reviewOrderHeader = {
  infoMessage: "El pago se hace en la farmacia cuando recoge su receta.",
  updateMedicalProfile: "Actualizar el perfil médico",
};
