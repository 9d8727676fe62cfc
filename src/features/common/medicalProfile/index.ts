export { Accordion } from "./Accordion";
export { ConditionAccordions } from "./ConditionAccordions";
export { MedicalConditionsList } from "./MedicalConditionsList";
export { ProfileNotLoaded } from "./ProfileNotLoaded";
export { canSaveDraft, openDraft, type ProfileDraft, startDraft, toUpdateRequest } from "./profileDraft";
export { SmallHeader } from "./SmallHeader";
export { UnlistedConditionsNote } from "./UnlistedConditionsNote";
