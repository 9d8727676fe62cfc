/**
 * Supplies the English text for the medical profile that members complete before prescriptions can
 * be filled. The list shows whether each member's profile is done, and the detail texts then cover
 * allergies and health conditions, where "None" is an answer to be chosen. The safety disclaimer
 * appears in two of the objects, so a change of wording must be made in both.
 */
export const medicalProfiles = {
  medicalProfileList: {
    listDisclaimerText:
      "For your safety, we need information about your health conditions before we can fill your prescriptions.",
  },
  title: "Medical profile",
};

/**
 * completionLink and completionStatus use the same two keys, so one state picks both texts:
 * incomplete gives "Add Profile" with "Required before checkout", and completed gives "Review"
 * with "Completed".
 */
export const medicalProfileList = {
  listElement: {
    completionLink: {
      completed: "Review",
      incomplete: "Add Profile",
    },
    completionStatus: {
      completed: "Completed",
      incomplete: "Required before checkout",
    },
    navigationAccessibilityLabel: "View %1's profile",
  },
  medicalProfileListHeader: {
    alerts: {
      allPrescriptionsRemoved:
        "You've removed all of your pharmacy prescriptions from your cart, so you can proceed to the next step.",
    },
    listDisclaimerText:
      "For your safety, we need information about your health conditions before we can fill your prescriptions.",
    title: "Medical profile",
  },
};

/**
 * The disclaimer has three slots in a fixed order: %1 fits the save label, %2 the phone number and
 * %3 the TTY text. The TTY label is spelled out with spaces so a screen reader says each letter
 * and digit.
 */
export const medicalProfile = {
  dropDownDisclaimer: {
    dropDownDisclaimer:
      "Please update your allergy and health conditions. When you’re finished, select %1. If you have an allergy or health condition that’s not listed, contact Member Services at %2 %3 to update your medical profile.",
    save: "Save",
    tty: {
      accessibilityLabel: "T T Y T D D 7 1 1",
      text: "(TTY/TDD: 711)",
    },
  },
  header: {
    title: "Review Your Order",
  },
};

export const medicalConditionsList = {
  bottomControls: {
    primaryButtonTitle: "Save",
    saveButtonDisclaimer:
      "Specialty members, please note: If changes are made to your allergy or health condition information, we may contact you to discuss if this will affect your treatment plan, or if changes to your Specialty Medical Profile are needed.",
    secondaryButtonTitle: "Cancel",
  },
  conditions: {
    allergies: {
      title: "Allergies",
    },
    healthConditions: {
      title: "Health Conditions",
    },
  },
  listContent: {
    allergies: "allergies",
    conditionHeader: "I have the following %1",
    healthConditions: "health conditions",
    none: "None",
  },
  memberNumber: "Member %1 of %2",
  memberSelectDropDown: {
    accessibilityLabel: "Select a member",
    dropDownDisclaimer:
      "If you don't have any allergies or health conditions, please select None. If you have any allergies or health conditions that aren’t listed below, please call us at %1.",
  },
  title: "Medical Profile",
  allergiesRequired: "To save, select your allergies or None.",
  notLoaded: "We couldn't load your medical profile.",
  tryAgain: "Try again",
};
