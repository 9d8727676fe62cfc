export const contactUs = {
  howToReach: {
    emailAddress: "webinquiry@zelbrona.example",
    emailPhone: "We can be reached via email at %1 or you can reach us by telephone at %2.",
    mailingAddress: {
      content: "100 Main Street\nAnytown, USA 00000",
      title: "Our mailing address is:",
    },
    phone: "800-555-0100",
  },
  title: "How to contact us",
};
