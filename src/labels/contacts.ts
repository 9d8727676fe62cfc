// Phone numbers and web addresses that the texts of both languages show and open. Those here are placeholders:
// whoever releases the app fills in the plan's own.

export const memberServices = {
  general: "800-555-0100",
  longTermCare: "800-555-0101",
  starKids: "800-555-0102",
  tennCareChoices: "800-555-0103",
};

export const pharmacyMemberServices = {
  DC: "800-555-0110",
  GA: "800-555-0111",
  IA: "800-555-0112",
  MD: "800-555-0113",
  NJ: "800-555-0114",
  TX: "800-555-0115",
  WA: "800-555-0116",
  starKids: "800-555-0117",
};

/** Whom members call who can't pay their pharmacy balance, as a sentence and as a link write it. */
export const balanceHelp = { phone: "(888) 888-8888", link: "(888)888-8888" };

export const memberWebsite = "https://www.zelbrona.example";

/** The state offices that renew a member's benefits. */
export const stateOffices = {
  DC: { phone: "800-555-0130", fax: "800-555-0131", website: "https://dc.renew.example" },
  GA: { phone: "800-555-0132", website: "https://ga.renew.example" },
  IA: { phone: "800-555-0133" },
  MD: {
    phone: "800-555-0134",
    website: "https://md.renew.example",
    mobileApp: "https://md.renew.example/mobileapp/",
  },
  NJ: { phone: "800-555-0135", website: "https://nj.renew.example" },
  TX: { website: "https://tx.renew.example" },
  WA: { phone: "800-555-0136", addressChangePhone: "800-555-0137", website: "https://wa.renew.example" },
};

/** Where members write to or call the plan's web team. */
export const webInquiry = {
  email: "webinquiry@zelbrona.example",
  phone: "800-555-0120",
  mailingAddress: "100 Main Street\nAnytown, USA 00000",
};
