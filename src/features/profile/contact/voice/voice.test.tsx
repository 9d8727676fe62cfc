/*
 * Covers the list of voice numbers, the pharmacy's sheet and the account's form, from the typed
 * text to the request that is sent. The preferences come from the server's answers in the list
 * tests and from a prepared state in the form tests.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { FeatureNames } from "../../../../app/features/FeatureNames";
import { inTurn, lostConnection } from "../../../../testing/openScreen";
import { MemberPreferences } from "../../../../types";
import { button, field, openProfile, press, type, waitForSheetToClose } from "../../testing/openProfile";
import { MedicaidContactInfoEditVoiceNumbers } from "./AccountVoiceNumber";
import { ContactInfoVoiceNumbers } from "./ContactInfoVoiceNumbers";

const ACCOUNT = "Account Voice Number";
const PHARMACY = "Pharmacy Voice Number";

const onFile = (account?: string, pharmacy?: string) => ({
  pharmacyContactDetail: { phoneNumber: pharmacy },
  zuvContactDetail: { phoneNumber: account },
});

test("the list reads again when the member comes back from the account's form", async () => {
  // The first read finds no number and the second finds one, so the Add entry can turn into an
  // edit entry only if coming back reads again.
  const answers = { GET_MEMBER_PREFERENCES: inTurn(onFile(), onFile("4045550111")) };
  // PHARMACY stays on: one of the two features being off is enough to hide the pharmacy's number.
  const { comeBack, moves } = openProfile(<ContactInfoVoiceNumbers />, answers, { off: [FeatureNames.PHARMACY_PBM] });
  expect(screen.queryByText(/pharmacy voice/i)).toBeNull();
  await press("Add Account Voice Number");
  comeBack();
  await press(/^\(404\) 555-0111/);
  expect(moves).toEqual(["addVoiceNumbersPressed", "editVoiceNumbersPressed"]);
});

test("the pharmacy's number is tested and sent as digits, and read back", async () => {
  // The three reads are the first load, the reload that fails after the first save, and the reload
  // after the second save.
  const { updates } = openProfile(<ContactInfoVoiceNumbers />, {
    GET_MEMBER_PREFERENCES: inTurn(onFile("", "4045550122"), lostConnection, onFile("", "4045551234")),
  });
  await press(/^\(404\) 555-0122/);
  // The number on file is valid, but nothing has been typed yet.
  expect(button("Save")).toBeDisabled();
  // As long as a full formatted number, 14 characters, but with nine digits. A check of the length
  // alone would let it through.
  type(PHARMACY, "(404) 555-123.");
  expect(button("Save")).toBeDisabled();
  type(PHARMACY, "14045551234");
  await press("Save");
  await press("OK");
  // Hidden elements are searched too, so a banner on the page behind the sheet would also be
  // found.
  expect(screen.queryByText(/You updated/, { includeHiddenElements: true })).toBeNull();

  await press("Save");
  await waitForSheetToClose();
  screen.getByText(/You updated a Pharmacy Voice Number/);
  screen.getByText("(404) 555-1234");
  // The leading 1 of the typed "14045551234" is gone.
  expect(updates()[0]).toEqual({ optIn: true, pharmacyContactDetail: { phoneNumber: "4045551234" } });
});

describe("the account's form", () => {
  const state = { memberPreferences: new MemberPreferences([], {}, { phoneNumber: "4045550111" }) };
  const open = () => openProfile(<MedicaidContactInfoEditVoiceNumbers />, {}, { state });

  test("saves without opting in", async () => {
    const { moves, pressBack, updates } = open();
    expect(field(ACCOUNT)).toHaveDisplayValue("(404) 555-0111");
    type(ACCOUNT, "4045550199");
    await press("Save");
    await screen.findByText(/You have updated your account voice number/);
    expect(updates()).toEqual([
      { optIn: false, pharmacyContactDetail: null, zuvContactDetail: { phoneNumber: "4045550199" } },
    ]);
    // Back leaves without a question, because the save cleared the unsaved flag.
    pressBack();
    expect(moves).toEqual(["voiceNumbersPressed"]);
  });

  // The second number has 155 after the area code, which makes it invalid. Leaving the field then
  // clears the unsaved flag, and back navigates at once. The first number is valid, so the
  // question holds the member on the page and no move is recorded.
  test.each([
    ["4045550199", []],
    ["4041550199", ["voiceNumbersPressed"]],
  ])("asks before leaving %s only when it is valid", (number, expected) => {
    const { moves, pressBack } = open();
    type(ACCOUNT, number);
    fireEvent(field(ACCOUNT), "blur");
    pressBack();
    expect(moves).toEqual(expected);
  });
});
