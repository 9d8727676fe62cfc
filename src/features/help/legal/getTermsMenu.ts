/*
 * Builds the menu of the terms of use from a fixed list in which each section ties a navigation
 * action to a feature name and a label text. `renderedItems` gets the list along with the
 * features, so a section is switched on or off by its feature and not by editing the list.
 * `TermsOfUse` calls this at each render and gives the result to its `Menu`. A new section needs
 * all three parts, and once its feature is on in the help tests, the number of buttons expected
 * there grows by one.
 */
import { FeatureNames } from "../../../app/features/FeatureNames";
import type { Features } from "../../../app/features/Features";
import type { LabelTree } from "../../../labels/types";
import { TermsOfUseActions } from "../../../navigation/actions";
import { renderedItems } from "../../common/renderedItems";

/**
 * Taken from the label tree by indexed access, so a text that is renamed or removed there shows up
 * as a compile error at the entry that reads it. The keys don't follow the action names exactly:
 * `outofNetworkReimbursement`, `passwordsandAccount` and `yourSubmission` have their own spelling,
 * so look a key up in the label tree instead of deriving it from the action. `features` is
 * narrowed to `isRendered`, so a caller can pass a small object with just that method.
 */
type Texts = LabelTree["termsOfUse"]["landingPage"]["menuItems"];

/** The sections of the terms of use that are on. */
export const getTermsMenu = (features: Pick<Features, "isRendered">, texts: Texts) =>
  renderedItems(features, [
    { action: TermsOfUseActions.LEGAL_PRESSED, feature: FeatureNames.TOU_LEGAL, text: texts.legal },
    { action: TermsOfUseActions.ENCRYPTION_PRESSED, feature: FeatureNames.TOU_ENCRYPTION, text: texts.encryption },
    {
      action: TermsOfUseActions.USE_OF_MATERIAL_PRESSED,
      feature: FeatureNames.TOU_USE_OF_MATERIAL,
      text: texts.useOfMaterial,
    },
    {
      action: TermsOfUseActions.USE_OF_INFORMATION_AND_RESOURCES_PRESSED,
      feature: FeatureNames.TOU_USE_OF_INFORMATION_AND_RESOURCES,
      text: texts.useOfInformationAndResources,
    },
    {
      action: TermsOfUseActions.PROVIDER_FINDER_PRESSED,
      feature: FeatureNames.TOU_PROVIDER_FINDER,
      text: texts.providerFinder,
    },
    {
      action: TermsOfUseActions.CAREGIVER_ACCESS_PRESSED,
      feature: FeatureNames.TOU_CAREGIVER_ACCESS,
      text: texts.caregiverAccess,
    },
    {
      action: TermsOfUseActions.OUT_OF_NETWORK_REIMBURSEMENT_PRESSED,
      feature: FeatureNames.TOU_OUT_OF_NETWORK_REIMBURSEMENT,
      text: texts.outofNetworkReimbursement,
    },
    {
      action: TermsOfUseActions.MEDICARE_PLANS_PRESSED,
      feature: FeatureNames.TOU_MEDICARE_PLANS,
      text: texts.medicarePlans,
    },
    {
      action: TermsOfUseActions.PASSWORDS_AND_ACCOUNT_PRESSED,
      feature: FeatureNames.TOU_PASSWORDS_AND_ACCOUNT,
      text: texts.passwordsandAccount,
    },
    {
      action: TermsOfUseActions.LINKING_TO_OTHER_SITES_PRESSED,
      feature: FeatureNames.TOU_LINKING_TO_OTHER_SITES,
      text: texts.linkingtoOtherSites,
    },
    {
      action: TermsOfUseActions.APPROPRIATENESS_OF_CONTENT_PRESSED,
      feature: FeatureNames.TOU_APPROPRIATENESS_OF_CONTENT,
      text: texts.appropriatenessofContent,
    },
    {
      action: TermsOfUseActions.YOUR_SUBMISSIONS_PRESSED,
      feature: FeatureNames.TOU_YOUR_SUBMISSIONS,
      text: texts.yourSubmission,
    },
    {
      action: TermsOfUseActions.DIGITAL_MILLENNIUM_COPY_RIGHTACT_PRESSED,
      feature: FeatureNames.TOU_DIGITAL_MILLENNIUM_COPY_RIGHTACT,
      text: texts.digitalMillenniumCopyrightAct,
    },
    {
      action: TermsOfUseActions.PRIVACY_AND_SECURITY_PRESSED,
      feature: FeatureNames.TOU_PRIVACY_AND_SECURITY,
      text: texts.privacyandSecurity,
    },
    { action: TermsOfUseActions.LIABILITY_PRESSED, feature: FeatureNames.TOU_LIABILITY, text: texts.liability },
    { action: TermsOfUseActions.LIMITATIONS_PRESSED, feature: FeatureNames.TOU_LIMITATIONS, text: texts.limitations },
    { action: TermsOfUseActions.TERMINATION_PRESSED, feature: FeatureNames.TOU_TERMINATION, text: texts.termination },
    { action: TermsOfUseActions.STATEMENT_PRESSED, feature: FeatureNames.TOU_STATEMENT, text: texts.statement },
    {
      action: TermsOfUseActions.MISCELLANEOUS_PRESSED,
      feature: FeatureNames.TOU_MISCELLANEOUS,
      text: texts.miscellaneous,
    },
    {
      action: TermsOfUseActions.USE_OF_VOICE_ENABLED_DEVICES_PRESSED,
      feature: FeatureNames.TOU_USE_OF_VOICE_ENABLED_DEVICES,
      text: texts.useOfVoiceEnabledDevices,
    },
    { action: TermsOfUseActions.NOTICES_PRESSED, feature: FeatureNames.TOU_NOTICES, text: texts.notices },
    { action: TermsOfUseActions.QUESTIONS_PRESSED, feature: FeatureNames.TOU_QUESTIONS, text: texts.questions },
  ]);
