/**
 * Supplies the English text for the login form and the modals around it, for a logout after
 * inactivity and for a required update. The username and password each have their own message
 * asking for a value.
 */
export const login = {
  forgotUsernameOrPassword: "Forgot Username or Password?",
  formFieldErrorMessage: {
    passwordErrorMessage: "Please enter a password",
    usernameErrorMessage: "Please enter a username",
  },
  inactivityModal: {
    body: "This is to protect your privacy",
    title: "We logged you out.",
  },
  mandatoryUpdateModal: {
    browserBody: "To continue, please load the latest version.",
    primaryButton: "Update",
    title: "We've updated the app",
  },
  password: "Password",
  registration: {
    notSignedUp: "Not signed up?",
    register: "Register Here",
  },
  rememberUsername: "Remember my username",
  submitButton: "Log In",
  username: "Username",
};
