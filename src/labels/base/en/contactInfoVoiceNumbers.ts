/**
 * English texts for the voice numbers of the account and the pharmacy. The account's add and edit
 * views each carry a full set, equal but for the heading, so a changed hint or success message has
 * to be changed in both. The pharmacy's edit view has just its own title and success message; the
 * field, button, hint and validation texts exist only in the add view. The entries in capitals are
 * stored that way, not converted.
 */
export const contactInfoVoiceNumbers = {
  accountPharmacyNumber: "Pharmacy Voice Number",
  accountVoiceNumber: "ACCOUNT VOICE NUMBER",
  addAccountVoiceNumber: "Add Account Voice Number",
  addPharmacyVoiceNumber: "Add Pharmacy Voice Number",
  addVoiceNumberView: {
    accountVoiceNumberInputFieldTitle: "Account Voice Number",
    heading: "Add account voice number",
    cancel: "Cancel",
    save: "Save",
    subHeading: "We'll call this number about your account.",
    success: "You have updated your account voice number with a new phone number.",
  },
  editVoiceNumberView: {
    accountVoiceNumberInputFieldTitle: "Account Voice Number",
    heading: "Edit account voice number",
    cancel: "Cancel",
    save: "Save",
    subHeading: "We'll call this number about your account.",
    success: "You have updated your account voice number with a new phone number.",
  },
  addPharmacyVoiceNumberView: {
    inputField: "Pharmacy Voice Number",
    buttonRow: {
      cancel: "Cancel",
      submit: "Save",
    },
    subeading: "We'll call this number about your prescriptions.",
    title: "Add pharmacy voice number",
    validNumber: "Please provide a valid phone number.",
    success: "You added a Pharmacy Voice Number.",
  },
  editPharmacyVoiceNumberView: {
    title: "Edit pharmacy voice number",
    success: "You updated a Pharmacy Voice Number",
  },
  screenTitle: "Your voice number",
  voicePharmacyNumber: "PHARMACY VOICE NUMBER",
};
