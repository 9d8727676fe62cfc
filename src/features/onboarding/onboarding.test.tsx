import { act, fireEvent, screen } from "@testing-library/react-native";
import { openScreen } from "../../testing/openScreen";
import { isMedicaidOnboardingRequired, isPharmacyOnboardingRequired } from "./flags";
import { MedicaidAndPharmacyOnBoarding } from "./MedicaidAndPharmacyOnBoarding";
import { PharmacyOnBoarding } from "./PharmacyOnBoarding";

const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));

test("a link on a page leaves the introduction, which is still due", async () => {
  const { moves } = openScreen(<PharmacyOnBoarding />);
  press("Fill out your medical profile");
  expect(moves).toEqual(["showMedicalProfilesPressed"]);
  expect(await isPharmacyOnboardingRequired()).toBe(true);
});

test("leafing to the end closes both introductions for good", async () => {
  const { moves } = openScreen(<MedicaidAndPharmacyOnBoarding />);
  expect(screen.queryByRole("button", { name: "Previous" })).toBeNull();
  press("Next");
  press("Next");
  press("Previous");
  press("Next");
  press("Next");
  expect(moves).toEqual([]);
  press("Close");
  expect(moves).toEqual(["OnboardingClosed"]);
  await act(async () => {});
  expect([await isMedicaidOnboardingRequired(), await isPharmacyOnboardingRequired()]).toEqual([false, false]);
});
