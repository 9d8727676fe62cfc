/*
 * Builds the stack in which members see and change their contact information, starting from a page
 * that sums it up. Most routes show a screen as it is; the one for editing the recovery number
 * first turns the action's parameters into the screen's props. Header and titles both go by route
 * name, so a new page needs a route and a title.
 */
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import type { ProfileActions } from "../actions";
import { createStack } from "../tree/createNavigators";
import { given } from "./given";
import { titleHeader } from "./headers";
import { profile } from "./screens/profile";

/**
 * The parameter `accountRecoveryNumber` reaches the edit page as `defaultAccountRecoveryNumber`;
 * renaming either side means changing the mapping here.
 */
export const MedicaidContactInformationNav = (context: AppContextInterface) =>
  createStack({
    first: "ContactInformation",
    routes: {
      ContactInfoAccountRecovery: profile.ContactInfoAccountRecovery,
      ContactInfoAddAccountRecovery: profile.ContactInfoAddAccountRecovery,
      ContactInfoAddEmailAddress: profile.ContactInfoAddEmailAddress,
      ContactInfoAddVoiceNumbers: profile.MedicaidContactInfoAddVoiceNumbers,
      ContactInfoEditAccountRecovery: given<ProfileActions.EDIT_ACCOUNT_RECOVERY_NUMBER_PRESSED>(
        profile.ContactInfoEditAccountRecovery,
        ({ accountRecoveryNumber }) => ({
          defaultAccountRecoveryNumber: accountRecoveryNumber,
        }),
      ),
      ContactInfoEditEmailAddress: profile.ContactInfoEditEmailAddress,
      ContactInfoEditVoiceNumbers: profile.MedicaidContactInfoEditVoiceNumbers,
      ContactInfoEmailAddresses: profile.MedicaidContactInfoEmailAddresses,
      ContactInfoPhysicalAddresses: profile.MedicaidContactInfoPhysicalAddresses,
      ContactInfoPortal: profile.ContactInfoPortal,
      ContactInfoTextNumbers: profile.ContactInfoTextNumbers,
      ContactInfoVoiceNumbers: profile.ContactInfoVoiceNumbers,
      ContactInformation: profile.ContactInformation,
    },
    // False leaves ContactInfoPortal without a header from this stack, which is why it has no
    // title below.
    header: (header, { route }) => route.name !== "ContactInfoPortal" && titleHeader(header),
    titles: () => {
      const texts = context.labels.profile.navigator;
      // Keyed by the route's name and not the screen's: MedicaidContactInfoAddVoiceNumbers is
      // titled under ContactInfoAddVoiceNumbers.
      return {
        ContactInfoAccountRecovery: texts.accountRecoveryNumber,
        ContactInfoAddAccountRecovery: texts.addAccountRecoveryNumber,
        ContactInfoAddEmailAddress: texts.addEmailAddress,
        ContactInfoAddVoiceNumbers: texts.addVoiceNumbers,
        ContactInfoEditAccountRecovery: texts.editAccountRecoveryNumber,
        ContactInfoEditEmailAddress: texts.editEmailAddress,
        ContactInfoEditVoiceNumbers: texts.editVoiceNumbers,
        ContactInfoEmailAddresses: texts.emailAddresses,
        ContactInfoPhysicalAddresses: texts.physicalAddresses,
        ContactInfoTextNumbers: texts.textNumbers,
        ContactInfoVoiceNumbers: texts.voiceNumbers,
        ContactInformation: texts.contactInformation,
      };
    },
  });
