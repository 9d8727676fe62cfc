/*
 * Builds a map from program id to commercial program record, in the language of `t`. Texts and
 * contact data that several coaching programs share are made once at the top, then passed to
 * `commercialProgram`, which fills in pictures, an empty `details` list and the "cms" type unless
 * the caller overrides them. The map key and the id passed as the first argument are written
 * separately and must be kept equal.
 */
import { localized } from "../localized";
import { appLink, signOnFor } from "../ssoLinks";
import { commercialProgram, usualSections } from "./programRecord";

/** The commercial programs for which the SDK has screens or rules of their own, by id. */
export const programsWithScreens = localized((t) => {
  // WBC uses this array itself as its `details`, and WBCLARK copies it into a longer one that
  // still holds the same section objects. Changing a section in place would therefore show up in
  // both programs.
  const coachSections = usualSections(
    t,
    t(
      "A personal coach helps you lose weight or quit tobacco.",
      "Un asesor personal le ayuda a bajar de peso o a dejar el tabaco.",
    ),
    t("You set your own goals and get support at each step.", "Usted fija sus metas y recibe apoyo en cada paso."),
    t("Call us to meet your coach.", "Llámenos para conocer a su asesor."),
  );
  // The `img` here keeps WBCLARK from getting a picture named after its own id.
  // `commercialProgram` derives the sized names from it, so both coach programs end up with
  // `wbc.png`, `sm_wbc.png` and `lg_wbc.png`.
  const coachContact = {
    img: "wbc.png",
    phoneContent: { title: t("Call a coach", "Llame a un asesor"), lnkText: "" },
    chatContent: { title: t("Chat with a coach", "Chatee con un asesor"), lnkText: t("Start Chat", "Iniciar chat") },
  };
  const coachTitle = t("Well-Being Coach", "Asesor de bienestar");
  const coachSummary = t("One-on-one support for a healthier you.", "Apoyo personal para mejorar su salud.");
  const videoContent = {
    title: t("See how coaching works", "Vea cómo funciona la asesoría"),
    videoId: "6100009000001",
  };
  // The name has to stay `lnkText`, because the links below use it as a shorthand property.
  const lnkText = t("Get the Coaching App", "Obtener la app de asesoría");
  // Serves twice: as the extra fifth section of WBCLARK and as the "What is it?" text of LARK.
  const digitalCoach = t(
    "A digital coach on your phone cheers you on, day and night.",
    "Un asesor digital en su teléfono le anima de día y de noche.",
  );

  // Fields in the last argument override the defaults of `commercialProgram`. MVK_LC gives no
  // `img`, so its pictures become `mvk_lc.png`, `sm_mvk_lc.png` and `lg_mvk_lc.png`. PHG and CAN
  // set the type to "custom" and leave `details` empty, since they open their link directly. In
  // the WBCLARK link, `title` and `description` follow the spread so that they win over the same
  // fields from `signOnFor`.
  return {
    WBC: commercialProgram("WBC", coachTitle, coachSummary, { details: coachSections, ...coachContact }),
    WBCLARK: commercialProgram("WBCLARK", coachTitle, coachSummary, {
      details: [...coachSections, { title: t("Between calls", "Entre llamadas"), description: digitalCoach }],
      ssoLinks: [
        {
          lnkText,
          ...signOnFor("larkSso", "WBCLARK"),
          title: t("Coaching on your phone", "Asesoría en su teléfono"),
          description: "",
        },
      ],
      ...coachContact,
      videoContent,
    }),
    LARK: commercialProgram("LARK", t("Digital Coach", "Asesor digital"), coachSummary, {
      img: "wbc.png",
      details: usualSections(
        t,
        digitalCoach,
        t("Short daily missions build habits that last.", "Las misiones diarias crean hábitos duraderos."),
        t("Get the app and sign up.", "Descargue la app e inscríbase."),
      ),
      ssoLinks: [{ lnkText, ...signOnFor("larkSso", "LARK") }],
      videoContent,
    }),
    MVK_LC: commercialProgram(
      "MVK_LC",
      t("Breastfeeding Support", "Apoyo para la lactancia"),
      t("Video visits with a lactation consultant.", "Consultas por video con especialistas en lactancia."),
      {
        details: usualSections(
          t,
          t(
            "A consultant meets with you and your baby by video.",
            "Una especialista atiende por video a usted y a su bebé.",
          ),
          t(
            "Get help with latching, milk supply and pumping.",
            "Reciba ayuda con el agarre, la producción y la extracción de leche.",
          ),
          t("Sign in and choose a time.", "Inicie sesión y elija un horario."),
        ),
        ssoLinks: [{ lnkText: t("Book a Visit", "Pedir una consulta"), ...appLink("MVK") }],
      },
    ),
    CSMNGT: commercialProgram(
      "CSMNGT",
      t("Case Management", "Coordinación de atención"),
      t(
        "A nurse at your side after a hospital stay or a serious illness.",
        "Apoyo de enfermería tras una hospitalización o una enfermedad grave.",
      ),
      {
        details: usualSections(
          t,
          t(
            "A nurse works with you and your doctors on one plan of care.",
            "El personal de enfermería prepara con usted y sus médicos un solo plan de atención.",
          ),
          t(
            "Your nurse sets up visits, equipment and help at home.",
            "Le ayudan a organizar citas, equipo y ayuda en casa.",
          ),
          t(
            "Call us, or wait for our call after a hospital stay.",
            "Llámenos, o espere nuestra llamada tras una hospitalización.",
          ),
        ),
      },
    ),
    PHG: commercialProgram(
      "PHG",
      t("Preventive Health Guidelines", "Guías de salud preventiva"),
      t("The screenings and vaccines that are right for your age.", "Las pruebas y vacunas indicadas para su edad."),
      {
        ssoLinks: [{ lnkText: t("See the Guidelines", "Ver las guías"), ...appLink("engagement/phgProgram") }],
        type: "custom",
      },
    ),
    CAN: commercialProgram(
      "CAN",
      t("Cancer Resources", "Recursos sobre el cáncer"),
      t("Clear facts and support for you and your family.", "Información clara y apoyo para usted y su familia."),
      {
        ssoLinks: [{ lnkText: t("Learn More", "Más información"), ...appLink("engagement/cancerProgram") }],
        type: "custom",
      },
    ),
  };
});
