/**
 * Holds the English wording for choosing and editing interests. The override tests use its button,
 * getStarted and title keys as real paths to texts, so a rename here has to be carried over to
 * them, or they test unknown keys instead.
 */
export const interestsContent = {
  bannerTitle: "Ready to make a change?",
  bannerSubtitle:
    "Choose which areas you would like to focus on. We will get you moving in the right direction with personalized content and programs to help you thrive.",
  button: "Ready to make a change?",
  cancelLabel: "Cancel editing interests",
  editLabel: "Edit interests",
  getStarted: "Add your interests",
  title: "Your Interests",
  saveButton: "Save",
};
