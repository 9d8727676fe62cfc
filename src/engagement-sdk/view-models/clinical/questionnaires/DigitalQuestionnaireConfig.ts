/*
 * Describes each questionnaire as data: its titles, the buttons of its welcome page and of its
 * questions, where it leads afterwards, and the analytics text of each event. The record is typed
 * by `QuestionnaireId`, so a new id doesn't compile until it has an entry here. Code that holds a
 * known id can index the record, while an unchecked id goes through the lookup at the end, which
 * gives undefined if nothing matches. The entries are shared objects and only the outer record is
 * read-only, so readers must not change them.
 */
import { QuestionnaireId } from "../../../model/clinical/questionnaires";
import { ClinicalAnalytics } from "./ClinicalAnalytics";

/**
 * A misspelt event in an entry fails to compile, but one that is left out doesn't, because the
 * entries are partial. Questionnaire_18 has none at all.
 */
export type QuestionnaireEvent =
  | "cancelButton"
  | "doNotShowButton"
  | "laterButton"
  | "nextButton"
  | "nurselineButton"
  | "partialCancelButton"
  | "partialSubmitButton"
  | "previousButton"
  | "questionnaire"
  | "startNowButton"
  | "submitButton";

/** A flag that is left out is off. */
export interface QuestionnaireConfig {
  /** An event without a text isn't sent. */
  analytics: Partial<Record<QuestionnaireEvent, ClinicalAnalytics>> & { replacingKeyword?: string };
  displayQuestionnaireFeatures: {
    /** The phone's back button leaves the first item. Without it, that button does what Cancel does, if there is one. */
    allowNavigateToRoot?: boolean;
    firstQuesRequired?: boolean;
    navigateToAppointment?: boolean;
    navigateToCarePlan?: boolean;
    /** It has no welcome page: its first item loads it. */
    onDemandQuestionnaire?: boolean;
    /**
     * Works together with `allowNavigateToRoot`. Questionnaire_18 sets only this flag, so the
     * phone's back button acts as Cancel; Questionnaire_8 sets both, so it leaves the first item;
     * Questionnaire_22 sets neither.
     */
    showCancelBtn?: boolean;
    showDoLaterBtn?: boolean;
    showNurseLineLink?: boolean;
    showSubmitDrawer?: boolean;
  };
  /**
   * Has to equal the key of the entry: the lookup compares this field and never looks at the key.
   */
  id: QuestionnaireId;
  name: string;
  navConfig: { showBackButton?: boolean };
  screenFlow: { showADAGina?: boolean };
  title: string;
  /**
   * Separate from the flags of the same name for the questions. Questionnaire_18, for example, has
   * Cancel on its questions but not on its welcome page.
   */
  welcomeViewFeatures: {
    onDeepLinkEligibilityCheck?: boolean;
    showCancelBtn?: boolean;
    showDoLaterBtn?: boolean;
    showDontShowMeAgainBtn?: boolean;
    showNurseLineLink?: boolean;
    showStartNow?: boolean;
    showSubTitle?: boolean;
  };
}

/**
 * An ordinary string, not a template, so the braces are part of the text. Questionnaire_8 and
 * Questionnaire_22 share it.
 */
const replacingKeyword = "{ScreenDetail}";

/** Which buttons, checks and following screens each questionnaire has. */
export const DigitalQuestionnaireConfig: Readonly<Record<QuestionnaireId, QuestionnaireConfig>> = {
  [QuestionnaireId.Questionnaire_8]: {
    id: QuestionnaireId.Questionnaire_8,
    name: "PDQ",
    title: "Post-Discharge Questionnaire",
    navConfig: { showBackButton: false },
    screenFlow: { showADAGina: false },
    displayQuestionnaireFeatures: {
      allowNavigateToRoot: true,
      firstQuesRequired: true,
      navigateToCarePlan: true,
      showCancelBtn: true,
      showNurseLineLink: true,
      showSubmitDrawer: true,
    },
    welcomeViewFeatures: {
      onDeepLinkEligibilityCheck: true,
      showCancelBtn: true,
      showDontShowMeAgainBtn: true,
      showNurseLineLink: true,
      showStartNow: true,
    },
    analytics: {
      cancelButton: ClinicalAnalytics.DISCARD_MODAL,
      doNotShowButton: ClinicalAnalytics.PDQ_DONT_SHOW,
      nextButton: ClinicalAnalytics.PDQ_NEXT,
      nurselineButton: ClinicalAnalytics.PDQ_NURSELINE,
      partialCancelButton: ClinicalAnalytics.PARTIAL_CANCEL,
      partialSubmitButton: ClinicalAnalytics.PARTIAL_SUBMIT,
      previousButton: ClinicalAnalytics.PDQ_PREVIOUS,
      questionnaire: ClinicalAnalytics.PDQ_QUESTIONNAIRE,
      replacingKeyword,
      startNowButton: ClinicalAnalytics.PDQ_START,
      submitButton: ClinicalAnalytics.PDQ_SUBMIT,
    },
  },
  [QuestionnaireId.Questionnaire_22]: {
    id: QuestionnaireId.Questionnaire_22,
    name: "CMR",
    title: "Comprehensive Medication Review",
    navConfig: { showBackButton: false },
    screenFlow: { showADAGina: false },
    displayQuestionnaireFeatures: { navigateToAppointment: true, onDemandQuestionnaire: true, showDoLaterBtn: true },
    welcomeViewFeatures: { showDoLaterBtn: true, showStartNow: true },
    analytics: {
      laterButton: ClinicalAnalytics.CMR_LATER,
      nextButton: ClinicalAnalytics.CMR_NEXT,
      previousButton: ClinicalAnalytics.CMR_PREVIOUS,
      questionnaire: ClinicalAnalytics.CMR_QUESTIONNAIRE,
      replacingKeyword,
      submitButton: ClinicalAnalytics.CMR_SUBMIT,
    },
  },
  [QuestionnaireId.Questionnaire_18]: {
    id: QuestionnaireId.Questionnaire_18,
    name: "HRA",
    title: "Health Assessment",
    navConfig: { showBackButton: false },
    screenFlow: { showADAGina: true },
    displayQuestionnaireFeatures: { showCancelBtn: true, showSubmitDrawer: true },
    welcomeViewFeatures: { showStartNow: true, showSubTitle: true },
    analytics: {},
  },
};

/** An id from a link or a server may be unknown. */
export const findQuestionnaireConfig = (questionnaireId: unknown) =>
  Object.values(DigitalQuestionnaireConfig).find(({ id }) => id === questionnaireId);
