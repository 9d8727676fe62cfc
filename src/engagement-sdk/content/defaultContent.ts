import * as en from "./en";
import * as es from "./es";
import { combineTranslatables, makeTranslatable } from "./translatable";

/** The SDK's own texts, one tree per language. */
export const defaultContent = combineTranslatables({
  actionPlans: makeTranslatable(en.actionPlansContent, es.actionPlansContent),
  badges: makeTranslatable(en.badgesContent, es.badgesContent),
  carePlan: makeTranslatable(en.careplanContent, es.careplanContent),
  commonErrors: makeTranslatable(en.commonErrors, es.commonErrors),
  cpccContent: makeTranslatable(en.cpccContent, es.cpccContent),
  dashboard: makeTranslatable(en.dashboardContent, es.dashboardContent),
  deviceIntegration: makeTranslatable(en.deviceIntegrationContent, es.deviceIntegrationContent),
  healthNews: makeTranslatable(en.healthNewsContent, es.healthNewsContent),
  interestContent: makeTranslatable(en.interestsContent, es.interestsContent),
  screenTitles: makeTranslatable(en.screenTitlesContent, es.screenTitlesContent),
  programs: makeTranslatable(en.programsContent, es.programsContent),
  rewards: makeTranslatable(en.rewardsContent, es.rewardsContent),
  questionnaire: makeTranslatable(en.questionnaireContent, es.questionnaireContent),
  selfReported: makeTranslatable(en.selfReportedActivitiesContent, es.selfReportedActivitiesContent),
});
