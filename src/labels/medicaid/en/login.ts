/**
 * Words the login screen's doctor search button and the spoken label of its info button.
 */
export const login = {
  findADoctorButton: "Find a Doctor",
  infoButton: {
    accessibilityLabel: "More information",
  },
};
