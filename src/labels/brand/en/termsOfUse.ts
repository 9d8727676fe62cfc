/**
 * Supplies the English liability wording that names the brand, once for the menu and once,
 * shorter, as the title.
 */
export const termsOfUse = {
  landingPage: {
    menuItems: {
      liability: "Liability of Zelbrona and Its Licensors and Suppliers",
    },
    title: {
      liability: "Liability of Zelbrona",
    },
  },
};
