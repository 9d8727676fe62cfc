/**
 * Holds the English wording of the care plan from its card through dashboard, goals and goal
 * details to completion. Several texts are repeated under more than one branch, for instance the
 * description on the card and on the dashboard, so a change of wording has to be made at each
 * place. The blank at the end of planText, "Managing Your ", is there for joining, and the Spanish
 * text must keep one as well. The carePlanType is a code and not wording, so it has to be the same
 * in both languages.
 */
export const careplanContent = {
  carePlanCardContent: {
    header: "Manage My Health",
    title: "Post Discharge Check-in",
    getStarted: "View Plan",
    description:
      "It's been a few days since you were discharged from the hospital. Let's make a plan to help you stay healthy. ",
    loading: "Loading Manage My Health",
    tryAgain: "Try Again",
    defaultGet: "Sorry, we couldn’t load your careplan(s). Please try again later",
  },
  carePlanCompletedContent: {
    buttonText: "Manage My Health",
    carePlanType: "WOLQ",
    completed: "You completed",
    header: "Care Plan Completed",
    paramsButtonText: "Care Plans",
    success: "Great Job!",
  },
  carePlanDashboardContent: {
    dashboard: "My Health Dashboard",
    description:
      "It's been a few days since you were discharged from the hospital. Let's make a plan to help you stay healthy. ",
    errorButtonText: "Ok",
    errorMessage: "Sorry, it's taking longer than expected to load your Care Plans. Please try again later.",
    errorTitle: "Couldn't load Care Plans",
    getStarted: "Get Started",
    header: "Manage My Health",
    loading: "Loading Manage My Health",
    loadingText: "Loading Care Plans...",
    planStartHeading: "Managing Your Post-Discharge Care",
    planStartTitle: "Lets help you stay healthy.",
    planStartButton: "View Plan",
    planText: "Managing Your ",
    title: "Post-Discharge Plan",
    tryAgain: "Try Again",
  },
  carePlanGoalsContent: {
    header: "Post Discharge Check-in",
    title: "Your Post-Discharge Care Plan",
    description:
      "After a hospital stay, its important to follow any care instructions given by your doctor. Setting goals for your treatment plan can help you get organized and stay healthier.",
    continue: "View Plan",
  },
  carePlanGoalDetailsContent: {
    buttonAccLabel: "Button is disabled and You have have already completed this goal",
    completedButtonText: "Completed",
    doneButtonText: "Done",
  },
};
