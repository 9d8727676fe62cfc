/**
 * Holds one member's sample answers, grouped by type, with P1 and E1 selected. The codes also
 * occur in interestsContent but the wording can differ, as in "Lose weight" against "Lose Weight",
 * so match the two by code.
 */
export const memberInterests = {
  hasAnswered: false,
  hasDismissed: false,
  dateOfLastUpdate: "2019-09-15T00:00:00.000Z",
  xVirtualApi: { updated: "2019-03-28T05:44:09.224Z" },
  interestTypes: [
    {
      type: "Physical",
      interests: [
        { isSelected: true, value: "Lose weight", code: "P1" },
        { isSelected: false, value: "Eat Healthy", code: "P2" },
        { isSelected: false, value: "Get Active", code: "P3" },
        { isSelected: false, value: "Quit Smoking", code: "P4" },
      ],
    },
    {
      type: "Emotional",
      interests: [{ isSelected: true, value: "Manage my stress", code: "E1", adobeTag: "Manage My Stress Interest" }],
    },
  ],
};
