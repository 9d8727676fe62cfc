import type { registration as en } from "../en/registration";

export const registration: typeof en = {
  usernamePassword: {
    usernameValidators: {
      isValidLength: "Use de 6 a 19\u00a0caracteres",
    },
  },
};
