/*
 * Picks the five texts of the e-mail form from the labels, by type of address and by whether one
 * is on file. The form uses them all; the list takes only the title, to name the sheet.
 */
import type { LabelTree } from "../../../../labels/types";
import { EmailType } from "../../../../types/middleware/member";

/** The texts of the form that adds or edits one of the two addresses. */
export function getEmailFormTexts({ contactInformation }: LabelTree, type: EmailType, isEdit: boolean) {
  const { addEmailAddress: add, editEmailAddress: edit, subHeading, successMessage } = contactInformation.emailAddress;
  // Adding and editing an account address share the field labels and the success message.
  if (type === EmailType.SECURITY) {
    return {
      confirmEmailAddressLabel: edit.confirmEmailAddress,
      emailAddressLabel: edit.accountEmailAdress,
      subHeading: isEdit ? edit.subHeading : subHeading,
      successMessage,
      title: isEdit ? edit.screenTitle : add.screenTitle,
    };
  }
  // These three keys have the same names under `add` and `edit`. The confirm label and the success
  // message don't, so they are chosen one by one below.
  const { intialPharmacyAddress, pharmacyScreenTitle, pharmacySubheading } = isEdit ? edit : add;
  return {
    confirmEmailAddressLabel: isEdit ? edit.confirmPharmacyEmailAddress : add.confirmPharmacyAccount,
    emailAddressLabel: intialPharmacyAddress,
    subHeading: pharmacySubheading,
    successMessage: isEdit ? edit.editBannerPharmacyEmail : add.addBannerPharmacyEmail,
    title: pharmacyScreenTitle,
  };
}
