/*
 * Turns one table of interests into a document per language, with the same codes and icons in
 * each.
 */
import { localized } from "../localized";

const interests: [code: string, english: string, spanish: string, icon: string][] = [
  ["E1", "Manage My Stress", "Manejar el estrés", "yoga"],
  ["P1", "Lose Weight", "Bajar de peso", "scale"],
  ["P2", "Eat Healthy", "Comer sano", "salad"],
  ["P3", "Get Active", "Moverme más", "sneaker"],
  ["P4", "Quit Smoking", "Dejar de fumar", "no-smoking"],
  ["P5", "Sleep Better", "Dormir mejor", "sleeping-in-bed"],
  ["P6", "Manage Chronic Pain", "Manejar el dolor crónico", "physical-therapy"],
  ["P7", "Increase Energy", "Tener más energía", "lightning-bolt"],
  ["EC1", "Manage Healthcare Costs", "Manejar los gastos médicos", "bank-cards"],
];

/**
 * The adobeTag is built from the English text without t, so P1 is tagged "Lose Weight Interest" in
 * the Spanish document too.
 */
export const interestsContent = localized((t) => ({
  interests: interests.map(([code, english, spanish, icon]) => ({
    code,
    value: t(english, spanish),
    icon,
    adobeTag: `${english} Interest`,
  })),
}));
