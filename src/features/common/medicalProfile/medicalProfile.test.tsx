/*
 * Tests the medical profile at three levels: the draft functions alone, the switches under a small
 * owner, and the page with scripted network answers. The first level runs presses as plain
 * functions and compares the codes to send; the other two press what is on the screen, so they
 * also cover how drafts travel between a component and its owner.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { useState } from "react";
import { inTurn, openScreen, Refusal } from "../../../testing/openScreen";
import { renderInApp } from "../../../testing/renderInApp";
import { NO_KNOWN_DIAGNOSIS_CODE } from "../../../types";
import { ConditionAccordions, canSaveDraft, type ProfileDraft, startDraft, toUpdateRequest } from ".";
import { MedicalProfile } from "./MedicalProfile";
import { ConditionListType, chooseNone, toggleCondition } from "./profileDraft";

const { ALLERGIES, HEALTH_CONDITIONS } = ConditionListType;

/**
 * Each list begins with its none entry. Sulfa stands before Aspirin so that the stored order and
 * the alphabetical one differ.
 */
const profile = {
  allergies: [
    { code: "10", name: "No known allergy" },
    { code: "2", name: "Sulfa" },
    { code: "1", name: "Aspirin" },
  ],
  diagnoses: [
    { code: NO_KNOWN_DIAGNOSIS_CODE, name: "None" },
    { code: "J45", name: "Asthma" },
  ],
};

/**
 * Conditions are picked by position, so Asthma and Sulfa must stay second in their lists.
 */
const presses = {
  asthma: (draft: ProfileDraft) => toggleCondition(draft, HEALTH_CONDITIONS, draft.profile.diagnoses[1]),
  noAllergy: (draft: ProfileDraft) => chooseNone(draft, ALLERGIES),
  noCondition: (draft: ProfileDraft) => chooseNone(draft, HEALTH_CONDITIONS),
  sulfa: (draft: ProfileDraft) => toggleCondition(draft, ALLERGIES, draft.profile.allergies[1]),
};

// Asthma alone shows what `isCompleted` changes: a completed profile also sends "10", the none
// entry for allergies, and can be saved, while a new one sends only "J45" and can't. Sulfa pressed
// twice ends as None, which still counts as an answer.
test.each<[isCompleted: boolean, (keyof typeof presses)[], codes: string[], canSave: boolean]>([
  [true, [], [], false],
  [true, ["asthma"], ["10", "J45"], true],
  [false, ["asthma"], ["J45"], false],
  [false, ["noCondition"], [NO_KNOWN_DIAGNOSIS_CODE], false],
  [false, ["asthma", "noAllergy"], ["10", "J45"], true],
  [false, ["noAllergy", "sulfa"], ["2"], true],
  [false, ["sulfa", "sulfa"], ["10"], true],
  [false, ["sulfa", "noCondition", "asthma"], ["2", "J45"], true],
  [false, ["sulfa", "asthma", "noAllergy", "noCondition"], ["10", NO_KNOWN_DIAGNOSIS_CODE], true],
])("completed: %s, pressed: %j, gives %j and can be saved: %s", (isCompleted, pressed, codes, canSave) => {
  // Each press starts from the draft that the press before it returned.
  const draft = pressed.reduce((before, name) => presses[name](before), startDraft({ ...profile, isCompleted }));
  // A list missing from the request counts as empty. Allergies come first, as in the table's
  // codes.
  const { allergies = [], diagnoses = [] } = toUpdateRequest(draft);
  expect([...allergies, ...diagnoses].map(({ code }) => code)).toEqual(codes);
  expect(canSaveDraft(draft)).toBe(canSave);
});

/**
 * `findByRole` waits for the button, so `press` also waits for a screen that is still on its way.
 */
const button = (name: string | RegExp) => screen.findByRole("button", { name });
const press = async (name: string | RegExp) => fireEvent.press(await button(name));

/**
 * Holds the draft for the accordions; without an owner that passes it back, no switch would
 * change.
 */
function Switches() {
  const [draft, setDraft] = useState(startDraft(profile));
  return <ConditionAccordions draft={draft} onChange={setDraft} />;
}

test("the switches stand in alphabetical order under None, and a closed section names what is on", async () => {
  renderInApp(<Switches />);
  await press(/^Allergies/);
  const switches = screen.getAllByRole("switch");
  // The state of a switch is in `value` or in `on`, depending on the platform's host element.
  expect(switches.map(({ props }) => [props.accessibilityLabel, props.value ?? props.on])).toEqual([
    ["allergies, None", false],
    ["allergies, Aspirin", false],
    ["allergies, Sulfa", false],
  ]);
  // Leaves out None, the first switch, and turns on Aspirin and then Sulfa.
  for (const row of switches.slice(1)) fireEvent(row, "valueChange");
  await press(/^Allergies/);
  // The names follow the order in `profile`, not that of the presses.
  expect(screen.getByText("Sulfa, Aspirin")).toBeTruthy();

  await press(/^Allergies/);
  // None turns both allergies off. The summary then shows the entry's own name, because it differs
  // from the label "None".
  fireEvent(screen.getByRole("switch", { name: "allergies, None" }), "valueChange");
  await press(/^Allergies/);
  expect(screen.getByText("No known allergy")).toBeTruthy();
});

test("the review's page saves nothing before it has a profile and an answer on allergies, and closes after the save", async () => {
  // Each endpoint refuses once and then answers, so the test goes through a retry of the load and
  // of the save.
  const answers = {
    GET_MEDICAL_PROFILES: inTurn(new Refusal("500"), {
      defaultAllergies: [{ allergyCode: 10, allergyName: "None" }],
      defaultDiagnoses: [{ diagnosisCode: "J45", diagnosisName: "Asthma" }],
    }),
    UPDATE_MEDICAL_PROFILE: inTurn(new Refusal("500"), {}),
  };
  // Although the app state holds this profile, the page has nothing to edit from it and starts a
  // load.
  const partial = { allergies: [], diagnoses: [], isCompleted: true, isPartial: true };
  const { moves, sent } = openScreen(<MedicalProfile />, answers, ({ appStateActions }) => {
    appStateActions.medicalProfiles.setMedicalProfiles([partial]);
  });
  await press("OK");
  expect(await button("Save")).toBeDisabled();
  await press("Try again");
  await press(/^Health Conditions/);
  // A condition without an answer on allergies counts as an edit, which brings up the reminder and
  // keeps Save disabled.
  fireEvent.press(screen.getByRole("checkbox", { name: "Asthma" }));
  expect(screen.getByText("To save, select your allergies or None.")).toBeTruthy();
  expect(await button("Save")).toBeDisabled();

  await press(/^Allergies/);
  fireEvent.press(screen.getByRole("radio", { name: /allergies, None/ }));
  await press("Save");
  await press("OK");
  // The refused save must leave the page open; only the second one goes back.
  expect(moves).toEqual([]);
  await press("Save");
  await waitFor(() => expect(moves).toEqual(["back"]));
  // Expected twice, since the refused save had sent the same body. Requests without a record are
  // dropped by the `flatMap`.
  const body = { allergyCode: [10], diagnosisCode: ["J45"] };
  expect(sent.flatMap(({ record }) => record ?? [])).toEqual([body, body]);
});
