/*
 * Checks the introductions through the buttons a member presses, comparing the recorded `moves`
 * and the flags read back from storage. One test leaves by a link and expects the flag to stay
 * due; the other leafs to the end, closes, and expects both flags to be cleared.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { accessibility } from "../../platform/accessibility";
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

test("leafing to the end reads each page aloud and closes both introductions for good", async () => {
  // The mock keeps the calls, from which the test below reads the order of the pages.
  const announce = jest.spyOn(accessibility, "announce").mockReturnValue(undefined);
  const { moves } = openScreen(<MedicaidAndPharmacyOnBoarding />);
  expect(screen.queryByRole("button", { name: "Previous" })).toBeNull();
  press("Next");
  press("Next");
  press("Previous");
  press("Next");
  press("Next");
  expect(moves).toEqual([]);
  // The first line of each announced text is the page's title.
  const titles = announce.mock.calls.map(([text]) => text.split("\n")[0]);
  const [refill, menu, care] = ["Refill and renew your medications", "Menu bar on every screen", "Find care"];
  // The five presses lead to pages two, three, two, three and four, hence this order. The opening
  // page is not in the list, since announcements come from leafing.
  expect(titles).toEqual([refill, menu, refill, menu, care]);
  press("Close");
  expect(moves).toEqual(["OnboardingClosed"]);
  // The setters return no promise to wait for, so this lets the pending writes settle before the
  // flags are read.
  await act(async () => {});
  expect([await isMedicaidOnboardingRequired(), await isPharmacyOnboardingRequired()]).toEqual([false, false]);
});
