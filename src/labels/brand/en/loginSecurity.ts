/**
 * Words the request to enter the password again as proof of identity.
 */
export const loginSecurity = {
  passwordVerification: {
    subText: "Please re-enter your Zelbrona password so we know it's you.",
  },
};
