/*
 * Writes the questions of a check-in after a hospital stay, through localized, as a flat list in
 * the order of asking. Each question is described by a small object and built by questionItem,
 * while optionsIn supplies the answer choices in the language of t. Some questions depend on an
 * earlier one: their shownWhen names that question's linkId and the answer codes that count.
 * Choices used in more than one place are therefore made first, so that questions and conditions
 * refer to the same codes.
 */
import { localized } from "../localized";
import { optionsIn, questionItem } from "./questionItem";

/**
 * Runs with one translator at a time, so nothing made in here, choices included, is shared between
 * languages.
 */
export const dischargeQuestions = localized((t) => {
  // Bound to t here, so the calls to options below pass pairs of English and Spanish and need no
  // translator.
  const { options, yesNo } = optionsIn(t);
  // Spreading makes a new list and leaves yesNo as it is, which matters because other questions
  // use yesNo without the third choice.
  const yesNoUnsure = [...yesNo, ...options(20, ["I am not sure", "No lo sé"])];
  // Kept in a constant because question 4653 takes codes from it. The order counts: the first two
  // choices are the ones that lead to that question, so a choice added at the top would change
  // when it is shown.
  const understood = options(
    1163,
    ["Not at all", "Nada"],
    ["Only in part", "Solo en parte"],
    ["Mostly", "Casi todo"],
    ["Completely", "Todo"],
    ["I got no instructions", "No recibí instrucciones"],
  );
  // Shared by the four questions on new medicines, 4655, 4657, 4659 and 4661, so they all hang on
  // a YES to question 4654. The linkId is a string here, although questionItem is given numbers;
  // both must be changed together.
  const withNewMedicine = { number: 2, linkId: "4654", codes: ["YES"] };

  return [
    questionItem({
      linkId: 4650,
      required: true,
      text: t("On what day did you leave the hospital?", "¿Qué día salió del hospital?"),
    }),
    questionItem({
      linkId: 4651,
      text: t(
        "How long before your stay did you start to feel unwell?",
        "¿Cuánto tiempo antes de su hospitalización empezó a sentirse mal?",
      ),
      options: options(
        1159,
        ["The same day", "El mismo día"],
        ["A few days", "Unos días"],
        ["A week or more", "Una semana o más"],
        ["My stay was planned", "Mi hospitalización estaba programada"],
      ),
    }),
    questionItem({
      linkId: 4652,
      text: t(
        "How well do you understand the instructions for your care at home?",
        "¿Cuánto entiende de las instrucciones para cuidarse en casa?",
      ),
      options: understood,
    }),
    questionItem({
      linkId: 4653,
      text: t(
        "Which parts would you like a nurse to explain?",
        "¿Qué partes quiere que le explique el personal de enfermería?",
      ),
      repeats: true,
      options: options(
        1168,
        ["My condition", "Mi enfermedad"],
        ["Medicines", "Medicamentos"],
        ["Food and drink", "Comidas y bebidas"],
        ["Activity and rest", "Actividad y descanso"],
        ["Wound care ", "Cuidado de heridas"],
        ["Medical equipment", "Equipo médico"],
        ["Warning signs", "Señales de alarma"],
        ["Follow-up visits", "Citas de seguimiento"],
        ["Whom to call", "A quién llamar"],
        ["Something else", "Otra cosa"],
      ),
      shownWhen: { number: 1, linkId: "4652", codes: understood.slice(0, 2).map(({ code }) => code) },
    }),
    questionItem({
      linkId: 4654,
      text: t("Were you given new medicines when you left?", "¿Le recetaron medicamentos nuevos al salir?"),
      options: yesNo,
    }),
    questionItem({
      linkId: 4655,
      text: t("Have you picked up all of your new medicines?", "¿Ya recogió todos sus medicamentos nuevos?"),
      options: yesNoUnsure,
      shownWhen: withNewMedicine,
    }),
    questionItem({
      linkId: 4657,
      text: t("Are you taking them the way the label says?", "¿Los está tomando como dice la etiqueta?"),
      options: yesNoUnsure,
      shownWhen: withNewMedicine,
    }),
    questionItem({
      linkId: 4659,
      text: t("Would you like to talk with a pharmacist about them?", "¿Quiere hablar de ellos con un farmacéutico?"),
      options: yesNo,
      shownWhen: withNewMedicine,
    }),
    questionItem({
      linkId: 4661,
      text: t(
        "Does anything make it hard to take your medicines?",
        "¿Hay algo que le dificulte tomar sus medicamentos?",
      ),
      repeats: true,
      options: options(
        1178,
        ["The cost", "El costo"],
        ["Side effects", "Los efectos secundarios"],
        ["Getting to the pharmacy", "Llegar a la farmacia"],
        ["Remembering them", "Acordarme de tomarlos"],
        ["Reading the labels", "Leer las etiquetas"],
        ["Nothing", "Nada"],
      ),
      shownWhen: withNewMedicine,
    }),
    questionItem({
      linkId: 4663,
      text: t("Do you have a follow-up visit with your doctor?", "¿Tiene una cita de seguimiento con su médico?"),
      options: yesNo,
    }),
    questionItem({
      linkId: 4664,
      text: t("On what day is your follow-up visit?", "¿Qué día es su cita de seguimiento?"),
      shownWhen: { number: 3, linkId: "4663", codes: ["YES"] },
    }),
    questionItem({
      linkId: 4666,
      text: t("Is there someone who can help you at home?", "¿Hay alguien que pueda ayudarle en casa?"),
      options: [...yesNo, ...options(20, ["I do not need help", "No necesito ayuda"])],
    }),
    questionItem({
      linkId: 4667,
      text: t("Which services do you get at home now?", "¿Qué servicios recibe en casa ahora?"),
      repeats: true,
      options: options(
        1187,
        ["Nurse visits", "Visitas de enfermería"],
        ["Physical therapy", "Fisioterapia"],
        ["Help with bathing or dressing", "Ayuda para bañarme o vestirme"],
        ["Delivered meals", "Comidas a domicilio"],
        ["Medical supplies", "Suministros médicos"],
        ["Rides to visits", "Transporte a las citas"],
        ["None of these", "Ninguno de estos"],
      ),
    }),
  ];
});
