/*
 * Opens `MedicaidPCPInfo` with a provider in the member's profile and checks where its links lead
 * and what remains when a required value is empty. Links and alerts are spied on, so nothing is
 * really dialled and their arguments can be compared.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { alert } from "../../../platform/alert";
import { links } from "../../../platform/links";
import { openProfile } from "../testing/openProfile";
import { MedicaidPCPInfo } from "./MedicaidPCPInfo";

/**
 * Nine digits in the zip code make its trimming to five visible.
 */
const provider = {
  address: { city: "Ames", state: "IA", streetAddress1: "1 Elm St", zipCode: "500101234" },
  name: "Elm Clinic",
  phoneExtension: "12",
  phoneNumber: "5155550142",
};

const open = (primaryProviderInfo: typeof provider) =>
  openProfile(<MedicaidPCPInfo />, {}, { state: { memberProfile: { primaryProviderInfo } } });

test("the number is dialled without its extension; an address that isn't found is reported", async () => {
  const openLink = jest.spyOn(links, "open").mockResolvedValue();
  const showAlert = jest.spyOn(alert, "show").mockResolvedValue();
  open(provider);
  fireEvent.press(screen.getByText("(515) 555-0142 x 12"));
  await waitFor(() => expect(openLink).toHaveBeenCalledWith("tel:15155550142"));
  fireEvent.press(screen.getByText("1 Elm St\nAmes, IA 50010"));
  await waitFor(() => expect(showAlert).toHaveBeenCalledWith("Unable to open map", "", "OK"));
});

// Each row blanks one required value of the complete provider. `/Elm/` matches both the clinic's
// name and its street, so finding neither shows that no partial data is drawn.
test.each([
  ["a number", { phoneNumber: "" }],
  ["an address", { address: { city: "", state: "", streetAddress1: "", zipCode: "" } }],
])("a provider without %s is unavailable, and can still be changed", (_, missing) => {
  const { moves } = open({ ...provider, ...missing });
  screen.getByText("PCP information unavailable");
  expect(screen.queryByText(/Elm/)).toBeNull();
  fireEvent.press(screen.getByRole("link", { name: "How do I change my PCP?" }));
  expect(moves).toEqual(["changePCPPressed"]);
});
