/*
 * Supplies the Spanish text for finding a pharmacy: the opening search form, the search bar and
 * subtitle, the results as a list or a map, and the details of one store. It is constant data with
 * no calls and no shared state. The English module is imported for its types alone, so it adds
 * nothing at run time, yet an object that lacks a required key of its English counterpart fails to
 * compile.
 */
import type * as en from "../../en/pharmacy/pharmacySearch";

/**
 * The two failure texts answer different cases: noPlaces is for typed text that matched nothing,
 * noPosition for a device location that could not be read. The latter tells the user to type a
 * place "arriba", so it holds only while the search field sits above the message. placeFound has
 * its 1 written in and takes no value, unlike placesFound.
 */
export const pharmacySearchInitialScreen: typeof en.pharmacySearchInitialScreen = {
  cancel: "Cancelar",
  distanceInputLabel: "Buscar dentro de",
  distanceSelection: "%1 Millas",
  header: "Busque una tienda",
  locating: "Buscando su ubicación…",
  noPlaces: "No encontramos ese lugar. Revise lo que escribió o pruebe con un código postal.",
  noPosition: "No pudimos encontrar su ubicación. Permita que la aplicación la use o escriba un lugar arriba.",
  placeFound: "1 lugar encontrado",
  placesFound: "%1 lugares encontrados",
  search: "Buscar",
  searchInputLabel: "Buscar por dirección, ciudad, estado o código postal",
  subheader: "Busque una tienda ZOD cercana para recoger su medicamento.",
  useCurrentLocation: "Usar mi ubicación actual",
};

/**
 * The subtitle takes the distance first and the place second: 10 and "Austin" give "dentro de 10
 * millas de Austin". It starts in lower case, so it reads as the continuation of other text.
 */
export const pharmacySearchController: typeof en.pharmacySearchController = {
  pharmacySearchBar: {
    searchBar: {
      textInputValue: "Ubicación actual",
    },
  },
  searchAgain: "Buscar de nuevo",
  subtitle: "dentro de %1 millas de %2",
};

export const pharmacySearchResultsList: typeof en.pharmacySearchResultsList = {
  listDescription: {
    level1: "Usar una farmacia de nivel 1 puede reducir los gastos de su bolsillo.",
    level2: "Usar una farmacia de nivel 2 puede aumentar los gastos de su bolsillo.",
    preferred: "Usar una farmacia preferida puede reducir los gastos de su bolsillo.",
  },
  listEmpty: {
    title: "No se encontraron farmacias",
  },
  listFooter: {
    servicesDisclaimer:
      "Es posible que su plan no cubra todos los servicios de una farmacia. Revise los detalles de sus beneficios para saber qué servicios están cubiertos.",
  },
  listStoreLevelIndicators: {
    level_indicator: "NIVEL",
  },
  listStorePreferred: {
    preferred: "PREFERIDA",
  },
  pharmacyLevelIndicators: {
    level_1: "1",
    level_2: "2",
  },
  storeContent: {
    miles: "millas",
  },
};

export const pharmacySearchResultsMap: typeof en.pharmacySearchResultsMap = {
  listEmpty: {
    noPharmacies: "No se encontraron farmacias",
    noPharmaciesHelperText: "Quite un filtro o cambie el área de búsqueda para ver más resultados.",
  },
};

/**
 * The space at the end of county separates the label from the name placed after it, so trimming it
 * would join the two. retail90 and rxMaintenance90 are separate services: the second covers only
 * medicines in continuous use.
 */
export const pharmacyDetails: typeof en.pharmacyDetails = {
  adaAccessibility: {
    subTitle: "Esta tienda es accesible para clientes con discapacidades. También se permiten animales de servicio.",
    title: "Accesibilidad según la ADA",
  },
  county: "Condado: ",
  features: {
    title: "Servicios",
  },
  featuresExpanded: {
    featureList: {
      bloodPressureScreening: "Medición de la presión arterial",
      compoundMedications: "Medicamentos preparados a la medida",
      driveThru: "Servicio desde el auto",
      durableMedicalEquipment: "Equipo médico duradero",
      fluShots: "Vacunas contra la gripe",
      languages: "Idiomas: %1",
      onsiteMedicalClinic: "Clínica médica en el lugar",
      open7Days: "Abierta los 7 días",
      prescriptionDeliveryService: "Entrega de recetas",
      retail90: "Suministro de 90 días",
      rxMaintenance90: "Suministro de 90 días de medicamentos de uso continuo",
      twentyFourHourService: "Servicio las 24 horas",
      vaccinations: "Vacunas",
    },
  },
  getDirections: "Cómo llegar",
  moreDetails: {
    pharmacyTypeDescription: "Descripción del tipo de farmacia: %1",
  },
  pharmacyDetailsFavorite: {
    selected: "Esta es su farmacia",
    unselected: "Elegir como su farmacia favorita",
  },
};
