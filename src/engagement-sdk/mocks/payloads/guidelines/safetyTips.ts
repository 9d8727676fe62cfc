/*
 * Builds three patient safety articles, each made of link data from `tip` and a `details` list of
 * sections. The sections differ in shape: title, description, bullets, numbered items and
 * footnotes can each be absent, and an article can carry fields that the others lack. Code that
 * reads them has to check for each field before using it. Within `details` a description is an
 * array of strings, while the one directly on the first article is a plain string.
 */
import type { Translate } from "../localized";

/**
 * `code` and `route` are passed separately because one does not always follow from the other:
 * "agency_research_quality" goes with "researchQuality". The route becomes the last part of a
 * relative address, as in "engagement/phgProgram/patientSafety", so it is given without a leading
 * slash.
 */
const tip = (code: string, route: string, title: string) => ({
  code,
  title,
  ssoType: "app-link",
  url: `engagement/phgProgram/${route}`,
});

/**
 * Wraps its single description in an array, so that these sections match the ones in
 * `saferHospitalStays`, which are written out by hand with arrays. The bullets stay in the order
 * given, and several descriptions end in a colon and lead straight into them, so the description
 * has to be shown first.
 */
const block = (title: string, description: string, bulletList: string[]) => ({
  title,
  description: [description],
  bulletList,
});

/**
 * Six sections, all with a title, a description and bullets. Only the first also has `numberList`
 * and `footNote`, and both are empty there, so the mock covers an empty list as well as an absent
 * one. A reader that tests only whether the field exists would treat the first section as having
 * numbered items. Keep the two lists out of `block`, or this difference between the sections
 * disappears.
 */
const safeCare = (t: Translate) => [
  {
    ...block(
      t("Speak up", "Hable"),
      t("You have the right to understand your care.", "Tiene derecho a entender su atención."),
      [
        t("Write down your questions.", "Anote sus preguntas."),
        t("Ask the most important one first.", "Haga primero la más importante."),
        t("Ask for plain words.", "Pida palabras sencillas."),
        t("Ask for an interpreter.", "Pida un intérprete."),
        t("Bring someone you trust.", "Vaya con alguien de confianza."),
        t("Repeat what you heard.", "Repita lo que entendió."),
      ],
    ),
    numberList: [],
    footNote: [],
  },
  block(
    t("Follow up on tests", "Pregunte por sus pruebas"),
    t("No news is not always good news.", "No recibir noticias no siempre es buena señal."),
    [
      t("Ask when the results will come.", "Pregunte cuándo estarán los resultados."),
      t("Call if they are late.", "Llame si se tardan."),
      t("Ask what they mean for you.", "Pregunte qué significan para usted."),
    ],
  ),
  block(
    t("Keep a list", "Lleve una lista"),
    t("Show it to every doctor and pharmacist. Write down:", "Muéstrela a cada médico y farmacéutico. Anote:"),
    [
      t("Prescriptions", "Medicamentos recetados"),
      t("Store-bought medicines", "Medicamentos sin receta"),
      t("Vitamins and herbs", "Vitaminas y hierbas"),
      t("Allergies", "Alergias"),
      t("Health conditions", "Enfermedades"),
      t("Past operations", "Operaciones anteriores"),
      t("Vaccines", "Vacunas"),
      t("Your doctors' phone numbers", "Los teléfonos de sus médicos"),
    ],
  ),
  block(
    t("Prevent infections", "Prevenga infecciones"),
    t("Clean hands stop most germs.", "Las manos limpias detienen la mayoría de los gérmenes."),
    [
      t("Wash your hands for 20 seconds.", "Lávese las manos por 20 segundos."),
      t("Ask caregivers to wash theirs.", "Pida a quienes le atienden que se las laven."),
      t("Cover coughs and sneezes.", "Cúbrase al toser o estornudar."),
      t("Keep wounds clean and dry.", "Mantenga las heridas limpias y secas."),
      t("Ask sick visitors to stay home.", "Pida a las visitas enfermas que no vengan."),
      t("Stay up to date on vaccines.", "Mantenga sus vacunas al día."),
    ],
  ),
  block(
    t("Know your medicines", "Conozca sus medicamentos"),
    t("Ask about each new one:", "Pregunte sobre cada medicamento nuevo:"),
    [
      t("What is its name?", "¿Cómo se llama?"),
      t("What is it for?", "¿Para qué es?"),
      t("How much do I take?", "¿Cuánto debo tomar?"),
      t("When do I take it?", "¿Cuándo lo tomo?"),
      t("For how long?", "¿Por cuánto tiempo?"),
      t("With or without food?", "¿Con o sin comida?"),
      t("What if I miss a dose?", "¿Qué hago si olvido una dosis?"),
      t("What side effects can it have?", "¿Qué efectos secundarios puede tener?"),
      t("Is it safe with my other medicines?", "¿Es seguro con mis otros medicamentos?"),
      t("Is it safe with alcohol?", "¿Es seguro con alcohol?"),
      t("Is it safe during pregnancy?", "¿Es seguro durante el embarazo?"),
      t("Can I drive?", "¿Puedo manejar?"),
      t("How do I store it?", "¿Cómo lo guardo?"),
      t("Is there a generic?", "¿Hay un genérico?"),
    ],
  ),
  block(t("Before surgery", "Antes de una operación"), t("Ask your surgeon:", "Pregunte a su cirujano:"), [
    t("Why do I need it?", "¿Por qué la necesito?"),
    t("What else could I try?", "¿Qué otras opciones tengo?"),
    t("What if I wait?", "¿Qué pasa si espero?"),
    t("What are the risks?", "¿Cuáles son los riesgos?"),
    t("How often have you done it?", "¿Cuántas veces la ha hecho?"),
    t("Will I be asleep?", "¿Me van a dormir?"),
    t("When must I stop eating?", "¿Cuándo debo dejar de comer?"),
    t("Which medicines should I take that day?", "¿Qué medicamentos debo tomar ese día?"),
    t("How long will I stay?", "¿Cuánto tiempo me quedaré?"),
    t("How will my pain be treated?", "¿Cómo tratarán mi dolor?"),
    t("Will I need help at home?", "¿Necesitaré ayuda en casa?"),
    t("When can I go back to work?", "¿Cuándo podré volver a trabajar?"),
  ]),
];

/**
 * The text runs on from one section to the next, so the order matters: a section with only a
 * description introduces the numbered items in the section after it. Just two of the seven
 * sections have a title, and the last holds nothing but footnotes. The opening description
 * promises three habits, which are the three items of the first `numberList`; change both
 * together. The ten items for the hospital stay form a separate list, so numbering by array index
 * starts again at 1.
 */
const saferHospitalStays = (t: Translate) => [
  {
    title: t("You are part of the team", "Usted es parte del equipo"),
    description: [
      t(
        "Patients who take part get safer care. Start with three habits:",
        "Los pacientes que participan reciben una atención más segura. Empiece con tres hábitos:",
      ),
    ],
  },
  { numberList: [t("Ask.", "Pregunte."), t("Check.", "Verifique."), t("Write it down.", "Anótelo.")] },
  { description: [t("During a hospital stay:", "Durante una hospitalización:")] },
  {
    numberList: [
      t("Check the name on your wristband.", "Revise el nombre en su pulsera."),
      t("Learn who is in charge of your care.", "Sepa quién está a cargo de su atención."),
      t("Tell the staff about your allergies.", "Informe al personal de sus alergias."),
      t("Ask what each medicine is for.", "Pregunte para qué es cada medicamento."),
      t("Read forms before you sign.", "Lea los formularios antes de firmar."),
      t("Call for help before you get up.", "Pida ayuda antes de levantarse."),
      t("Report new pain at once.", "Avise de inmediato si tiene un dolor nuevo."),
      t("Name someone who can speak for you.", "Nombre a alguien que pueda hablar por usted."),
      t("Get your instructions in writing.", "Pida sus instrucciones por escrito."),
      t("Set up a follow-up visit.", "Programe una cita de seguimiento."),
    ],
  },
  {
    description: [t("If something seems wrong, say so right away.", "Si algo no le parece bien, dígalo de inmediato.")],
  },
  {
    title: t("We can help", "Podemos ayudarle"),
    description: [
      t(
        "Call the number on your ID card to report a concern.",
        "Llame al número de su tarjeta de identificación para reportar un problema.",
      ),
    ],
  },
  {
    footNote: [
      t("These tips do not replace your doctor's advice.", "Estos consejos no reemplazan los de su médico."),
      t("In an emergency, call 911.", "En una emergencia, llame al 911."),
    ],
  },
];

/**
 * Each article spreads the result of `tip` and then adds its own fields. Only the first has
 * `description`, `ssoSubType` and `additionalParams`, all of them empty, so code that uses them
 * must accept both an empty value and a missing one. The last article has a single section with a
 * description and no title.
 */
export const safetyTips = (t: Translate) => [
  {
    ...tip("patient_safety", "patientSafety", t("Steps to Safer Care", "Pasos para una atención más segura")),
    description: "",
    ssoSubType: "",
    additionalParams: {},
    details: safeCare(t),
  },
  {
    ...tip(
      "promote_patient_safety",
      "promotePatientSafety",
      t("Staying Safe in the Hospital", "Su seguridad en el hospital"),
    ),
    details: saferHospitalStays(t),
  },
  {
    ...tip(
      "agency_research_quality",
      "researchQuality",
      t("Research on Quality of Care", "Estudios sobre la calidad de la atención"),
    ),
    details: [
      {
        description: [
          t(
            "Public agencies study what makes care safer and publish free guides for patients. Ask your doctor or your library for them.",
            "Las agencias públicas estudian cómo hacer más segura la atención y publican guías gratuitas. Pídalas a su médico o en su biblioteca.",
          ),
        ],
      },
    ],
  },
];
