/*
 * Supplies the Spanish text for listing, adding, editing and replacing addresses, with its
 * structure checked against the English object. Form labels, errors and dialogs are nested by the
 * part of the screen they serve, so the same word, such as "Dirección", recurs under several paths
 * and each copy must be edited separately. Sentences with numbered markers are templates to be
 * filled at display time.
 */
import type { addresses as en } from "../en/addresses";

/**
 * Markers may be moved within a sentence to suit Spanish grammar, but their numbers must keep the
 * meaning callers expect. replaceModal.body needs the address being replaced as %1, so the user
 * sees what will be lost. ifNotAnOption takes two values separated by one space, with the comma
 * already in the sentence. The tty label spaces out "T T Y T D D 7 1 1" so that a screen reader
 * reads single characters, while text keeps the compact visible form; a change to one needs the
 * other.
 */
export const addresses: typeof en = {
  addAddressTextLink: "Agregar nueva dirección",
  addAddressTextLinkAccessibilityLabel: "Agregar nueva dirección",
  addressInformation: {
    addressField: {
      primaryLabel: "Dirección",
    },
    addressFieldOptional: {
      addressFieldOptional: "(opcional)",
      primaryLabel: "Línea 2 de la dirección",
    },
    cityAndState: {
      city: "Ciudad",
      accessibilityLabel: "Estado",
    },
    dropDownInitialValue: "Seleccionar",
    editAddressInfo: "Para cambiar esta dirección, llame a Servicios para Miembros.",
    errorMessages: {
      addressError: "Escriba una dirección válida",
      cityNameError: "Escriba una ciudad válida",
      zipCodeError: "Escriba un código postal válido",
      stateError: "Por favor ingrese un código estado válido",
    },
    inputField: {
      address: "Dirección",
      addressLine2: "Línea 2 de la dirección",
      city: "Ciudad",
      state: "Estado",
      zipCode: "Código postal",
    },
    replaceModal: {
      body: "La nueva dirección ocupará el lugar de %1.",
      cancel: "Cancelar",
      confirm: "Reemplazar",
      title: "¿Reemplazar una dirección guardada?",
    },
    shippingInfo: "Dirección de envío predeterminada",
    shippingInfoEditDetail: "Para cambiar la dirección predeterminada, active esta opción en otra dirección de envío.",
    shippingInfoDetail:
      "Use esta dirección de envío como predeterminada para todos sus pedidos, incluidos los resurtidos automáticos.",
    addNewTitle: "Agregue una nueva dirección",
    editTitle: "Edite la dirección",
    zipCode: {
      zipCodeLabel: "Código postal",
    },
  },
  changeInfoLink: "¿Cómo cambio esta información?",
  changeInfoOverlay: {
    overlayText:
      "Comuníquese con su administrador de beneficios para actualizar su dirección. Ellos nos avisarán de los cambios.",
  },
  needChanges: {
    accessibilityLabel: "¿Necesita hacer cambios?",
    label: "¿Necesita hacer cambios?",
  },
  overlay: {
    primaryText: "OK",
  },
  overlayContent: {
    addNew: "Agregar nueva",
    easiestWayToMakeChanges: "La manera más fácil de hacer cambios es %1.",
    ifNotAnOption:
      "Si no puede hacerlo así, o si necesita borrar una dirección, llame a nuestro centro de ayuda al %1 %2, de lunes a viernes, de 8 a.m. a 8 p.m., hora del Este.",
    tty: {
      accessibilityLabel: "T T Y T D D 7 1 1",
      text: "(TTY/TDD: 711)",
    },
  },
  saveButtonText: "Guardar",
  sectionLabels: {
    accountAddressTitle: "Dirección de la cuenta",
    primaryAddressMissing: "La dirección principal de su cuenta no está disponible en este momento.",
    shippingAddressTitle: "Direcciones de envío",
  },
  title: "Direcciones",
};
