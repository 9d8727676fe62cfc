/**
 * Provides the English texts for finding a pharmacy: entering a place or using the current
 * location, going through the results as a list or map, and reading a store's details. The exports
 * are constant objects with no behaviour, and numbered slots stand where a count, distance or
 * place belongs. The singular needs its own key because the noun changes: one match uses
 * placeFound, which has no slot, while 3 matches turn placesFound into "3 places found".
 */
export const pharmacySearchInitialScreen = {
  cancel: "Cancel",
  distanceInputLabel: "Search Within",
  distanceSelection: "%1 Miles",
  header: "Search store location",
  locating: "Finding your location…",
  noPlaces: "We found no such place. Check the spelling or try a ZIP code.",
  noPosition: "We couldn’t find your location. Allow the app to use it, or type a place above.",
  placeFound: "1 place found",
  placesFound: "%1 places found",
  search: "Search",
  searchInputLabel: "Search by Address, City, State, Zip",
  subheader: "Find a ZOD store nearby to pick up your medication.",
  useCurrentLocation: "Use My Current Location",
};

/**
 * In the subtitle the distance goes into %1 and the place into %2, so 10 and "Current Location"
 * give "within 10 miles of Current Location".
 */
export const pharmacySearchController = {
  pharmacySearchBar: {
    searchBar: {
      textInputValue: "Current Location",
    },
  },
  searchAgain: "Search Again",
  subtitle: "within %1 miles of %2",
};

/**
 * The word "LEVEL" and its digit are stored apart, so a full indicator needs one text from each
 * group. In listDescription, level 1 is tied to lower costs and level 2 to higher ones; swapping
 * these keys would reverse the cost advice.
 */
export const pharmacySearchResultsList = {
  listDescription: {
    level1: "Using a Level 1 pharmacy may result in lower out-of-pocket costs.",
    level2: "Using a Level 2 pharmacy may result in higher out-of-pocket costs.",
    preferred: "Using a preferred pharmacy may result in lower out-of-pocket costs.",
  },
  listEmpty: {
    title: "No Pharmacies Found",
  },
  listFooter: {
    servicesDisclaimer:
      "Not all services at a pharmacy may be included in your plan. Please review your benefit details for covered services.",
  },
  listStoreLevelIndicators: {
    level_indicator: "LEVEL",
  },
  listStorePreferred: {
    preferred: "PREFERRED",
  },
  pharmacyLevelIndicators: {
    level_1: "1",
    level_2: "2",
  },
  storeContent: {
    miles: "miles",
  },
};

/**
 * Repeats the title of pharmacySearchResultsList.listEmpty and adds a hint on widening the search,
 * so the shared wording has to be edited in both.
 */
export const pharmacySearchResultsMap = {
  listEmpty: {
    noPharmacies: "No Pharmacies Found",
    noPharmaciesHelperText: "Try removing a filter or changing the search area for more listings.",
  },
};

/**
 * "County: " keeps its trailing space because the county name follows it directly, whereas
 * languages and pharmacyTypeDescription mark the position of their value with %1.
 */
export const pharmacyDetails = {
  adaAccessibility: {
    subTitle: "This store is accessible to customers with disabilities. Service animals are also welcomed.",
    title: "ADA Accessibility",
  },
  county: "County: ",
  features: {
    title: "Features",
  },
  featuresExpanded: {
    featureList: {
      bloodPressureScreening: "Blood pressure screenings",
      compoundMedications: "Compound medications",
      driveThru: "Drive-thru services",
      durableMedicalEquipment: "Durable medical equipment",
      fluShots: "Flu shots",
      languages: "Languages: %1",
      onsiteMedicalClinic: "Onsite medical clinic",
      open7Days: "Open 7 Days",
      prescriptionDeliveryService: "Prescription delivery",
      retail90: "Retail 90",
      rxMaintenance90: "Rx maintenance 90",
      twentyFourHourService: "24-hour-service",
      vaccinations: "Vaccinations",
    },
  },
  getDirections: "Get directions",
  moreDetails: {
    pharmacyTypeDescription: "Pharmacy Type Description: %1",
  },
  pharmacyDetailsFavorite: {
    selected: "This is your pharmacy",
    unselected: "Set as your favorite pharmacy",
  },
};
