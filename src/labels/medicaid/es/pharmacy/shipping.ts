/*
 * Supplies the Spanish texts for choosing where and when an order arrives: the address form, the
 * list of addresses, the shipping speeds and the cards that sum up each choice. The types come
 * from the English module, which keeps the keys of both languages in step at compile time. Home
 * delivery and store pickup have separate constants for their date cards, so wording they share is
 * written twice.
 */
import type * as en from "../../en/pharmacy/shipping";

/**
 * Adding and editing have their own titles and success messages for the pharmacy address and for
 * the alternate one, so a new kind of address would need an entry in each of these groups. The
 * validation texts tell the user what to enter; the checks themselves are not made here.
 */
export const deliveryAddress: typeof en.deliveryAddress = {
  addAlternateAddress: {
    addressScreenTitle: "Agregue una dirección alternativa",
    addressScreenSubtitle: "Escriba otra dirección adonde podamos enviar sus recetas.",
  },
  addPharmacyAddress: {
    addressScreenTitle: "Agregue una dirección de entrega de farmacia",
    addressScreenSubtitle: "Escriba la dirección adonde debemos enviar sus recetas.",
  },
  buttonRow: {
    cancel: "Cancelar",
    submit: "Guardar",
  },
  city: "Ciudad",
  editPharmacyDeliveryAddress: {
    addressScreenTitle: "Edite su dirección de entrega de farmacia",
    addressScreenSubtitle: "Cambie la dirección adonde enviamos sus recetas.",
  },
  editAlternateDeliveryAddress: {
    addressScreenTitle: "Edite su dirección alternativa",
    addressScreenSubtitle: "Cambie la otra dirección adonde podemos enviar sus recetas.",
  },
  heading: "Dirección de entrega",
  state: "Estado",
  streetAddress1: "Calle y número",
  streetAddress2: "Apartamento, suite, unidad (opcional)",
  successAlert: {
    addHomeDeliveryMessage: "Agregó una dirección de entrega de farmacia.",
    addAlternateAddressMessage: "Agregó una dirección alternativa.",
    editAlternateAddressMessage: "Actualizó una dirección alternativa.",
    editHomeDeliveryAddress: "Actualizó su dirección de entrega de farmacia.",
  },
  validation: {
    city: "Escriba una ciudad válida",
    street: "Escriba una calle y un número válidos",
    zip: "Escriba un código postal válido",
  },
  zip: "Código postal",
};

/**
 * content is the text for the state in which no address has been chosen, and the footer offers to
 * add or select one.
 */
export const shippingAddressCard: typeof en.shippingAddressCard = {
  coldPackText: "Este pedido contiene un paquete frío",
  content: "No ha seleccionado una dirección de entrega de farmacia. Seleccione o agregue una dirección de envío.",
  footer: {
    accessibilityHint: "Seleccionó otra dirección de entrega",
    accessibilityLabel: "Agregar o seleccionar una dirección de envío",
    text: "Agregar o seleccionar dirección de envío",
  },
  title: "Dirección de envío",
};

/**
 * The capitalized keys name kinds of address and work as lookup keys, so they must not be
 * translated. cardTitle covers four kinds, but the edit labels and footer links cover only
 * ALTERNATE_ADDRESS and DEFAULT_ADDRESS; looking up HOME there gives undefined. noAddressContent
 * uses its own lowercase keys, home and mailing.
 */
export const shippingAddressLanding: typeof en.shippingAddressLanding = {
  actionAccessibilityLabels: {
    ALTERNATE_ADDRESS: "Editar la dirección alternativa",
    DEFAULT_ADDRESS: "Editar la dirección de entrega de farmacia",
  },
  buttonRow: {
    cancel: "Cancelar",
    submit: "Guardar",
  },
  cardTitle: {
    ALTERNATE_ADDRESS: "Dirección alternativa",
    HOME: "Dirección de su casa",
    MAILING_ADDRESS: "Dirección postal",
    DEFAULT_ADDRESS: "Dirección de entrega de farmacia",
  },
  footerLinkText: {
    ALTERNATE_ADDRESS: "Agregar una dirección alternativa",
    DEFAULT_ADDRESS: "Agregar una dirección de entrega de farmacia",
  },
  footerLinkAccessibility: {
    ALTERNATE_ADDRESS: {
      accessibilityHint: "Agregar una dirección alternativa",
      accessibilityLabel: "Agregar una dirección alternativa",
    },
    DEFAULT_ADDRESS: {
      accessibilityHint: "Agregar una dirección de entrega de farmacia",
      accessibilityLabel: "Agregar una dirección de entrega de farmacia",
    },
  },
  noAddressContent: {
    home: "No tenemos la dirección de su casa",
    mailing: "No tenemos su dirección postal",
  },
  pageHeader: "Administre su dirección de envío",
  subHeading: "Seleccione la dirección adonde quiere que enviemos su receta.",
};

/**
 * estimatedDelivery and spokenDays both take the start of a range as %1 and its end as %2. The
 * spoken form replaces the dash with words: "3 de mayo" and "5 de mayo" give "del 3 de mayo al 5
 * de mayo".
 */
export const shippingOptions: typeof en.shippingOptions = {
  estimatedDelivery: "Entrega estimada: %1 - %2",
  formButtons: {
    primary: "Aplicar",
    secondary: "Cancelar",
  },
  header: {
    title: "Administre sus opciones de envío",
  },
  noOptions: "No hay opciones de envío para esta dirección. Regrese y elija otra dirección.",
  oneDayShipping: "Envío en un día - %1",
  spokenDays: "del %1 al %2",
  standardShipping: "Envío regular - %1",
  twoDayShipping: "Envío en dos días - %1",
};

/**
 * The speed names carry no marker here, unlike those in shippingOptions, which end in "- %1".
 */
export const shippingOptionsCard: typeof en.shippingOptionsCard = {
  accessibilityLabel: {
    form: "Fecha seleccionada: %1. Toque para elegir otra fecha",
  },
  oneDayShipping: "Envío en un día",
  standardShipping: "Envío regular",
  twoDayShipping: "Envío en dos días",
  selectAddress: "Seleccione una dirección de envío para ver sus opciones de entrega.",
  selectDate: "Seleccione la fecha en que quiere recibir sus recetas de especialidad.",
  selectDateFormTitle: "Seleccione una fecha",
  selectOption: "Seleccione una opción de envío.",
  title: "Fecha de entrega",
};

/**
 * The annotation resolves only while the English module exports this exact name, so a rename has
 * to happen in both languages together. There are no speed names, since a pickup needs only a
 * store and a date.
 */
export const shippingOptionsStorePickp: typeof en.shippingOptionsStorePickp = {
  accessibilityLabel: {
    form: "Fecha seleccionada: %1. Toque para elegir otra fecha",
  },
  selectAddress: "Seleccione una tienda para ver sus opciones de entrega.",
  selectDate: "Seleccione la fecha en que quiere recibir sus recetas de especialidad.",
  selectDateFormTitle: "Seleccione una fecha",
  title: "Fecha de recogida",
};
