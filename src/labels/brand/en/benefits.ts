/*
 * Builds the English benefit texts, short ones for the carousel and longer ones for the main page.
 * Both sets hold the same four kinds of benefit, each with one title and a content map keyed by
 * state or by state and plan. The maps come from sameText, which repeats one sentence for a list
 * of keys, with Texas plan entries added after it.
 */
import { memberWebsite } from "../../contacts";
import type { KeyedTexts } from "../../KeyedTexts";
import { allStates, sameText, statesWithDental } from "../benefitTexts";

interface BenefitTexts {
  /**
   * A key with no entry has no text: dental, for instance, has none for IA or TX_VODU_PERINATE.
   */
  content: KeyedTexts;
  title: string;
}

/**
 * Later entries win in a spread, so the TX_VODU lines must stay below sameText to hold if that key
 * ever joins a shared list. Dental ends up with nine keys, eight shared and one added.
 */
const carousel: Record<"dental" | "medical" | "pharmacy" | "vision", BenefitTexts> = {
  dental: {
    content: {
      ...sameText(statesWithDental, "Checkups, cleanings and other dental care"),
      TX_VODU: "Dental checkups and cleanings for your child",
    },
    title: "Dental Benefits",
  },
  medical: {
    content: {
      ...sameText(allStates, "Doctor visits, hospital care, lab tests and more"),
      TX_VODU: "Checkups, shots, sick visits and hospital care for your child",
      TX_VODU_PERINATE: "Care for you and your baby before and after birth",
    },
    title: "Medical Benefits",
  },
  pharmacy: {
    content: sameText([...allStates, "TX_VODU", "TX_VODU_PERINATE"], "Prescription drugs from pharmacies in your plan"),
    title: "Pharmacy Benefits",
  },
  vision: {
    content: {
      ...sameText(allStates, "Eye exams and glasses"),
      TX_VODU: "Eye exams and glasses for your child",
    },
    title: "Vision Benefits",
  },
};

/**
 * Typed after carousel, so a kind of benefit added there must be added here too. Keep the keys of
 * each content map alike in both.
 */
const mainPage: typeof carousel = {
  dental: {
    content: {
      ...sameText(
        statesWithDental,
        "Your plan covers dental care such as checkups and cleanings. Your member handbook tells what is covered at your age.",
      ),
      TX_VODU: "Your child's plan covers dental care such as checkups, cleanings and fillings.",
    },
    title: "Dental",
  },
  medical: {
    content: {
      ...sameText(
        allStates,
        "Your plan covers doctor visits, hospital care, lab tests, shots and more. Some care needs our approval first.",
      ),
      TX_VODU:
        "Your child's plan covers checkups, shots, sick visits, hospital care and more. Some care needs our approval first.",
      TX_VODU_PERINATE:
        "Your plan covers checkups while you are pregnant, the birth of your baby and visits after the birth.",
    },
    title: "Medical",
  },
  pharmacy: {
    content: sameText(
      [...allStates, "TX_VODU", "TX_VODU_PERINATE"],
      "Your plan covers prescription drugs on our drug list. Use a pharmacy in your plan and show your ID card.",
    ),
    title: "Pharmacy",
  },
  vision: {
    content: {
      ...sameText(
        allStates,
        "Your plan covers eye care such as exams and glasses. Your member handbook tells what is covered at your age.",
      ),
      TX_VODU: "Your child's plan covers eye exams and glasses.",
    },
    title: "Vision",
  },
};

export const benefits = {
  carousel,
  headerSection: {
    header: "What you get with Zelbrona",
    subheaderLink: memberWebsite,
  },
  mainPage,
};
