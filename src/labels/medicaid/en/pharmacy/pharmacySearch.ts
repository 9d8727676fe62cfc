/**
 * Words the store search, its empty list and the store details. The toggle label names the view a
 * tap leads to, so showingMap reads "Show List".
 */
export const pharmacySearchController = {
  pharmacySearchBar: {
    toggleMap: {
      notShowingMap: "Show Map",
      showingMap: "Show List",
    },
  },
  title: "ZOD stores",
};

export const pharmacySearchResultsList = {
  listEmpty: {
    subTitle: "Try removing a filter or changing the search area for more listings.",
  },
};

/**
 * hoursOpen mixes the day names with title and open24Hours, so look days up by key instead of
 * looping over the object.
 */
export const pharmacyDetails = {
  hoursOpen: {
    friday: "Friday",
    monday: "Monday",
    saturday: "Saturday",
    sunday: "Sunday",
    thursday: "Thursday",
    title: "Hours Open",
    tuesday: "Tuesday",
    wednesday: "Wednesday",
    open24Hours: "Open 24 hours",
  },
  moreDetails: {
    npi: "NPI:",
    stateLicenseNumber: "State License: ",
    storeNumber: "Store Number: ",
    subTitle: "Type of Pharmacy: %1",
    title: "More Details",
  },
};
