/*
 * Supplies the Spanish text for the store search, its empty result and the store details.
 */
import type * as en from "../../en/pharmacy/pharmacySearch";

/**
 * The toggleMap keys name the current state and the values name the action: while the map is
 * hidden, the text offers to show it.
 */
export const pharmacySearchController: typeof en.pharmacySearchController = {
  pharmacySearchBar: {
    toggleMap: {
      notShowingMap: "Ver el mapa",
      showingMap: "Ver la lista",
    },
  },
  title: "Tiendas ZOD",
};

export const pharmacySearchResultsList: typeof en.pharmacySearchResultsList = {
  listEmpty: {
    subTitle: "Quite un filtro o cambie el área de búsqueda para ver más resultados.",
  },
};

/**
 * The days are in alphabetical order of their keys, so look them up by name; looping over them
 * would start the week on Friday.
 */
export const pharmacyDetails: typeof en.pharmacyDetails = {
  hoursOpen: {
    friday: "Viernes",
    monday: "Lunes",
    saturday: "Sábado",
    sunday: "Domingo",
    thursday: "Jueves",
    title: "Horario",
    tuesday: "Martes",
    wednesday: "Miércoles",
    open24Hours: "Abierta las 24 horas",
  },
  moreDetails: {
    npi: "NPI:",
    stateLicenseNumber: "Licencia estatal: ",
    storeNumber: "Número de tienda: ",
    subTitle: "Tipo de farmacia: %1",
    title: "Más detalles",
  },
};
