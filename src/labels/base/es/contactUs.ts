import type { contactUs as en } from "../en/contactUs";

export const contactUs: typeof en = {
  howToReach: {
    emailAddress: "webinquiry@zelbrona.example",
    emailPhone: "Puede escribirnos al correo electrónico %1 o llamarnos al %2.",
    mailingAddress: {
      content: "100 Main Street\nAnytown, USA 00000",
      title: "Nuestra dirección postal es:",
    },
    phone: "800-555-0100",
  },
  title: "Cómo comunicarse con nosotros",
};
