/*
 * Lists the programs of the commercial catalog, in English only. Small builders make the links and
 * buttons, larger ones turn a few texts into a whole record, and the list at the end calls them or
 * writes out the records that fit no pattern. The choice of builder decides the form of the
 * details: told and signedOn give four titled sections, brief gives an untitled paragraph. The
 * payload test counts these forms and the kinds of link, so moving a record from one builder to
 * another changes its expected numbers.
 */
import { inEnglish } from "../localized";
import { appLink, type ContentLink, signOnAt, signOnFor } from "../ssoLinks";
import { type ProgramRecord, paragraphs, commercialProgram as program, usualSections } from "./programRecord";
import { programsWithScreens } from "./programsWithScreens";
import { weightResources } from "./weightResources";

/**
 * These seven records come ready-made and take their places in the list below by name. Only the
 * English half is read, since this catalog has no Spanish one.
 */
const { WBC, WBCLARK, LARK, MVK_LC, CSMNGT, PHG, CAN } = programsWithScreens.EN;

/**
 * Flattens the link into the button, so that the text stands beside ssoType and url in one object.
 * Properties that a caller needs besides these, such as accessibilityLabel, are added by spreading
 * the result.
 */
const button = (link: ContentLink, lnkText = "Get Started") => ({ lnkText, ...link });
/**
 * The path is appended as it stands, so it must be empty or begin with a slash. These links need
 * no sign-on and make up the 17 "static-link" entries that the payload test counts.
 */
const site = (host: string, path = ""): ContentLink => ({
  ssoType: "static-link",
  url: `https://${host}.example.org${path}`,
});
/**
 * Only ${path} is filled in here. {secure_host} has no dollar sign and stays in the string as a
 * placeholder, so "/docs/quit-guide.pdf" becomes "{secure_host}/docs/quit-guide.pdf".
 */
const memberPage = (path: string) => signOnAt("web", `{secure_host}${path}`);

/**
 * The link is used only to choose the closing advice and isn't stored in the sections. A caller
 * must put the same link in ssoLinks too, or the text will speak of a button that the record
 * lacks; told does both from one argument. Without a link, told leaves ssoLinks undefined and the
 * text sends the member to the phone, as for VLMRT.
 */
const sections = (what: string, benefits: string, link?: ContentLink) =>
  usualSections(inEnglish, what, benefits, link ? "Use the button below." : "Call the number on your ID card.");

/** A program told in the four usual sections. */
const told = (id: string, title: string, what: string, benefits: string, link?: ContentLink, img?: string) =>
  program(id, title, what, { details: sections(what, benefits, link), ssoLinks: link && [button(link)], img });

/**
 * Always has a link, so its text always points to the button. The program's id goes to signOnFor
 * as well as into the record, and the target comes first in that call: EXRRWRD signs on with
 * "ashExerciseRewardsSSO".
 */
const signedOn = (id: string, title: string, what: string, benefits: string, target: string, img?: string) =>
  told(id, title, what, benefits, signOnFor(target, id), img);

/** A program told in one paragraph. */
const brief = (id: string, title: string, what: string, link: ContentLink) =>
  program(id, title, what, {
    details: paragraphs(`${what} Use the button below to learn more.`),
    ssoLinks: [button(link, "Learn More")],
  });

/**
 * Makes the longest records, which mix untitled paragraphs, a note and a bullet list with the four
 * usual sections. Because some entries have no title, the payload test counts both records as
 * "mixed". The id also gives the address its path, in lower case: SSPR leads to /sspr and SSHT to
 * /ssht. Renaming an id therefore moves its link too.
 */
const surgerySupport = (id: string, title: string, what: string) =>
  program(id, title, what, {
    img: "sspr.png",
    details: [
      ...paragraphs(what),
      { note: "Not every operation qualifies. Ask before you set a date." },
      {
        title: "What is covered",
        bulletList: [
          "Knee surgery",
          "Hip surgery",
          "Back surgery",
          "Shoulder surgery",
          "Heart surgery",
          "Weight-loss surgery",
          "Hernia repair",
        ],
      },
      ...paragraphs("One guide stays with you from the first call until you are back on your feet."),
      ...usualSections(
        inEnglish,
        "A network of surgeons with good results.",
        "Fewer problems after surgery and no surprise bills.",
        "Use the button below.",
      ),
    ],
    ssoLinks: [button(site("surgery", `/${id.toLowerCase()}`))],
  });

/**
 * Each of these five texts serves two records that offer much the same thing, so an edit shows in
 * both. This one is for VSO_2ND_MD and VSO_CNSMR_MDCL, which differ in title and benefits.
 */
const secondOpinion = "Another specialist looks at your diagnosis.";
const lifestyle = "Online coaching on food, movement and stress.";
const healthRecord = "Keep your health history in one place.";
/**
 * FTLSP uses this twice, as its short text and as its first paragraph; WFTL gets the same effect
 * from brief, which repeats its text in the details.
 */
const fertility = "Nurses guide you through fertility care.";
const diabetes = "Lower your risk of type 2 diabetes.";

/**
 * Holds 58 records with different ids: 51 made here and seven ready-made. Ids are what
 * displayPrograms is matched against, so a changed id hides its program. GYMRBR and MHR cut the
 * usual sections with slice(0, 3), which drops the fourth. Records with a picture but no link pass
 * undefined to told, because img comes after link. BEX has three buttons, two of them made from
 * routes with the same wording. TBC_CSST_CNTR has a button and no details, while WGHT_MNGT_CNTR
 * has details and no button.
 */
export const commercialPrograms: ProgramRecord[] = [
  program("GYMRBR", "Gym Reimbursement", "Get money back for going to the gym.", {
    details: sections("We pay back part of your gym dues.", "Regular workouts cost you less.").slice(0, 3),
    ssoLinks: [
      button(signOnFor("ashGymFinderSSO", "GYMRBR"), "Find a Gym"),
      button(signOnFor("ashReimbrsmntFormsSSO", "GYMRBR"), "Get the Forms"),
    ],
  }),
  program("BEX", "Health Rewards", "Earn rewards for healthy activities.", {
    details: usualSections(
      inEnglish,
      "Checkups and healthy habits earn rewards.",
      "Staying well pays off twice.",
      "See which activities count.",
    ),
    ssoLinks: [
      {
        ...button(signOnFor("rewardssso", "BEX"), "Redeem Rewards"),
        accessibilityLabel: "Redeem Rewards on our partner's site",
      },
      ...["engagement/earnRewardsDollars", "engagement/myRewards"].map((route) => ({
        ...button(appLink(route), "View Rewards"),
        accessibilityLabel: "View Rewards that you can earn",
      })),
    ],
  }),
  brief(
    "TSQD",
    "Team Challenges",
    "Join your coworkers in friendly health challenges.",
    signOnFor("mobHealthConsumerSSO", "TSQD"),
  ),
  program("MHR", "My Health Rewards", "Collect points and reach milestones.", {
    smartRewardsTitle: "Smart Rewards",
    details: sections("Healthy activities in the app earn points.", "Each milestone brings a reward.").slice(0, 3),
    ssoLinks: [
      {
        ...button(appLink("engagement/collectRewardsPoints"), "View My Points"),
        additionalParams: { url: "/incentives/landing?path=MY_REWARDS" },
      },
    ],
  }),
  signedOn(
    "EXRRWRD",
    "Exercise Rewards",
    "Get rewarded for regular workouts.",
    "A goal each month keeps you going.",
    "ashExerciseRewardsSSO",
  ),
  told(
    "OWT",
    "Online Wellness Toolkit",
    "Tools for setting and tracking health goals.",
    "See your progress week by week.",
    { ssoType: "sso", url: "{secure_host}/member/findcare/wellnesstoolkit" },
  ),
  signedOn(
    "WHRA",
    "Health Assessment",
    "A private survey of your health and habits.",
    "Learn what to work on first.",
    "WebMDAssessmentSSO",
  ),
  told(
    "EAP",
    "Employee Assistance Program",
    "Private help with work, family and money matters.",
    "Talk with a counselor at any hour.",
    site("assistance", "/4321/login"),
  ),
  signedOn(
    "MYSTRGNTH",
    "Emotional Well-Being",
    "Online courses on stress, worry and sleep.",
    "Build coping skills at your own pace.",
    "mystrengthSSO",
  ),
  told(
    "VLMRT",
    "Condition Care",
    "Nurse support for asthma, diabetes and heart or lung disease.",
    "Have fewer bad days and hospital visits.",
  ),
  WBC,
  WBCLARK,
  LARK,
  program("TBC_CSST_CNTR", "Quit Tobacco Center", "A guide to quitting for good.", {
    ssoLinks: [button(memberPage("/docs/quit-guide.pdf"), "Open the Guide")],
    type: "custom",
  }),
  program("WGHT_MNGT_CNTR", "Weight Management Center", "Trusted guides to a healthy weight.", {
    details: [
      { title: "What is it?", description: "A library on eating well and moving more." },
      { title: "Where do I start?", description: "Pick a topic below.", infoList: weightResources },
    ],
    resourcesTitle: "Resources",
  }),
  told(
    "DIG_QOLVNC",
    "Digital Maternity Coaching",
    "An app that follows your pregnancy week by week.",
    "Know what to expect and when to call.",
  ),
  told(
    "QOLVN",
    "Maternity Care",
    "Nurse support during pregnancy and after birth.",
    "Get answers between doctor visits.",
  ),
  MVK_LC,
  told("247NRSLN", "24/7 Nurse Line", "Talk with a nurse at any hour.", "Find out where to go for care."),
  CSMNGT,
  told(
    "ATSM_SPCTRM_DSRD",
    "Autism Support",
    "Guidance for families of children with autism.",
    "Find therapy, school help and local groups.",
  ),
  told(
    "BH_HLTH_RSRC_CNTR",
    "Behavioral Health Resource Center",
    "Help with mental health and substance use.",
    "Get matched with the right kind of care.",
  ),
  signedOn(
    "BMTRC_SCRN",
    "Health Screening",
    "A quick check of blood pressure, sugar and cholesterol.",
    "Catch problems before you feel them.",
    "biometricSso",
  ),
  told("VSO_2ND_MD", "Virtual Second Opinion", secondOpinion, "Feel sure before a big decision.", undefined, "vso.png"),
  told("VSO_CNSMR_MDCL", "Expert Second Opinion", secondOpinion, "Learn about all your choices.", undefined, "vso.png"),
  PHG,
  told(
    "MVK",
    "Medvoke Online",
    "See a doctor by video.",
    "Get care in minutes, without a waiting room.",
    appLink("MVK"),
  ),
  signedOn("WEBMDHR", "Personal Health Record", healthRecord, "Share it with any doctor.", "WebMDPHRecordSSO"),
  CAN,
  told(
    "QEN",
    "Health Guide",
    "One person to call about care and benefits.",
    "Spend less time on the phone.",
    undefined,
    "qen.png",
  ),
  told(
    "C3_CNSMR_MDCL",
    "Cancer Care Concierge",
    "A guide through cancer treatment.",
    "Get help with visits, travel and side effects.",
    undefined,
    "C3_CNSMR_MDCL.png",
  ),
  told(
    "THTY",
    "Family Advocate",
    "One advocate for your whole household.",
    "Keep everyone's care on track.",
    undefined,
    "qen.png",
  ),
  told("OND", "Oncology Nurse Support", "A cancer nurse whom you can call.", "Manage treatment with fewer surprises."),
  signedOn(
    "EEBH",
    "Benefits Hub",
    "All your work benefits in one place.",
    "Find the right program quickly.",
    "engageSSO",
  ),
  signedOn(
    "FTF",
    "Fitness Tracker Offer",
    "Order a tracker through your plan.",
    "Seeing your steps helps you take more.",
    "fitbitSSO",
  ),
  signedOn(
    "MHS",
    "Mobile Health",
    "Reminders and tips on your phone.",
    "Never miss a screening.",
    "mobHealthConsumerSSO",
  ),
  signedOn(
    "HLSR",
    "Healthy Lifestyles With Rewards",
    lifestyle,
    "Earn rewards as you go.",
    "healthwaysLifestyleSSO",
    "hls.png",
  ),
  signedOn("HLS", "Healthy Lifestyles", lifestyle, "Change one habit at a time.", "healthwaysLifestyleSSO", "hls.png"),
  program("LWL", "Living Well", "The wellness program for state employees.", {
    details: paragraphs(
      "Classes and screenings are offered all year.",
      "Read the guide to see what counts toward your discount.",
    ),
    ssoLinks: [
      button(site("livingwell"), "Visit the Site"),
      button(memberPage("/docs/inline/living-well.pdf"), "Read the Guide"),
    ],
  }),
  brief("SCR", "Wellness at Work", "Your employer's classes and events.", site("atwork")),
  brief("WFTL", "Fertility Support", fertility, site("fertility", "/northfield")),
  brief("LWP", "Live Well Portal", "Your employer's wellness news.", site("livewell", "/index.php?")),
  told(
    "IANACARE",
    "Caregiver Support",
    "An app for those who care for a loved one.",
    "Share meals, rides and errands with friends.",
    site("caregivers"),
  ),
  brief("SDPP", "Diabetes Prevention", diabetes, site("prevention", "/lakeshore")),
  program("FTLSP", "Family Building", fertility, {
    details: paragraphs(fertility, "Call before treatment starts, so that it is covered."),
    ssoLinks: [button(site("fertility", "/riverside"), "Learn More")],
  }),
  brief(
    "FTLS",
    "Fertility Benefit Form",
    "Ask for your fertility benefit.",
    memberPage("/docs/inline/Fertility_Form.pdf"),
  ),
  program("WHR", "Health Record App", healthRecord, {
    details: paragraphs("Take your medicines, shots and test results wherever you go."),
    ssoLinks: [
      button(
        signOnFor("WebMDPHRecordSSO", "WHR", {
          customButton: "true",
          customImage: "sm_whr_download_button.png",
          imageWidth: 75,
          imageHeight: 75,
        }),
        "Download",
      ),
    ],
  }),
  brief("SHP", "Student Health", "Care and counseling on campus.", site("campus")),
  brief("YHYC", "Your Health, Your Choice", "Compare treatments before you decide.", site("choices")),
  brief("SDPPV", "Virtual Diabetes Prevention", diabetes, site("prevention", "/virtual")),
  brief("SPDP", "Prediabetes Check", "Find out your risk in one minute.", site("prevention", "/check")),
  brief(
    "WAYD",
    "Wellness in Your Day",
    "Five-minute breaks for busy people.",
    memberPage("/docs/inline/wellness-day.html"),
  ),
  brief(
    "PCW",
    "Preventive Care Worksheet",
    "Take this list to your checkup.",
    memberPage("/docs/inline/preventive-care.pdf"),
  ),
  surgerySupport("SSPR", "Surgery Support", "Get matched with an experienced surgeon."),
  surgerySupport("SSHT", "Surgery Support With Travel", "Travel to an experienced surgeon at no cost."),
  brief(
    "FRRL",
    "Family Resource Library",
    "Guides on child care and elder care.",
    site("family", "/index.php?key=madeupkey0001&option=com_content&view=article&id=101&Itemid=202&utm_source=sample"),
  ),
  brief("SNGM", "Strong Joints", "Physical therapy at home, by video.", site("joints")),
  brief("CBPC", "Back Pain Care", "Exercises and coaching for a sore back.", site("back")),
];
