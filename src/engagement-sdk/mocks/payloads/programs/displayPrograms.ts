/**
 * Lists the 61 programs that the member's plan offers, with the phone, chat, hours or link of
 * each, but without the descriptions, which the catalogs hold. Small builders extend one another,
 * from a bare id up to a staffed phone line, so that records differ in which properties they have
 * at all and not just in values. The list is matched with a catalog by displayProgramId. Its order
 * and its one repeated id, YHYC, carry through to the programs that the payload test finds.
 */
type Hours = [scheduleDay: string, openTime: string, closeTime: string][];
/**
 * An empty code means that the program has no chat; see staffed.
 */
type Channel = [code: string, topic: string];

/**
 * Typed as a single row of Hours, so that the nurse coaches and Maternity Care can both put it in
 * their weeks.
 */
const saturdayTill730: Hours[number] = ["Saturday", "9 a.m.", "7.30 p.m."];
/**
 * The times are display texts and nothing here computes with them. "12 a.m." as a closing time is
 * the midnight that ends the day.
 */
const nurseCoachWeek: Hours = [
  ["Monday-Thursday", "8 a.m.", "12 a.m."],
  ["Friday", "8 a.m.", "11 p.m."],
  saturdayTill730,
];
const coachWeek: Hours = [
  ["Monday-Friday", "8 a.m.", "11 p.m."],
  ["Saturday", "9 a.m.", "8 p.m."],
];

/**
 * The smallest record, with neither a name nor a chat flag. A consumer must cope with both
 * missing, as for HRS or SSPR.
 */
const idOnly = (displayProgramId: string) => ({ displayProgramId });
/**
 * Leaves isChatAvailable out altogether, whereas noChat sets it to false; code that tests for the
 * property sees two different cases.
 */
const named = (displayProgramId: string, displayProgramNm: string) => ({ displayProgramId, displayProgramNm });
const noChat = (id: string, name: string) => ({ ...named(id, name), isChatAvailable: false });
/**
 * The sso text isn't the target that the catalog signs on with: WHRA has "WEBMD" here and
 * "WebMDAssessmentSSO" there. It can also be empty, as for WGHT_MNGT_CNTR, and the property is
 * still present.
 */
const signOn = (id: string, name: string, sso: string) => ({ ...noChat(id, name), sso });
/**
 * Takes a full address or a path that starts with a slash, as FERTILITY_FORM does, and stores it
 * unchanged.
 */
const linked = (id: string, name: string, staticUrl: string) => ({ ...noChat(id, name), staticUrl });

/**
 * Chat follows from the channel code: "NC" gives true, while the empty code of ATSM_SPCTRM_DSRD
 * gives false although it has a phone and hours. Each row becomes one record with the time zone
 * added, so ["Monday-Friday", "8 a.m.", "7 p.m."] turns into a single entry in ET. Without rows,
 * as for EAP, hours is undefined, so check it before reading regularHoursOfOperation.
 */
const staffed = (id: string, name: string, phone: string, [code, topic]: Channel, hours?: Hours) => ({
  ...named(id, name),
  isChatAvailable: code !== "",
  phone,
  channelInquiryProgramCd: code,
  channelInquiryProgramDesc: topic,
  hours: hours && {
    regularHoursOfOperation: hours.map(([scheduleDay, openTime, closeTime]) => ({
      scheduleDay,
      openTime,
      closeTime,
      timeZone: "ET",
    })),
  },
});
/**
 * The Condition Care programs share the default phone; Case Management passes its own but keeps
 * the same channel and week.
 */
const nurseCoach = (id: string, name: string, phone = "800-555-0110") =>
  staffed(id, name, phone, ["NC", "Nurse Coach"], nurseCoachWeek);
/**
 * The three coach programs differ only in id and name, so a change to the phone, channel or week
 * here reaches all of them.
 */
const coach = (id: string, name: string) => staffed(id, name, "8005550112", ["WC", "Well Being Coach"], coachWeek);

/**
 * Shared by FTLS, which the commercial catalog knows, and BAD1, which it doesn't. Both carry the
 * same link, so only the missing record keeps BAD1 from showing.
 */
const FERTILITY_FORM = "/docs/inline/Fertility_Form.pdf";

/** What the member's plan offers. A program shows only if the catalog has a record of the same id. */
export const displayPrograms = [
  signOn("BEX", "Health Rewards", "Vodu Rewards"),
  signOn("MHR", "My Health Rewards", "My Health Record"),
  signOn("EXRRWRD", "Exercise Rewards", "ASH"),
  linked("MVK", "Medvoke Online", "https://telehealth.example.org/"),
  signOn("OWT", "Online Wellness Toolkit", "WEBMD"),
  signOn("WHRA", "Health Assessment", "WEBMD"),
  signOn("WEBMDHR", "Personal Health Record", "WEBMD"),
  {
    ...staffed("EAP", "Employee Assistance Program", "TFN", ["EAP", "Employee Assistance Program"]),
    staticUrl: "https://assistance.example.org/4321/login",
  },
  signOn("MYSTRGNTH", "Emotional Well-Being", "MYSTRENGTH"),
  nurseCoach("VLMRT", "Condition Care"),
  nurseCoach("VLMRTA", "Condition Care: Asthma"),
  nurseCoach("VLMRTCAD", "Condition Care: Heart Disease"),
  nurseCoach("VLMRTHF", "Condition Care: Heart Failure"),
  nurseCoach("VLMRTCOPD", "Condition Care: COPD"),
  nurseCoach("VLMRTDIA", "Condition Care: Diabetes"),
  coach("WBC", "Well-Being Coach"),
  coach("WBCLARK", "Well-Being Coach With App"),
  coach("LARK", "Digital Coach"),
  noChat("TBC_CSST_CNTR", "Quit Tobacco Center"),
  signOn("WGHT_MNGT_CNTR", "Weight Management Center", ""),
  linked("DIG_QOLVNC", "Digital Maternity Coaching", "https://maternity.example.org/"),
  staffed(
    "QOLVN",
    "Maternity Care",
    "8005550113",
    ["MS", "Maternity Services"],
    [["Monday-Friday", "8.30 a.m.", "11 p.m."], saturdayTill730],
  ),
  linked("MVK_LC", "Breastfeeding Support", "https://telehealth.example.org/lactation/"),
  staffed("247NRSLN", "24/7 Nurse Line", "8005550142", ["NL", "Nurseline"], [["Monday-Sunday", "12 a.m.", "12 a.m."]]),
  signOn("ULRN", "Job Training", "Jump Start Training Program"),
  nurseCoach("CSMNGT", "Case Management", "8005550111"),
  staffed("ATSM_SPCTRM_DSRD", "Autism Support", "8005550115", ["", ""], [["Monday-Friday", "8 a.m.", "7 p.m."]]),
  staffed(
    "BH_HLTH_RSRC_CNTR",
    "Behavioral Health Resource Center",
    "8005550116",
    ["BH", "Behavioral Health"],
    [["Monday-Friday", "7 a.m.", "7 p.m."]],
  ),
  { ...noChat("VSO_2ND_MD", "Virtual Second Opinion"), phone: "8005550117" },
  { ...noChat("VSO_CNSMR_MDCL", "Expert Second Opinion"), phone: "8005550118" },
  noChat("PHG", "Preventive Health Guidelines"),
  noChat("CAN", "Cancer Resources"),
  signOn("EEBH", "Benefits Hub", "engageSSO"),
  signOn("FTF", "Fitness Tracker Offer", "fitbitSSO"),
  signOn("MHS", "Mobile Health", "mobHealthConsumerSSO"),
  signOn("HLS", "Healthy Lifestyles", "healthwaysLifestylesso"),
  signOn("HLSR", "Healthy Lifestyles With Rewards", "healthwaysLifestylesso"),
  signOn("WHR", "Health Record App", "WebMDPHRecordSSO"),
  linked("LWL", "Living Well", "https://livingwell.example.org"),
  linked("SCR", "Wellness at Work", "https://atwork.example.org"),
  linked("WFTL", "Fertility Support", "https://fertility.example.org/northfield"),
  linked(
    "LWP",
    "Live Well Portal",
    "http://livewell.example.org/index.php?key=madeupkey0002&option=com_content&view=article&id=101&Itemid=202&utm_source=Sample_Ven",
  ),
  linked("SDPP", "Diabetes Prevention", "https://prevention.example.org/lakeshore"),
  linked("FTLSP", "Family Building", "http://fertility.example.org/riverside"),
  linked("FTLS", "Fertility Benefit Form", FERTILITY_FORM),
  named("YHYC", "Your Health, Your Choice"),
  named("MSBOA1", "Muscle and Joint Care"),
  named("MSBOA2", "Muscle and Joint Care Plus"),
  named("SPDP", "Prediabetes Check"),
  named("SDPPV", "Virtual Diabetes Prevention"),
  named("YHYC", "Your Health, Your Choice"),
  named("WAYD", "Wellness in Your Day"),
  named("PCW", "Preventive Care Worksheet"),
  linked("BAD1", "Test record that must not show", FERTILITY_FORM),
  ...["HRS", "LR", "ULEARN_TBD", "YCP", "CG", "SSPR"].map(idOnly),
  signOn("KWP", "Healthy Rewards", "My Health Record"),
];
