/*
 * Checks what the contact pages, and one page of preferences, show when a request fails: a message
 * with a retry, and nothing that could overwrite data the member hasn't seen. It also covers a
 * failed reload, which must keep the earlier data, and a profile that isn't there yet.
 */
import { screen } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { inTurn, lostConnection } from "../../../testing/openScreen";
import { MemberMaterials } from "../preferences/topicPages";
import { openProfile, press } from "../testing/openProfile";
import { MedicaidContactInfoPhysicalAddresses } from "./addresses/MedicaidContactInfoPhysicalAddresses";
import { MedicaidContactInfoEmailAddresses } from "./email/MedicaidContactInfoEmailAddresses";
import { ContactInfoAccountRecovery } from "./recovery/ContactInfoAccountRecovery";
import { ContactInfoVoiceNumbers } from "./voice/ContactInfoVoiceNumbers";

const address = { city: "Omaha", state: "NE", streetAddress1: "1 Elm St", zipCode: "68102" };
/**
 * One answer for three of the pages below: e-mail, voice numbers and member materials each read
 * their own part.
 */
const preferences = {
  communicationPreferences: [{ methods: ["MAIL"], type: "MEMBERSHIP_MATERIALS" }],
  zuvContactDetail: { email: "ana@example.com", phoneNumber: "4045550111" },
};
const profile = { accountRecoveryNumber: { phoneNumber: "4045550122" }, addresses: { home: address } };

// Each row holds a page, the request that fails the first time, its answer the second time, and a
// text that appears only once that answer is shown. The number "4045550111", for one, appears as
// "(404) 555-0111".
test.each<[ReactElement, string, unknown, RegExp]>([
  [<MedicaidContactInfoEmailAddresses key="" />, "GET_MEMBER_PREFERENCES", preferences, /^ana@example.com/],
  [<ContactInfoVoiceNumbers key="" />, "GET_MEMBER_PREFERENCES", preferences, /^\(404\) 555-0111/],
  [<ContactInfoAccountRecovery key="" />, "GET_MEMBER_PROFILE", profile, /^\(404\) 555-0122/],
  [
    <MedicaidContactInfoPhysicalAddresses key="" />,
    "GET_ADDRESSES",
    [{ ...address, addressType: "ALTERNATE_ADDRESS" }],
    /^1 Elm St/,
  ],
  [<MemberMaterials key="" />, "GET_MEMBER_PREFERENCES", preferences, /Mail/],
])("%#: what failed to load can't be added or replaced", async (page, request, answer, loaded) => {
  // An empty object counts as a loaded profile without addresses. Left undefined, it would give
  // the physical addresses page a second "Try again", and the press below would be ambiguous.
  const state = { memberProfile: { addresses: {} } };
  openProfile(page, { [request]: inTurn(lostConnection, answer) }, { state });
  await press("OK");
  await screen.findByText(/^We couldn't load your/);
  // An add link here would pass off an address that failed to load as one that doesn't exist.
  expect(screen.queryByText(/^Add |Save/)).toBeNull();
  await press("Try again");
  await screen.findByText(loaded);
});

test("a reload that fails leaves what was shown", async () => {
  const answers = { GET_MEMBER_PREFERENCES: inTurn(preferences, lostConnection) };
  const { comeBack } = openProfile(<MedicaidContactInfoEmailAddresses />, answers);
  await screen.findByText("ana@example.com");
  // Coming back to the page loads again, and this time the connection is lost.
  comeBack();
  await press("OK");
  screen.getByText("ana@example.com");
});

test("home and mailing address aren't missing while the profile hasn't been loaded", async () => {
  // The delivery addresses load as an empty list, so the one "Try again" belongs to the profile.
  openProfile(<MedicaidContactInfoPhysicalAddresses />, { GET_ADDRESSES: [], GET_MEMBER_PROFILE: profile });
  expect(screen.queryByText(/address on file/)).toBeNull();
  await press("Try again");
  await screen.findByText("1 Elm St\nOmaha NE, 68102");
  // Only now is this known: the loaded profile has a home address and no mailing address.
  screen.getByText("No mailing address on file");
});
