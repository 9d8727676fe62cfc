/**
 * English texts for the shared controls: fields, pickers, lists, filters, banners, dialogs,
 * navigation and the in-app browser. Each control has its own constant, so equal words such as
 * "Done" can change in one without touching the others. Many entries are heard rather than seen,
 * as labels or hints for screen readers. Markers such as `%1` are the places for values.
 */
export const formField = {
  accessibilityLabel: "Text field, tap to edit",
};

/**
 * The key names the present state and the text adds what a tap will do. With "Password" for `%1`,
 * the masked field reads "Password masked, tap to unmask".
 */
export const maskableFormfield = {
  accessibilityLabel: "Masked field",
  maskOffIcon: {
    acessibilityLabel: "%1 unmasked, tap to mask",
  },
  maskOnIcon: {
    acessibilityLabel: "%1 masked, tap to unmask",
  },
};

export const formFieldValidator = {
  validatorItem: {
    matchedCondition: "Matched condition",
    unmatchedCondition: "Unmatched condition",
  },
};

/**
 * The two states are in lower case with a full stop, so they read as the end of a sentence that
 * begins with the option.
 */
export const radioButton = {
  group: "Please choose an option.",
  notSelected: "not selected.",
  selected: "selected.",
};

export const toggleSwitch = {
  disabled: "disabled",
};

export const searchBar = {
  cancelButtonText: "Cancel",
  clearField: "Clear field",
  search: "search",
};

/**
 * Begins in lower case because it continues the name of the filter on the button.
 */
export const tagButtonGroup = {
  accessibilityLabel: "filter enabled. Select to remove Button",
};

export const datePicker = {
  done: "Done",
  navigationDates: {
    goBackOneDayAccessibilityLabel: "Change date back by one day",
    goForwardOneDayAccessibilityLabel: "Change date forward by one day",
  },
  rightIconAccessibilityLabel: "Select Date",
};

export const androidCalendar = {
  currentMonth: {
    accessibilityLabel: "Current Month",
  },
  nextMonth: {
    accessibilityLabel: "Next Month",
  },
  previousMonth: {
    accessibilityLabel: "Previous Month",
  },
  selectDate: {
    accessibilityLabel: "Select Date",
  },
};

/**
 * For an item, `%1` is its text, `%2` its position and `%3` the number of items: "Iowa. 3 of 12".
 * Positions are spoken, so they count from 1.
 */
export const dropDown = {
  done: "Done",
  item: {
    accessibilityLabel: "%1. %2 of %3",
  },
  selectedField: {
    accessibilityLabel: "%1 Currently selected: %2",
  },
  title: "Select Option",
};

export const listItem = {
  renderRightColumn: {
    accessibilityLabel: "Double tap to select",
  },
};

export const listExpandable = {
  accessibilityLabelCollapse: "Double tap to collapse",
  accessibilityLabelExpand: "Double tap to expand",
};

/**
 * State and hint are separate: the label says how the section is now, the hint what a double tap
 * does. They are therefore opposites within each entry.
 */
export const collapsible = {
  collapsed: {
    accessibilityLabel: "collapsed",
    accessibilityHint: "Double tap to expand",
  },
  expanded: {
    accessibilityLabel: "expanded",
    accessibilityHint: "Double tap to collapse",
  },
};

/**
 * `selected` and `unselected` are the spoken states of a filter, which would otherwise be shown by
 * looks alone.
 */
export const filters = {
  filters: "Filters",
  headerRightText: "Done",
  reset: "Reset",
  allFilters: "All Filters",
  selected: "selected",
  unselected: "unselected",
  opensMoreItems: "Opens additional items",
};

export const sorters = {
  accessibilityBackLabel: "Back",
  footerText: "Reset",
  headerRightText: "Done",
  listModalItemLabelFooter: "Reset",
  toggleLink: "Filters",
  sort: "Sort",
  sortBy: "Sort By",
};

/**
 * Names the kind of alert in words, for those who can't see its color or icon. The kind `confirm`
 * is spoken as "success".
 */
export const screenLevelAlert = {
  accessibilityLabels: {
    warning: "warning",
    info: "info",
    confirm: "success",
    error: "error",
    dismiss: "Dismiss alert message",
  },
};

export const successBanner = {
  body: {
    title: "Success!",
  },
};

export const errorBanner = {
  defaultText: "Sorry, something went wrong and we couldn’t display your prescriptions. Please try again.",
  primaryButton: "Try Again",
  secondaryButton: "Dismiss",
};

export const errorModal = {
  accessibilityLabel: "Message",
  primaryText: "OK",
};

export const genericErrorModal = {
  body: "Please give us some time to fix it. Then, try again",
  primaryButtonTitle: "OK",
  title: "Sorry, looks like something isn't working",
};

/**
 * The spoken label is unfinished by itself: the topic follows it.
 */
export const infoModal = {
  accessibilityLabel: "More information on",
  primaryText: "OK",
};

/**
 * The outer texts speak of changes and the inner `updates` of updates, with the same structure.
 * They differ in the second button too: "Cancel" against "No, Go Back".
 */
export const changesNotSavedModal = {
  body: "These changes have not been saved. Continue without saving?",
  buttonContainer: {
    primaryButtonTitle: "Continue",
    secondaryButtonTitle: "Cancel",
  },
  title: "Changes not saved",
  updates: {
    body: "These updates have not been saved. Continue without saving?",
    buttonContainer: {
      primaryButtonTitle: "Continue",
      secondaryButtonTitle: "No, Go Back",
    },
    title: "Updates not saved",
  },
};

export const circlesBlurb = {
  primaryButtonTitle: "Yes",
  secondaryButtonTitle: "No",
};

export const loadingIndicator = {
  accessibilityLabel: "Loading",
};

/**
 * `%1` is the number of items, so a cart with 3 is read as "Navigates to cart, 3 items in cart".
 */
export const header = {
  cart: "Cart",
  accessibilityLabels: {
    back: "Navigates to previous screen",
    cart: "Navigates to cart, %1 items in cart",
  },
};

export const brandedHeader = {
  profileIcon: {
    accessibilityLabel: "Navigate to profile",
  },
};

export const bottomNavRoutes = {
  home: "Home",
  idCard: "ID Card",
  findCare: "Find Care",
  more: "More",
  pharmacy: "Pharmacy",
};

export const bottomDrawer = {
  handler: {
    accessibilityClose: "Close bottom drawer",
  },
};

/**
 * `link` is the text for `%1` in `content`, giving "Page not showing? Open in browser". `refused`
 * is for a phone that needs permission to store files, `started` for a download under way.
 */
export const inAppBrowser = {
  download: {
    refused: "The file can’t be saved without your permission to use this phone’s storage.",
    started: "Downloading the file",
  },
  navBar: {
    accessibilityLabels: {
      backLabel: "Back to app",
      backBrowser: "Go back a page in the browser",
      forwardBrowser: "Go forward a page in the browser",
    },
    back: "Back",
  },
  notShowing: {
    content: "Page not showing? %1",
    link: "Open in browser",
  },
  unavailable: "This page isn’t available right now. Please try again later.",
};

export const visitWebsite = {
  subTitle: "Tap the link to go to your state specific Zelbrona website.",
  title: "Select your state",
};

export const pelora = {
  accessibilityLabels: {
    openPelora: "Open chat",
  },
};

export const memberServicesLabel = {
  content: "Member Services",
};

export const memberServicesPharmacyNumber = {
  content: "XXX-XXX-XXXX",
};

export const callUsSection = {
  tty: "(TTY 711)",
  title: "HAVE QUESTIONS? CALL US",
};

/**
 * In calendar order from index 0, as `Date.getMonth()` counts. A month number from a written date
 * needs 1 subtracted: 3 for March is index 2.
 */
export const months = [
  "January",
  "February",
  "March",
  "April",
  "May",
  "June",
  "July",
  "August",
  "September",
  "October",
  "November",
  "December",
];

/**
 * Parts for writing a number in words. `first` is indexed by the numbers 0 to 19 and its words end
 * in a space; `tens` is indexed by the tens digit, and its first two entries are empty because
 * `first` covers those numbers. So 42 is `tens[4]` and `first[2]`, "forty" and "two ", with the
 * space between them still to be added. `bigNumberSuffix` is indexed by the group of three digits,
 * counted from the right: 5,000 is `first[5]` with suffix 1, "five thousand". The last suffix is
 * reached by the fifth group, so numbers of up to 15 digits have words.
 */
export const numberWords = {
  first: [
    "",
    "one ",
    "two ",
    "three ",
    "four ",
    "five ",
    "six ",
    "seven ",
    "eight ",
    "nine ",
    "ten ",
    "eleven ",
    "twelve ",
    "thirteen ",
    "fourteen ",
    "fifteen ",
    "sixteen ",
    "seventeen ",
    "eighteen ",
    "nineteen ",
  ],
  tens: ["", "", "twenty", "thirty", "forty", "fifty", "sixty", "seventy", "eighty", "ninety"],
  bigNumberSuffix: ["", "thousand", "million", "billion", "trillion"],
};

/**
 * The setting can only be changed outside the app, so the dialog offers "Settings" beside
 * "Cancel".
 */
export const locationAlert = {
  cancel: "Cancel",
  message: "Please enable Location Services in Settings",
  settings: "Settings",
  title: "Location Services Disabled",
};
