/*
 * Drives the medical profile page through two unusable reads, a good one, a failed save and a
 * repeated save, with the network answers queued in order.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { inTurn, lostConnection } from "../../../testing/openScreen";
import { button, openProfile, press } from "../testing/openProfile";
import { MedicaidMedicalProfilePage } from "./MedicaidMedicalProfilePage";

/**
 * One allergy is on, one is off, and the only diagnosis is off. Switching Asthma on must therefore
 * send codes [4] and ["J4520"], without the 10 whose indicator is false.
 */
const onFile = {
  defaultAllergies: [
    { allergyCode: 4, allergyIndicator: true, allergyName: "Aspirin" },
    { allergyCode: 10, allergyIndicator: false, allergyName: "None" },
  ],
  defaultDiagnoses: [{ diagnosisCode: "J4520", diagnosisIndicator: false, diagnosisName: "Asthma" }],
  medicalProfileSetup: true,
};

test("nothing can be saved before a read has brought both lists; a failed save keeps the edits", async () => {
  // The first response arrives but lacks its allergies, and must lead to the same retry notice as
  // a lost connection.
  const { updates } = openProfile(<MedicaidMedicalProfilePage />, {
    GET_MEDICAL_PROFILES: inTurn({ ...onFile, defaultAllergies: null }, lostConnection, onFile),
    UPDATE_MEDICAL_PROFILE: inTurn(lostConnection, {}),
  });
  fireEvent.press(await screen.findByText("Try again"));
  await press("OK");
  expect(screen.queryByText("Allergies")).toBeNull();
  expect(button("Save")).toBeDisabled();

  fireEvent.press(screen.getByText("Try again"));
  await press(/^Health Conditions/);
  fireEvent(screen.getByRole("switch", { name: /Asthma/ }), "valueChange");
  await press("Save");
  await press("OK");
  expect(screen.queryByText(/is saved/)).toBeNull();
  await press("Save");
  await screen.findByText(/Your medical profile is saved/);
  // Index 1 is the second attempt, since the failed save is recorded too. It still carries the
  // Asthma edit.
  expect(updates()[1]).toEqual({ allergyCode: [4], diagnosisCode: ["J4520"] });
});
