/**
 * Holds three fixed activities with dollar amounts and completion dates, the dates written as
 * month.day.year text.
 */
export const incentiveActivities = {
  activities: [
    { id: "blah1", title: "Health Assessment", dollarAmount: 50, completionDate: "09.01.2019" },
    { id: "blah2", title: "Follow-Up Assessment", dollarAmount: 50, completionDate: "08.30.2019" },
    { id: "blah3", title: "Taking Part in Condition Care", dollarAmount: 100, completionDate: "08.28.2019" },
  ],
};
