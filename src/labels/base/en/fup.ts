/**
 * Supplies the English text for recovering a forgotten username or password, from finding the user
 * through the security question to setting a new password. The navigator group holds titles kept
 * apart from each step's own screenTitle, so the two can differ, as with "Account Found" and "We
 * found you". The login link text fills %1 in its sentence and brings the closing full stop with
 * it, so the sentence template has none.
 */
export const fup = {
  accountRecovery: {
    form: {
      newPassword: "New Password",
      confirmNewPassword: "Confirm New Password",
    },
    loginLink: {
      bodyCopy: "If you remember your password, please %1",
      login: "continue to log in.",
    },
    screenTitle: "We found you",
    subHeading: "Username",
    subTitle: "Forgot your password?",
    successModal: {
      bodyCopy: "Please continue to login to see your password.",
      primaryButtonTitle: "Log In",
      title: "Password updated",
    },
  },
  answerSecurityQuestion: {
    buttonContainer: {
      primaryButtonTitle: "Continue",
      secondaryButtonTitle: "Cancel",
    },
    questionInput: {
      errorMessage: "Please provide a valid answer",
    },
    screenTitle: "Keep your account safe",
    subHeading:
      "Answer your security question. If you forgot the answer, call Member Services at the number on the back of your ID card.",
  },
  findUser: {
    screenTitle: "Don't worry, it happens.",
    subHeading: "Help us find your account and verify your identity.",
  },
  navigator: {
    accountFound: "Account Found",
    answerSecurityQuestion: "Answer Your Security Question",
    defaultTitle: "Forgot Username or Password",
    findUser: "Forgot Username or Password",
    twoFa: "One-Time Security Code",
    securityCode: "Security Code",
  },
};
