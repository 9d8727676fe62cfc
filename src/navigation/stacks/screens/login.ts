/** The first screen. A browser fetches the others after it. */
export const login = {
  MedicaidLogin: () =>
    (require("../../../features/sign-in/login") as typeof import("../../../features/sign-in/login")).MedicaidLogin,
};
