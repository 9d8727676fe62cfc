/*
 * Checks the landing page with features turned off: which entries disappear, that an emptied
 * section keeps its header, and where the remaining entries lead.
 */
import { screen, waitFor } from "@testing-library/react-native";
import { FeatureNames } from "../../../app/features/FeatureNames";
import { lostConnection } from "../../../testing/openScreen";
import { openProfile, press } from "../testing/openProfile";
import { MedicaidProfileLandingPage } from "./MedicaidProfileLandingPage";

test("without a pharmacy, payments and the medical profile are gone; an empty section keeps its title", async () => {
  // The last two are all the entries of the communication section. PHARMACY alone removes payments
  // and the medical profile.
  const off = [FeatureNames.PHARMACY, FeatureNames.CONTACT_INFO, FeatureNames.COMMUNICATION_PREFERENCES];
  // The logout request fails, and the logout move is still expected.
  const { moves } = openProfile(<MedicaidProfileLandingPage />, { LOGOUT: lostConnection }, { off });
  screen.getByRole("header", { name: "COMMUNICATION" });
  expect(screen.queryByText(/Payment|Medical|Contact|Preferences/)).toBeNull();
  await press("Your PCP Information");
  await press("Log Out");
  await waitFor(() => expect(moves).toEqual(["pcpInfoPressed", "logoutPressed"]));
});
