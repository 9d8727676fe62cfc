/*
 * Shows the parts of the medical profile and then the full page. The accordions work on a draft in
 * local state, while the full page reads its profiles from app state and so has to be given them
 * before it is mounted.
 */
import { useEffect, useState } from "react";
import { useAppContext } from "../../../app/base/AppContext";
import {
  ConditionAccordions,
  ProfileNotLoaded,
  startDraft,
  UnlistedConditionsNote,
} from "../../../features/common/medicalProfile";
import { MedicalProfile } from "../../../features/common/medicalProfile/MedicalProfile";
import { NO_KNOWN_DRUG_ALLERGY_CODE } from "../../../types";
import type { Exhibits } from "../../Exhibit";

/**
 * Each name doubles as its code, so names within one list must differ. Every condition starts as
 * answered with false.
 */
const toConditions = (...names: string[]) => names.map((name) => ({ answer: false, code: name, name }));

const profile = {
  allergies: [{ code: NO_KNOWN_DRUG_ALLERGY_CODE }, ...toConditions("Penicillin", "Aspirin", "Sulfa")],
  diagnoses: toConditions("Asthma", "Diabetes", "High blood pressure"),
};

function Accordions() {
  // The draft is taken from the profile on the first render only; later edits replace it through
  // onChange.
  const [draft, setDraft] = useState(startDraft(profile));
  return <ConditionAccordions draft={draft} onChange={setDraft} />;
}

function ReviewPage() {
  const { appStateActions } = useAppContext();
  const [isReady, setReady] = useState(false);
  // Fills the store first and sets isReady once that has resolved, so MedicalProfile never mounts
  // without these profiles. Both members share the same conditions and differ in name and
  // memberUid.
  useEffect(() => {
    const family = ["Maria", "Theo"].map((firstName) => ({
      ...profile,
      memberDetails: { firstName, lastName: "Lopez" },
      memberUid: firstName,
    }));
    appStateActions.medicalProfiles.setMedicalProfiles(family).then(() => setReady(true));
  }, [appStateActions]);
  // Until then the value is false, which React renders as nothing.
  return isReady && <MedicalProfile hideHeader={false} />;
}

export const medicalProfile: Exhibits = {
  ConditionAccordions: Accordions,
  UnlistedConditionsNote: () => <UnlistedConditionsNote />,
  ProfileNotLoaded: () => <ProfileNotLoaded onPressRetry={() => {}} />,
  "MedicalProfile, with SmallHeader": ReviewPage,
};
