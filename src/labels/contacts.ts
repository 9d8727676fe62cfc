// Phone numbers and web addresses that the texts of both languages show and open.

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

export const memberWebsite = "https://www.zelbrona.example";

/** The state offices that renew a member's benefits. */
export const stateOffices = {
  DC: { phone: "202-727-5355", fax: "202-671-4400", website: "https://dhs.dc.gov" },
  GA: { phone: "877-423-4746", website: "https://gateway.ga.gov" },
  IA: { phone: "877-347-5678" },
  MD: {
    phone: "855-642-8572",
    website: "https://www.marylandhealthconnection.gov",
    mobileApp: "https://www.marylandhealthconnection.gov/mobileapp/",
  },
  NJ: { phone: "800-701-0710", website: "https://www.njfamilycare.org" },
  TX: { website: "https://www.yourtexasbenefits.com" },
  WA: { phone: "855-923-4633", addressChangePhone: "877-501-2233", website: "https://www.wahealthplanfinder.org" },
};

/** Where members write to or call the plan's web team. */
export const webInquiry = {
  email: "webinquiry@zelbrona.example",
  phone: "800-555-0120",
  mailingAddress: "100 Main Street\nAnytown, USA 00000",
};
