/**
 * Words the doctor search, whose plan and state steps each explain which doctors will be shown.
 */
export const findADoctor = {
  navigator: {
    findADoctor: "Find a Doctor",
  },
  planSelect: {
    subtitle: "We'll show you doctors who take your plan.",
  },
  stateSelect: {
    subtitle: "We'll show you doctors in your state.",
    title: "Select your state",
  },
};
