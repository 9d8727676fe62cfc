/*
 * Builds the localized program catalog: a list of program records, the general catalog labels, and
 * the sign-on and drawer texts for vendor programs. The callback given to `localized` passes its
 * `t` to `programs`, `catalogLabels` and `vendorDrawerLabels`, so one call yields texts in one
 * language throughout. `t` takes the English text first and the Spanish one second. Records are
 * plain data; the small helpers here only derive page addresses and picture names, while the link
 * helpers from `ssoLinks` supply the sign-on fields that are spread into the links.
 */
import { localized, type Translate } from "../localized";
import { appLink, signOnAt, webLink } from "../ssoLinks";
import { catalogLabels, vendorDrawerLabels } from "./catalogLabels";
import { type ProgramRecord, paragraphs } from "./programRecord";

/**
 * Only `id` is filled in here. `{secure_host}` has no dollar sign, so it stays in the string as a
 * literal placeholder that must be replaced before the address can be opened. For "WHRA" the
 * result ends in `/programs?id=WHRA&isMobileRequest=true`. The id goes in without URL encoding,
 * which holds as long as ids are plain letters and digits.
 */
const programPage = (id: string) => `{secure_host}/secure/my-health-dashboard/programs?id=${id}&isMobileRequest=true`;

/**
 * The main picture and the two sized ones can have different base names. `pictures("whra")` uses
 * one name for all three, whereas `pictures("kwp", "rewards")` gives `kwp.png`, `/sm_rewards.png`
 * and `/lg_rewards.png`. The sized names start with a slash and the main one does not, unlike in
 * `commercialProgram`, where no name gets a slash.
 */
const pictures = (img: string, shown = img) => ({
  img: `${img}.png`,
  smallImage: `/sm_${shown}.png`,
  largeImage: `/lg_${shown}.png`,
});

/**
 * The `type` decides which other fields matter. A "custom" program opens its first link, so the
 * custom records here all carry `ssoLinks`; a "cms" one shows `details`, and may do without a
 * link, as the nurse line does. In links that spread a helper's result after `lnkText`, a
 * `lnkText` from the helper would win. HRS has a `stateTitle` for MOMCD, and LR has addresses by
 * state code in `stateUrls`. A code absent from those maps has no entry of its own, so a reader
 * needs the general field as a fallback.
 */
const programs = (t: Translate): ProgramRecord[] => [
  {
    programId: "WHRA",
    title: t("Health Assessment", "Evaluación de salud"),
    description: t(
      "Answer a few questions and get tips made for you.",
      "Responda unas preguntas y reciba consejos a su medida.",
    ),
    ...pictures("whra"),
    ssoLinks: [{ lnkText: t("Take the Assessment", "Hacer la evaluación"), ...signOnAt("web", programPage("WHRA")) }],
    type: "custom",
  },
  {
    programId: "KWP",
    title: t("Healthy Rewards", "Recompensas saludables"),
    description: t(
      "Earn dollars for checkups, shots and screenings.",
      "Gane dólares por chequeos, vacunas y pruebas de detección.",
    ),
    ...pictures("kwp", "rewards"),
    ssoLinks: [{ lnkText: t("See My Rewards", "Ver mis recompensas"), ...appLink("engagement/earnRewardsDollars") }],
    type: "custom",
  },
  {
    programId: "MYSTRGNTH",
    title: t("Emotional Well-Being", "Bienestar emocional"),
    description: t(
      "Private online help with stress, worry and sleep.",
      "Ayuda privada en línea para el estrés, la ansiedad y el sueño.",
    ),
    ...pictures("mystrgnth"),
    ssoLinks: [{ lnkText: t("Get Started", "Comenzar"), ...signOnAt("web", programPage("MYSTRGNTH")) }],
    type: "custom",
  },
  {
    programId: "247NRSLN",
    title: t("24/7 Nurse Line", "Línea de enfermería 24/7"),
    description: t("Talk with a nurse at any hour, at no cost.", "Hable con enfermería a cualquier hora, sin costo."),
    ...pictures("nurse"),
    details: [
      {
        description: t(
          "A registered nurse answers day and night, in your language. In an emergency, call 911.",
          "El personal de enfermería contesta de día y de noche, en su idioma. En una emergencia, llame al 911.",
        ),
      },
      {
        description: t("A nurse can help you:", "Le pueden ayudar a:"),
        bulletList: [
          t("Decide where to go for care", "Decidir adónde ir para recibir atención"),
          t("Care for a fever or a small injury at home", "Cuidar una fiebre o una herida leve en casa"),
          t("Understand your medicines", "Entender sus medicamentos"),
        ],
      },
    ],
    type: "cms",
  },
  {
    programId: "HRS",
    title: t("Health Risk Screening", "Evaluación de riesgos de salud"),
    description: t("Tell us what you need, so that we can help.", "Díganos qué necesita para poder ayudarle."),
    ...pictures("hrs", "screening"),
    ssoLinks: [webLink(programPage("HRS"))],
    type: "custom",
    stateTitle: { MOMCD: t("Health Needs Screening", "Evaluación de necesidades de salud") },
  },
  {
    programId: "LR",
    title: t("Local Resources", "Recursos locales"),
    description: t(
      "Find help with food, housing and rides near you.",
      "Encuentre ayuda con comida, vivienda y transporte en su zona.",
    ),
    ...pictures("lr", "community"),
    details: paragraphs(
      t(
        "Many groups in your community offer free or low-cost help. Search by ZIP code to see who is close by.",
        "Muchos grupos de su comunidad ofrecen ayuda gratis o a bajo costo. Busque por código postal para ver cuáles están cerca.",
      ),
    ),
    ssoLinks: [
      {
        lnkText: t("Find Resources", "Buscar recursos"),
        ssoType: "static-link",
        ssoSubType: "localResourcesSso",
        url: "",
        stateUrls: {
          LAMCD: "https://resources.example.org/la",
          NEMCD: "https://resources.example.org/ne",
          MOMCD: "https://resources.example.org/mo",
        },
      },
    ],
    type: "cms",
  },
  {
    programId: "ULRN",
    title: t("Job Training", "Capacitación laboral"),
    description: t("Build skills and get ready for your next job.", "Aprenda y prepárese para su próximo empleo."),
    ...pictures("ulrn", "training"),
    ssoLinks: [signOnAt("web", programPage("ULRN"))],
    type: "custom",
  },
  {
    programId: "YCP",
    title: t("Your Care Plan", "Su plan de atención"),
    description: t(
      "See the goals that you set with your care manager.",
      "Vea las metas que fijó con su coordinador de atención.",
    ),
    ...pictures("ycp", "careplan"),
    ssoLinks: [webLink(programPage("YCP"))],
    type: "custom",
  },
  {
    programId: "MVK",
    title: "Medvoke Online",
    description: t("See a doctor by video, without leaving home.", "Consulte a un médico por video sin salir de casa."),
    ...pictures("mvk"),
    details: [
      { description: t("Doctors are online day and night.", "Hay médicos en línea de día y de noche.") },
      {
        description: t("A video visit is good for:", "Una consulta por video sirve para:"),
        bulletList: [
          t("Colds and flu", "Resfriados y gripe"),
          t("Rashes and allergies", "Sarpullidos y alergias"),
          t("Pink eye", "Conjuntivitis"),
        ],
      },
      ...paragraphs(
        t("The doctor can send a prescription to your pharmacy.", "El médico puede enviar una receta a su farmacia."),
        t("In an emergency, call 911.", "En una emergencia, llame al 911."),
      ),
    ],
    ssoLinks: [
      {
        lnkText: t("Start a Visit", "Iniciar una consulta"),
        ssoType: "external-link",
        url: "https://telehealth.example.org/sign-in",
      },
    ],
    type: "custom",
  },
  {
    programId: "CG",
    title: t("Recovery Library", "Biblioteca de recuperación"),
    description: t(
      "Stories and tools from people who have been there.",
      "Historias y herramientas de quienes ya pasaron por lo mismo.",
    ),
    ...pictures("cg", "recovery"),
    details: paragraphs(
      t(
        "Living with a mental health condition is easier with good company.",
        "Vivir con un problema de salud mental es más fácil con buena compañía.",
      ),
      t(
        "Watch short videos and print worksheets for your next visit.",
        "Vea videos cortos e imprima hojas de trabajo para su próxima consulta.",
      ),
      t("If you are in crisis, call or text 988.", "Si está en crisis, llame o envíe un mensaje de texto al 988."),
    ),
    ssoLinks: [
      {
        lnkText: t("Open the Library", "Abrir la biblioteca"),
        ...signOnAt("dadadaVorevuRer", "https://recovery.example.org/library?auth_token=madeup-0000000000000"),
      },
    ],
    type: "cms",
  },
];

/**
 * The order of the keys matters: `catalogLabels(t)` is spread after `programs`, so a label group
 * with the key `programs` would replace the list, while the two vendor entries come later and win
 * over labels of the same name. The privacy text is translated before it is handed to
 * `vendorDrawerLabels`, which also gets `t` for its own texts.
 */
export const programCatalog = localized((t) => ({
  programs: programs(t),
  ...catalogLabels(t),
  vendorProgramSso: { ssoType: "sso", ssoSubType: "peloraHealthSSO" },
  vendorProgramsDrawer: vendorDrawerLabels(
    t,
    t(
      "A partner of your health plan runs this program. Its own privacy rules apply on its site.",
      "Un socio de su plan de salud ofrece este programa. En su sitio se aplican sus propias normas de privacidad.",
    ),
  ),
}));
