/*
 * Gathers the description, noun and title of one list from two branches of the labels.
 */
import type { LabelTree } from "../../../labels/types";
import { ConditionListType } from "./profileDraft";

/** `noun` names the list inside a sentence. */
export function getListTexts({ pharmacy, profile }: LabelTree, type: ConditionListType) {
  const { conditions, listContent } = pharmacy.medicalConditionsList;
  const { allergiesDescription, conditionsDescription } = profile.medicalProfile;
  // Everything other than `ALLERGIES` gets the texts on health conditions, so a third type would
  // need a case here.
  return type === ConditionListType.ALLERGIES
    ? { description: allergiesDescription, noun: listContent.allergies, title: conditions.allergies.title }
    : {
        description: conditionsDescription,
        noun: listContent.healthConditions,
        title: conditions.healthConditions.title,
      };
}
