/*
 * Reads a drug from the gateway's record; `sensitive` counts only where `isSensitive` gives no
 * flag, so false stands.
 */
import type { DrugInfo, ServerRecord } from "../../types";
import { asFlag, pickTexts } from "../readers";

export const readDrug = (dto: ServerRecord): DrugInfo => ({
  ...pickTexts(dto, "deaScheduling", "dosage", "form", "name", "ndcNumber"),
  controlledSubstance: asFlag(dto.controlledSubstance),
  isSensitive: asFlag(dto.isSensitive) ?? asFlag(dto.sensitive),
});
