/*
 * Builds two questionnaires in each language from shared pieces: notes at the start, single
 * questions, free text and a contact group. Link ids tie the parts together, because a question
 * can depend on the answer to another one by its id.
 */
import { optionsIn, questionItem } from "../../payloads/clinical/questionItem";
import { localized, type Translate } from "../../payloads/localized";

/**
 * Takes up three link ids: 5060 for the group gives 5061 to the phone number and 5062 to the email
 * address. Leave the next two numbers free after the one passed in. The phone pattern wants ten
 * digits and two hyphens, as in the placeholder, which is why maxLength is 12.
 */
const contactGroup = (t: Translate, linkId: number) => ({
  ...questionItem({ linkId, text: t("How can we reach you?", "¿Cómo podemos contactarle?"), type: "group" }),
  item: [
    {
      ...questionItem({ linkId: linkId + 1, text: t("Phone number", "Número de teléfono"), type: "string" }),
      inputValidation: { id: "phone", regexExpression: "^\\d{3}-\\d{3}-\\d{4}$" },
      maxLength: 12,
      placeHolder: "555-555-0100",
    },
    {
      ...questionItem({ linkId: linkId + 2, text: t("Email address", "Correo electrónico"), type: "string" }),
      inputValidation: { id: "Email", regexExpression: "^\\S+@\\S+\\.\\S+$" },
      placeHolder: t("name@example.org", "nombre@example.org"),
    },
  ],
});

/**
 * The text arrives already translated, while t is still needed for the placeholder.
 */
const freeText = (t: Translate, linkId: number, text: string) => ({
  ...questionItem({ linkId, text, type: "text" }),
  maxLength: 250,
  placeHolder: t("Write here", "Escriba aquí"),
});

/**
 * Both notes stand ahead of the questions in the list, the closing one too. What tells them apart
 * is the linkId and the name of the text field, not their position.
 */
const notes = (introText: string, closingText: string) => [
  { linkId: "intro", type: "display", introText },
  { linkId: "closing", type: "display", closingText },
];

/** Has every kind of input. */
export const assessmentQuestions = localized((t) => {
  const { options, yesNo } = optionsIn(t);
  // Two questions depend on earlier ones: 5020 appears when 5010 is answered with Fair or Poor,
  // and 5040 when 5030 is answered with YES. The conditions name the link id as a string and the
  // codes in English for both languages, so renumbering a question or changing an answer means
  // changing its condition as well.
  return [
    ...notes(
      t("You may skip any question.", "Puede saltarse cualquier pregunta."),
      t("Thank you. A nurse will read your answers.", "Gracias. El personal de enfermería leerá sus respuestas."),
    ),
    {
      ...questionItem({
        linkId: 5010,
        text: t("How is your health in general?", "¿Cómo es su salud en general?"),
        isDropDown: true,
        options: options(2001, ["Very good", "Muy buena"], ["Good", "Buena"], ["Fair", "Regular"], ["Poor", "Mala"]),
      }),
      placeHolder: t("Choose one", "Elija una opción"),
    },
    questionItem({
      linkId: 5020,
      text: t("What troubles you?", "¿Qué le causa molestias?"),
      repeats: true,
      options: options(
        2011,
        ["Pain", "El dolor"],
        ["Sleep", "El sueño"],
        ["Breathing", "La respiración"],
        ["Mood", "El ánimo"],
      ),
      shownWhen: { number: 1, linkId: "5010", codes: ["Fair", "Poor"] },
    }),
    questionItem({
      linkId: 5030,
      text: t("Have you stayed in a hospital in the past year?", "¿Estuvo en el hospital en el último año?"),
      options: yesNo,
    }),
    questionItem({
      linkId: 5040,
      text: t("On what day did you leave the hospital?", "¿Qué día salió del hospital?"),
      shownWhen: { number: 2, linkId: "5030", codes: ["YES"] },
    }),
    freeText(t, 5050, t("What would you like to change about your health?", "¿Qué le gustaría cambiar de su salud?")),
    contactGroup(t, 5060),
  ];
});

/** Prepares the call with a pharmacist. */
export const reviewQuestions = localized((t) => [
  ...notes(
    t("Your answers help the pharmacist prepare.", "Sus respuestas ayudan al farmacéutico a prepararse."),
    t("Please have your medicines at hand for the call.", "Tenga sus medicamentos a la mano durante la llamada."),
  ),
  questionItem({
    linkId: 6010,
    text: t("Do you have side effects from a medicine?", "¿Algún medicamento le causa efectos secundarios?"),
    options: optionsIn(t).yesNo,
  }),
  freeText(t, 6020, t("What would you like to ask the pharmacist?", "¿Qué quiere preguntarle al farmacéutico?")),
  contactGroup(t, 6030),
]);
