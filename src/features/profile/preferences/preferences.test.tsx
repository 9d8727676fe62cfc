/*
 * Exercises the menu, a plan page and the pharmacy pages as a member would, against queued network
 * answers. Assertions cover what is on screen, the navigation moves with their parameters, and the
 * update bodies in the form in which they are sent.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { FeatureNames } from "../../../app/features/FeatureNames";
import { CommunicationPreferencesActions } from "../../../navigation/actions";
import { inTurn, lostConnection } from "../../../testing/openScreen";
import { button, field, openProfile, press, type } from "../testing/openProfile";
import { CommunicationPreferences } from "./CommunicationPreferences";
import { MemberMaterials, OrderStatus, PaymentNotifications } from "./topicPages";

/**
 * Builds a response with one preference and an address but no phone number. The response calls the
 * address email, while the pages receive it as emailAddress.
 */
const onFile = (type: string, ...methods: string[]) => ({
  communicationPreferences: [{ methods, type }],
  pharmacyContactDetail: { email: "rx@example.com" },
});
const ORDERS = "PHARMACY_ORDER_STATUSES";
/**
 * No value goes with the event, because the page works out the new state from its own list of
 * methods.
 */
const toggle = (name: string) => fireEvent(screen.getByRole("switch", { name }), "valueChange");

describe("the menu", () => {
  test("shows the methods, and hands on only those that the app knows", async () => {
    // With both plan features off, the plan section has no rows left and its title must go too.
    const off = [FeatureNames.MEMBER_MATERIALS, FeatureNames.EXPLANATION_OF_BENEFITS];
    // PIGEON is not a known method. It must be missing from the subtext and from the parameters,
    // while the order of the other two is kept.
    const answers = { GET_MEMBER_PREFERENCES: onFile(ORDERS, "PHONE", "PIGEON", "EMAIL") };
    const { paramsOf } = openProfile(<CommunicationPreferences />, answers, { off });
    fireEvent.press(await screen.findByText("Phone, Email"));
    // Order status is the one pharmacy topic on file, so the other three rows show the prompt.
    expect(screen.getAllByText("Select an Option")).toHaveLength(3);
    expect(screen.queryByText("ABOUT YOUR PLAN")).toBeNull();
    expect(paramsOf(CommunicationPreferencesActions.ORDER_STATUS_PRESSED)).toEqual({
      preferences: ["PHONE", "EMAIL"],
      preferenceSettings: { emailAddress: "rx@example.com" },
    });
  });

  test("after a failed read, a pharmacy row opens its page only with a new response", async () => {
    // The answers serve, in order, the first focus, the return to the screen, the first press on
    // the row and the second press.
    const { comeBack, moves, paramsOf } = openProfile(<CommunicationPreferences />, {
      GET_MEMBER_PREFERENCES: inTurn(onFile(ORDERS, "EMAIL"), lostConnection, lostConnection, onFile(ORDERS, "PHONE")),
    });
    await screen.findByText("Email");
    comeBack();
    await press("OK");
    await press(/^Order Status/);
    await press("OK");
    // The row still shows "Email" from the first read, but that response must not be handed on, so
    // the failed press opens nothing.
    expect(moves).toEqual([]);
    await press(/^Order Status/);
    await waitFor(() => expect(moves).toHaveLength(1));
    // PHONE comes from the fourth answer, which proves that the page starts from the new response
    // and not from the one still on screen.
    expect(paramsOf(CommunicationPreferencesActions.ORDER_STATUS_PRESSED)).toMatchObject({ preferences: ["PHONE"] });
  });
});

test("giving up paper is confirmed once", async () => {
  const type = "MEMBERSHIP_MATERIALS";
  const { moves, pressBack, updates } = openProfile(<MemberMaterials />, {
    GET_MEMBER_PREFERENCES: onFile(type, "MAIL"),
  });
  const chooseEmail = () => fireEvent.press(screen.getByRole("radio", { name: /Email/ }));
  await screen.findByRole("radio", { name: /^Selected.* Mail/i });
  expect(button("Save")).toBeDisabled();
  chooseEmail();
  // Going back with an unsaved choice raises a question first. Declining it keeps the page and the
  // choice, so Save can follow directly.
  pressBack();
  await press("No, Go Back");
  await press("Save");
  // Refuses the paperless question. No update may have been sent up to here.
  await press("Cancel");
  expect(updates()).toEqual([]);

  await press("Save");
  await press("Yes, Go Paperless");
  await screen.findByText(/preferences are saved/);
  // Email is on file by now, so the second save must finish without the question. The test presses
  // no dialog button in between, and would wait in vain if one appeared.
  chooseEmail();
  await press("Save");
  await screen.findByText(/preferences are saved/);
  // A plan page sends no contact details, which shows as null in the body.
  const body = { communicationPreference: { methods: ["EMAIL"], type }, optIn: true, pharmacyContactDetail: null };
  expect(updates()).toEqual([body, body]);
  // The save has cleared the unsaved flag, so going back leaves at once, through the cancel
  // action.
  pressBack();
  expect(moves).toEqual(["communicationCancelPressed"]);
});

test.each([
  ["MEMBERSHIP_MATERIALS", []],
  [ORDERS, [["\tmember preference does not exist"]]],
])("with %s on file, the page of member materials warns %j", async (type, warnings) => {
  const { appContext } = openProfile(<MemberMaterials />, { GET_MEMBER_PREFERENCES: onFile(type, "MAIL") });
  // The spies are set after the page has opened and still catch the calls, because the page logs
  // only once its response has arrived.
  const [info, warn] = [jest.spyOn(appContext.logger, "info"), jest.spyOn(appContext.logger, "warn")];
  await waitFor(() => expect(info).toHaveBeenCalledWith("getting member preferences for type: MEMBERSHIP_MATERIALS"));
  expect(warn.mock.calls).toEqual(warnings);
});

describe("a pharmacy page", () => {
  // Stands in for what the menu hands over. There is no phone number, so switching Phone on
  // requires a first one.
  const params = { preferences: ["EMAIL"], preferenceSettings: { emailAddress: "rx@example.com" } };

  test("sends the method only after its first number has been saved", async () => {
    const answers = { UPDATE_MEMBER_PREFERENCES: inTurn(lostConnection, {}) };
    const { moves, pressBack, updates } = openProfile(<OrderStatus />, answers, { params });
    toggle("Phone");
    // Only nine digits, so the error must show and Save must stay disabled although the choices
    // have changed.
    type("Phone number", "(404) 555-123.");
    fireEvent(field("Phone number"), "blur");
    screen.getByText(/valid phone number/);
    expect(button("Save")).toBeDisabled();
    type("Phone number", "(404) 555-1234");
    await press("Save");
    await press("OK");
    await press("Save");
    await screen.findByText(/Your changes are saved/);

    const number = { optIn: true, pharmacyContactDetail: { phoneNumber: "4045551234" } };
    const communicationPreference = { methods: ["EMAIL", "PHONE"], type: ORDERS };
    // The number appears twice because its first sending failed and the whole list was started
    // again. The method follows only after the number has been accepted.
    expect(updates()).toEqual([number, number, { communicationPreference, optIn: true, pharmacyContactDetail: null }]);
    pressBack();
    expect(moves).toEqual(["back"]);
  });

  test("keeps the address on file when an invalid one is switched off", async () => {
    const { updates } = openProfile(<PaymentNotifications />, {}, { params });
    // This page offers email alone, so there must be no switch for the phone.
    expect(screen.queryByRole("switch", { name: "Phone" })).toBeNull();
    // The invalid address disappears from view with its switch. It must neither block the save nor
    // be sent, hence the empty contact detail below.
    type("Email address", "rx@");
    toggle("Email");
    await press("Save");
    await screen.findByText(/Your changes are saved/);
    const communicationPreference = { methods: ["NONE"], type: "PHARMACY_PAYMENT_NOTICES" };
    expect(updates()).toEqual([{ communicationPreference, optIn: true, pharmacyContactDetail: {} }]);
    toggle("Email");
    // The save has put the address on file back into the choices, so the field no longer holds
    // "rx@".
    expect(field("Email address")).toHaveDisplayValue("rx@example.com");
  });
});
