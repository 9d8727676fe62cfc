/*
 * Holds the Spanish labels for shared interface controls: form fields, pickers, lists, filters,
 * alerts, dialogs, navigation and the in-app browser. Each control has its own exported constant,
 * typed by the English constant of the same name, so a control can import just the text it needs.
 * Much of the text is meant for screen readers and describes a state or a gesture. Besides phrases
 * there are two lookup tables, months and numberWords, where the position of an entry carries its
 * meaning.
 */
import type * as en from "../en/controls";

export const formField: typeof en.formField = {
  accessibilityLabel: "Campo de texto, toque para editar",
};

/**
 * The two icons describe the field's current state first and the effect of a tap second. With
 * "Contraseña" in the slot, maskOffIcon reads "Contraseña visible, toque para ocultar", so
 * maskOffIcon belongs to the unmasked state and maskOnIcon to the masked one. Swapping them would
 * announce the opposite of what is on screen.
 */
export const maskableFormfield: typeof en.maskableFormfield = {
  accessibilityLabel: "Campo oculto",
  maskOffIcon: {
    acessibilityLabel: "%1 visible, toque para ocultar",
  },
  maskOnIcon: {
    acessibilityLabel: "%1 oculto, toque para mostrar",
  },
};

export const formFieldValidator: typeof en.formFieldValidator = {
  validatorItem: {
    matchedCondition: "Condición cumplida",
    unmatchedCondition: "Condición no cumplida",
  },
};

/**
 * The two state phrases are lower-case fragments, so they read on after an option's name, while
 * group is a full instruction.
 */
export const radioButton: typeof en.radioButton = {
  group: "Elija una opción.",
  notSelected: "no está seleccionado",
  selected: "esta seleccionado",
};

export const toggleSwitch: typeof en.toggleSwitch = {
  disabled: "desactivadoh",
};

export const searchBar: typeof en.searchBar = {
  cancelButtonText: "Cancelar",
  clearField: "Borrar el campo",
  search: "buscar",
};

export const tagButtonGroup: typeof en.tagButtonGroup = {
  accessibilityLabel: "Filtro habilitado. Seleccione para eliminar botón",
};

export const datePicker: typeof en.datePicker = {
  done: "Terminada",
  navigationDates: {
    goBackOneDayAccessibilityLabel: "Retroceder la fecha un día",
    goForwardOneDayAccessibilityLabel: "Adelantar la fecha un día",
  },
  rightIconAccessibilityLabel: "Seleccione una fecha",
};

export const androidCalendar: typeof en.androidCalendar = {
  currentMonth: {
    accessibilityLabel: "Mes Actual",
  },
  nextMonth: {
    accessibilityLabel: "Próximo Mes",
  },
  previousMonth: {
    accessibilityLabel: "Mes Anterior",
  },
  selectDate: {
    accessibilityLabel: "Seleccione una fecha",
  },
};

/**
 * Three values go into an item's label: its text, its position and the total. The first of twelve
 * months gives "enero. 1 de 12", so the position has to count from one to make sense when heard.
 */
export const dropDown: typeof en.dropDown = {
  done: "Hecho",
  item: {
    accessibilityLabel: "%1. %2 de %3",
  },
  selectedField: {
    accessibilityLabel: "%1. Actualmente seleccionado: %2",
  },
  title: "Seleccione una opción",
};

export const listItem: typeof en.listItem = {
  renderRightColumn: {
    accessibilityLabel: "Toca dos veces para seleccionar",
  },
};

/**
 * These labels name the action, not the state: the collapse text belongs on an item that is open,
 * and the expand text on one that is closed.
 */
export const listExpandable: typeof en.listExpandable = {
  accessibilityLabelCollapse: "Toque dos veces para colapsar",
  accessibilityLabelExpand: "Toque dos veces para expandir",
};

export const collapsible: typeof en.collapsible = {
  collapsed: {
    accessibilityLabel: "colapsado",
    accessibilityHint: "Toca\u00a0dos\u00a0veces\u00a0para\u00a0expandir",
  },
  expanded: {
    accessibilityLabel: "expandido",
    accessibilityHint: "Toca\u00a0dos\u00a0veces\u00a0para\u00a0colapsar",
  },
};

export const filters: typeof en.filters = {
  filters: "Filtros",
  headerRightText: "Hecho",
  reset: "Restablecer",
  allFilters: "Todos los filtros",
  selected: "seleccionado",
  unselected: "no seleccionado",
  opensMoreItems: "Abre más opciones",
};

export const sorters: typeof en.sorters = {
  accessibilityBackLabel: "Regresar",
  footerText: "Restablecer",
  headerRightText: "Hecho",
  listModalItemLabelFooter: "Restablecer",
  toggleLink: "Filtros",
  sort: "Ordenar",
  sortBy: "Ordenar por",
};

export const screenLevelAlert: typeof en.screenLevelAlert = {
  accessibilityLabels: {
    warning: "Advertencia",
    info: "Información",
    confirm: "¡Listo",
    error: "Error",
    dismiss: "Descartar mensaje de alerta",
  },
};

export const successBanner: typeof en.successBanner = {
  body: {
    title: "¡Listo!",
  },
};

/**
 * The default text speaks of prescriptions, so it suits failures in showing prescriptions; a
 * banner about anything else needs its own message.
 */
export const errorBanner: typeof en.errorBanner = {
  defaultText: "Lo sentimos, algo salió mal y no pudimos mostrar sus recetas. Vuelva a intentarlo.",
  primaryButton: "Vuelva a intentarlo.",
  secondaryButton: "Descartar",
};

export const errorModal: typeof en.errorModal = {
  accessibilityLabel: "Mensaje",
  primaryText: "OK",
};

export const genericErrorModal: typeof en.genericErrorModal = {
  body: "Denos un poco de tiempo para arreglarlo. Luego, vuelva a intentarlo",
  primaryButtonTitle: "OK",
  title: "Lo sentimos, parece que algo no funciona",
};

/**
 * The accessibility label stops after "sobre" and has no marker, so the subject must be appended,
 * with a space before it.
 */
export const infoModal: typeof en.infoModal = {
  accessibilityLabel: "Más información sobre",
  primaryText: "OK",
};

/**
 * Two full dialogs live here. The outer keys form one, and updates holds a second with its own
 * title, body and buttons, so changing a button outside leaves the nested one as it was.
 */
export const changesNotSavedModal: typeof en.changesNotSavedModal = {
  body: "Estos cambios no se guardaron. ¿Continuar sin guardar?",
  buttonContainer: {
    primaryButtonTitle: "Continuar",
    secondaryButtonTitle: "Cancelar",
  },
  title: "No se guardaron los cambios",
  updates: {
    body: "Estos actualizaciones no se guardaron. ¿Continuar sin guardar?",
    buttonContainer: {
      primaryButtonTitle: "Continuar",
      secondaryButtonTitle: "No, Cancelar",
    },
    title: "No se actualizaciones los cambios",
  },
};

export const circlesBlurb: typeof en.circlesBlurb = {
  primaryButtonTitle: "Sí",
  secondaryButtonTitle: "No",
};

export const loadingIndicator: typeof en.loadingIndicator = {
  accessibilityLabel: "Cargando",
};

/**
 * The cart label carries the item count: with 3 it reads "Navega al carrito, 3 artículos en el
 * carrito".
 */
export const header: typeof en.header = {
  cart: "Carrito",
  accessibilityLabels: {
    back: "Navegar al pagina anterior",
    cart: "Navega al carrito, %1 artículos en el carrito",
  },
};

export const brandedHeader: typeof en.brandedHeader = {
  profileIcon: {
    accessibilityLabel: "Ir al perfil",
  },
};

/**
 * "Asistencia" is also the title of the care screen and the dashboard card, and an answer in the
 * frequent questions tells members to go there by that name. Rename all of them together, or the
 * directions will point to a tab that members can't find.
 */
export const bottomNavRoutes: typeof en.bottomNavRoutes = {
  home: "Inicio",
  idCard: "Tarjeta de ID",
  findCare: "Asistencia",
  more: "Más",
  pharmacy: "Farmacia",
};

export const bottomDrawer: typeof en.bottomDrawer = {
  handler: {
    accessibilityClose: "Cerrar el cajón inferior",
  },
};

/**
 * Two kinds of going back are kept distinct: backLabel returns to the app, while backBrowser moves
 * to the previous page within the browser. The notShowing texts fit together, with link in the
 * slot: "¿No aparece la página? Abrir en el navegador". The refused text explains that a download
 * needs permission to use the phone's storage.
 */
export const inAppBrowser: typeof en.inAppBrowser = {
  download: {
    refused: "No se puede guardar el archivo sin su permiso para usar el almacenamiento de este teléfono.",
    started: "Descargando el archivo",
  },
  navBar: {
    accessibilityLabels: {
      backLabel: "Regresar a la aplicación",
      backBrowser: "Volver a la página anterior del navegador",
      forwardBrowser: "Ir a la página siguiente del navegador",
    },
    back: "Regresar",
  },
  notShowing: {
    content: "¿No aparece la página? %1",
    link: "Abrir en el navegador",
  },
  unavailable: "Esta página no está disponible en este momento. Vuelva a intentarlo más tarde.",
};

export const visitWebsite: typeof en.visitWebsite = {
  subTitle: "Toque el enlace para ir al sitio web de Zelbrona de su estado.",
  title: "Seleccione su estado",
};

export const pelora: typeof en.pelora = {
  accessibilityLabels: {
    openPelora: "Conversación abierta",
  },
};

export const memberServicesLabel: typeof en.memberServicesLabel = {
  content: "Servicios para Miembros",
};

export const memberServicesPharmacyNumber: typeof en.memberServicesPharmacyNumber = {
  content: "XXX-XXX-XXXX",
};

export const callUsSection: typeof en.callUsSection = {
  tty: "(TTY 711)",
  title: "¿TIENES PREGUNTAS? LLAMANOS",
};

/**
 * Order matters, because the array starts at zero with January. That matches JavaScript's
 * getMonth(), which returns 4 for May, and entry 4 is "mayo". A month numbered 1 to 12 needs one
 * subtracted first. The names are lower case, as Spanish writes them.
 */
export const months: typeof en.months = [
  "enero",
  "febrero",
  "marzo",
  "abril",
  "mayo",
  "junio",
  "julio",
  "agosto",
  "septiembre",
  "octubre",
  "noviembre",
  "diciembre",
];

/**
 * Position gives the value in these tables. first covers 0 to 19, so first[13] is "trece ", and
 * its words end in a space so that another word can follow. tens is indexed by the tens digit: for
 * 42, tens[4] is "cuarenta" and first[2] is "dos ". Its entries 0 and 1 are empty because numbers
 * below 20 come from first. bigNumberSuffix goes by groups of three digits: the lowest group has
 * no suffix, and the 5 of 5000 lies in group 1, "mil". Removing an empty entry would shift the
 * words after it.
 */
export const numberWords: typeof en.numberWords = {
  first: [
    "",
    "uno ",
    "dos ",
    "tres ",
    "cuatro ",
    "cinco ",
    "seis ",
    "siete ",
    "ocho ",
    "nueve ",
    "diez ",
    "once ",
    "doce ",
    "trece ",
    "catorce ",
    "quince ",
    "dieciséis ",
    "diecisiete ",
    "dieciocho ",
    "diecinueve ",
  ],
  tens: ["", "", "veinte", "treinta", "cuarenta", "cincuenta", "sesenta", "setenta", "ochenta", "noventa"],
  bigNumberSuffix: ["", "mil", "milon", "mil millones", "trillon"],
};

/**
 * The message sends the member to "Configuración", the same word as the settings button, so keep
 * the two alike.
 */
export const locationAlert: typeof en.locationAlert = {
  cancel: "Cancelar",
  message: "Active la Localización en Configuración",
  settings: "Configuración",
  title: "Localización desactivada",
};
