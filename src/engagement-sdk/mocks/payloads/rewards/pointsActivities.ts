/**
 * Lists activities with points and dates; the spread turns five content codes, repeats included,
 * into separate 5-point entries between the enrollment and the first sign-in.
 */
export const pointsActivities = {
  activities: [
    { activityCd: "ENRL_PLN", pointsEarned: 10, achievedDate: "2020-01-01" },
    ...["article", "article", "video", "article", "video"].map((activityCd) => ({
      activityCd,
      pointsEarned: 5,
      achievedDate: "2020-01-01",
    })),
    { activityCd: "FRST_LGN", pointsEarned: 10, achievedDate: "2020-01-02" },
    { activityCd: "CMPLTD_PLN", pointsEarned: 100, achievedDate: "2020-01-15" },
  ],
};
