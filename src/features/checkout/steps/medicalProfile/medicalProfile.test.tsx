/*
 * Covers the medical-profile step twice: within a whole checkout, to follow the member from step
 * to step, and alone with mocked callbacks, to see exactly what it tells the page. Responses are
 * queued with `inTurn`, so the order of requests is part of each scenario.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { samplePrescription } from "../../../../gallery/samplePrescription";
import { inTurn, lostConnection, openScreen } from "../../../../testing/openScreen";
import { findEnabled, openCheckout, press } from "../../testing/openCheckout";
import { MedicaidMedicalProfiles } from "./MedicaidMedicalProfiles";

/**
 * The flag is the only difference between an incomplete and a complete profile here; the lists on
 * offer are the same.
 */
const profile = (medicalProfileSetup: boolean) => ({
  defaultAllergies: [
    { allergyCode: 4, allergyName: "Aspirin" },
    { allergyCode: 10, allergyName: "None" },
  ],
  defaultDiagnoses: [{ diagnosisCode: "J4520", diagnosisName: "Asthma" }],
  medicalProfileSetup,
});

test("the order goes on only once the profile is saved, and a failed save keeps the answers", async () => {
  const { bodiesOf } = openCheckout([samplePrescription("LIPITOR")], {
    GET_MEDICAL_PROFILES: inTurn(profile(false), profile(true)),
    UPDATE_MEDICAL_PROFILE: inTurn(lostConnection, {}),
  });
  await screen.findByText(/You can do this in Step 2\./);
  await press("Next");
  fireEvent.press(await screen.findByRole("button", { name: /Allergies/ }));
  // Nothing has been chosen yet, so the draft can't be saved. Switching on Aspirin is what enables
  // the button.
  expect(screen.getByRole("button", { name: "Next" })).toBeDisabled();
  fireEvent(screen.getByRole("switch", { name: "allergies, Aspirin" }), "valueChange");
  await press("Next");
  await press("OK");
  // The lost connection leaves the member on step 2, with the switch as they set it.
  screen.getByLabelText("Current step, 2 of 3: Medical Profile");

  await press("Next");
  await screen.findByText("Submit your order");
  // Aspirin's code is 4, and no condition was chosen. Two equal bodies prove that the second press
  // repeated the same answers without any new input.
  const body = { allergyCode: [4], diagnosisCode: [] };
  expect(bodiesOf("UPDATE_MEDICAL_PROFILE")).toEqual([body, body]);

  // The step is mounted anew and reads the second response, which is complete, so Next becomes
  // enabled without a single answer.
  await press("Back");
  await findEnabled("Next");
  await press("Back");
  await screen.findByText("2 Delivery Rd");
  expect(screen.queryByText(/You can do this in Step/)).toBeNull();
  await press("Next");
  await screen.findByText("Medical profile");
  // Still the two earlier requests: moving back and forth between the steps saves nothing.
  expect(bodiesOf("UPDATE_MEDICAL_PROFILE")).toHaveLength(2);
});

test("nothing is saved before a read has brought both lists, which a complete profile doesn't wait for", async () => {
  const props = { onDisabledContinue: jest.fn(), setOnPressNext: jest.fn(), setScreenLevelAlert: jest.fn() };
  const { sent } = openScreen(<MedicaidMedicalProfiles {...props} />, {
    GET_MEDICAL_PROFILES: inTurn(lostConnection, { medicalProfileSetup: true }, profile(true)),
  });
  // Calls the hook that the step registered at mount, as the page does at a press of Next.
  const pressNext = () => props.setOnPressNext.mock.calls[0][0]();
  await press("OK");
  // After the lost connection there is neither a draft nor a completed flag, so the hook refuses
  // and Next was never enabled.
  expect(await pressNext()).toBe(false);
  expect(props.onDisabledContinue).not.toHaveBeenCalledWith(false);
  // The second response has the flag but no lists. That is enough to go on, though there is
  // nothing to edit.
  fireEvent.press(screen.getByText("Try again"));
  await waitFor(() => expect(props.onDisabledContinue).toHaveBeenLastCalledWith(false));
  await waitFor(async () => expect(await pressNext()).toBe(true)); // the page keeps what it has read at its next redraw
  // Two reads and no update: both presses of Next were answered without sending anything.
  expect(sent.map(({ name }) => name)).toEqual(["GET_MEDICAL_PROFILES", "GET_MEDICAL_PROFILES"]);

  // The retry is still offered after the flag alone has arrived. The third response brings the
  // lists, and Next stays enabled.
  fireEvent.press(screen.getByText("Try again"));
  await screen.findByRole("button", { name: /Allergies/ });
  expect(props.onDisabledContinue).toHaveBeenLastCalledWith(false);
});
