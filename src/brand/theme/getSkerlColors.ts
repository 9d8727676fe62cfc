/** Status colours of the engagement screens. */
export const getSkerlColors = () => ({
  error: "#DC2D51",
  info: "#286CE2",
  primary: "#007EA8",
  success: "#108808",
});
