/**
 * Words small shared controls, several of them for screen readers.
 */
export const card = {
  action: {
    accessibilityLabel: "Edit %1",
  },
};

export const filters = {
  makeASelection: "Make a Selection",
};

/**
 * The digit keys spell out 1 to 5, so a position can be read as "two of five"; a sixth tab would
 * need its own entry.
 */
export const tabBar = {
  icons: {
    accessibility: {
      of: "of",
      "Find Care": "Find Care",
      Home: "Home",
      "ID Card": "ID Card",
      More: "More",
      Pharmacy: "Pharmacy",
      "1": "one",
      "2": "two",
      "3": "three",
      "4": "four",
      "5": "five",
    },
  },
  refillCount: "%1 to refill or renew",
};

export const transparentHeader = {
  backButton: "Go Back, navigates to previous screen",
};
