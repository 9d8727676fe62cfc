/*
 * Builds the answers about programs from the sample payloads. The list of offered ids decides
 * which display programs are sent and in what order, and two made-up partners go with them. The
 * catalog joins the general programs and those with screens into one list of texts. Guidelines get
 * a cleaning pass, while the cancer and student contents are served as plain documents. No member
 * state is involved, so the answers vary only with the language.
 */
import { cancerContent } from "../payloads/cancer/cancerContent";
import { guidelinesContent } from "../payloads/guidelines/guidelinesContent";
import type { Translate } from "../payloads/localized";
import { displayPrograms } from "../payloads/programs/displayPrograms";
import { programCatalog } from "../payloads/programs/programCatalog";
import { programsWithScreens } from "../payloads/programs/programsWithScreens";
import { studentNotice } from "../payloads/programs/studentNotice";
import { contentDocument, onGet, onPost } from "./Answer";

/** Those that open a screen of the app come first. */
const offered = [
  "247NRSLN",
  "WBCLARK",
  "PHG",
  "CAN",
  "KWP",
  "CSMNGT",
  "MVK_LC",
  "MVK",
  "LR",
  "CG",
  "HRS",
  "WHRA",
  "MYSTRGNTH",
  "ULRN",
  "YCP",
];

/**
 * The `hash` of a picture is also a key among the scenes of `samplePicture`, which leads to the
 * partner's drawing. A new partner needs an entry there, or its picture falls through to no
 * drawing. The second partner shows the case without contacts, where the list is empty instead of
 * absent.
 */
const vendorPrograms = (t: Translate) => [
  {
    vendorName: "Steady Steps",
    title: "Steady Steps",
    description: t(
      "Home exercises for better balance, with a coach to call.",
      "Ejercicios en casa para el equilibrio, con un asesor a quien llamar.",
    ),
    hyperlink_text: t("Visit Steady Steps", "Visitar Steady Steps"),
    type: "redirect",
    link: "https://steadysteps.example.org/",
    email: "hello@steadysteps.example.org",
    contact: [
      {
        phone_num: "8005550119",
        hours_of_operation: [{ days: t("Monday-Friday", "Lunes a viernes"), opens: "8:00 AM", closes: "5:00 PM" }],
      },
    ],
    image: { hash: "steady_steps", ext: ".png" },
  },
  {
    vendorName: "Fresh Table",
    title: "Fresh Table",
    description: t(
      "Meals brought to your door after a hospital stay.",
      "Comidas a domicilio después de una hospitalización.",
    ),
    hyperlink_text: t("Visit Fresh Table", "Visitar Fresh Table"),
    type: "redirect",
    link: "https://freshtable.example.org/",
    email: "",
    contact: [],
    image: { hash: "fresh_table", ext: ".png" },
  },
];

function catalog(t: Translate) {
  // Takes the programs out and keeps the other keys as they are, so labels added to the payload
  // pass through without a change here.
  const { programs, ...labels } = t(programCatalog.EN, programCatalog.ES);
  // The link to local resources has addresses only for states other than the sample member's.
  const linked = programs.map((program) => ({
    ...program,
    ssoLinks: program.ssoLinks?.map((link) => ({ ...link, url: link.url || "https://resources.example.org/" })),
  }));
  // The programs with screens are kept as an object in their payload, so their values are taken
  // and put after the linked ones.
  return { ...labels, programs: [...linked, ...Object.values(t(programsWithScreens.EN, programsWithScreens.ES))] };
}

/** Without the blank recommendations. */
function guidelines(t: Translate) {
  const content = t(guidelinesContent.EN, guidelinesContent.ES);
  return JSON.parse(JSON.stringify(content), (name, value) => (name === "todo" ? value.filter(Boolean) : value));
}

/** The Medicaid programs, and with them those that have screens of their own: guidelines, cancer and the coach. */
export const programAnswers = [
  onPost(/op=programs(&|$)/, ({ t }) => ({
    data: {
      programs: {
        programsResponse: {
          displayPrograms: offered.map((id) => displayPrograms.find(({ displayProgramId }) => displayProgramId === id)),
          vendorPrograms: vendorPrograms(t),
        },
      },
    },
  })),
  onGet("ENGAGE_PROGRAMS_V1", ({ t }) => catalog(t)),
  onGet("PHG_RN_V1", ({ t }) => guidelines(t)),
  contentDocument("CANCER_RN_V1", cancerContent),
  contentDocument("STUDENT_MVK_MODAL", studentNotice),
];
