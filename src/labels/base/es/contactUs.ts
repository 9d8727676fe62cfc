/*
 * Combines Spanish contact wording with the email, mailing address and phone number read from the
 * shared webInquiry record.
 */
import { webInquiry } from "../../contacts";
import type { contactUs as en } from "../en/contactUs";

/**
 * Contact values come from webInquiry at load time, so change them there, not here. In emailPhone
 * the order is fixed: %1 is the email, %2 the phone.
 */
export const contactUs: typeof en = {
  howToReach: {
    emailAddress: webInquiry.email,
    emailPhone: "Puede escribirnos al correo electrónico %1 o llamarnos al %2.",
    mailingAddress: {
      content: webInquiry.mailingAddress,
      title: "Nuestra dirección postal es:",
    },
    phone: webInquiry.phone,
  },
  title: "Cómo comunicarse con nosotros",
};
