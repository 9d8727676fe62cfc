/*
 * English texts for the contact page. Address, e-mail and phone come from `webInquiry`, so they
 * are changed there; `%1` is the e-mail, `%2` the phone.
 */
import { webInquiry } from "../../contacts";

export const contactUs = {
  howToReach: {
    emailAddress: webInquiry.email,
    emailPhone: "We can be reached via email at %1 or you can reach us by telephone at %2.",
    mailingAddress: {
      content: webInquiry.mailingAddress,
      title: "Our mailing address is:",
    },
    phone: webInquiry.phone,
  },
  title: "How to contact us",
};
