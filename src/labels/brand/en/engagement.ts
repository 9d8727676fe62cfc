export const engagement = {
  // The route that the link "update your information" opens.
  questionnaire: { digitalQuestionnaireContent: { alert: { payload: "ContactInformation" } } },
  rewards: {
    benefitsHub: {
      cardContent:
        "Zelbrona members can get extra benefits, called value-added services, at no cost. You can order some of them online, and we'll mail them to you.\nGo to the Zelbrona Rewards Hub to see what you may be eligible for. We'll sign you in.",
    },
  },
};
