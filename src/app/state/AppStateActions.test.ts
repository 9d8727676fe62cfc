/*
 * Runs the app state's actions against a small in-memory context and checks the state they leave
 * behind. An action hands its reducer to `updateAppState`, which deep-freezes the current state,
 * runs the reducer and merges the keys it returns, so the next action sees the result. Each test
 * starts with a new context. The tests cover the carts and their addresses, the chat, the member's
 * data, and what a logout clears or keeps.
 */
import { type Address, AddressType, initialCart, Languages, OpportunityType, type PrescriptionInfo } from "../../types";
import { getSelectedLanguage } from "../shared/deviceSettings";
import { getInitialAppState } from "./AppState";
import { createAppStateActions } from "./AppStateActions";
import type { Reducer } from "./reducers/Reducer";

/** Applies reducers to a frozen state, so that one that changes it in place fails. */
class TestContext {
  /**
   * Built before `state` below has its value, so the factory receives a context without a state;
   * the state is read only when `updateAppState` runs.
   */
  appStateActions = createAppStateActions(this);
  state = getInitialAppState();
  log: unknown[] = [];

  /**
   * Nothing is awaited inside, so the state is already replaced when the call returns and tests
   * can read it without awaiting the action. A reducer that throws gives a rejected promise and
   * leaves the state as it was.
   */
  async updateAppState<V extends unknown[]>(label: string, reducer: Reducer<V>, ...values: V) {
    this.log.push(label);
    // Merges top-level keys only: a reducer that changes something nested must return that whole
    // branch.
    this.state = { ...this.state, ...reducer(freeze(this.state), ...values) };
  }

  /**
   * Never settles, so an action that awaited it would hang the logout test until it timed out.
   */
  onLogout() {
    this.log.push("onLogout");
    return new Promise(() => {}); // the next member need not wait for it
  }
}

function freeze<T>(value: T): T {
  // What is frozen already is not walked again. That saves work on branches carried over from
  // earlier updates, and ends the walk on circular references.
  if (typeof value === "object" && value !== null && !Object.isFrozen(value)) {
    Object.freeze(value);
    Object.values(value).forEach(freeze);
  }
  return value;
}

/**
 * The default status makes it a refill unless `fields` says otherwise. The cast lets a test leave
 * out the fields it does not need.
 */
const prescription = (uniqueRxId: string, fields: Partial<PrescriptionInfo> = {}) =>
  ({ uniqueRxId, refillStatus: "Available now", ...fields }) as PrescriptionInfo;

let context: TestContext;
let actions: TestContext["appStateActions"];

beforeEach(() => {
  context = new TestContext();
  actions = context.appStateActions;
});

describe("carts", () => {
  // Gives the ids as four texts in a fixed order: pharmacy refills, pharmacy renewals, specialty
  // refills, specialty renewals. Several ids in one list are joined by commas.
  const lists = (cart: "prescriptionCart" | "manageAutoCart") => {
    const { pharmacy, specialty } = context.state[cart];
    return [pharmacy, specialty]
      .flatMap((half) => [half.prescriptionRefills, half.prescriptionRenewals])
      .map((list) => list.map(({ uniqueRxId }) => uniqueRxId).join());
  };

  test("a prescription goes to the list of its kind and status", () => {
    actions.cart.togglePrescriptions([
      prescription("refill"),
      prescription("renewal", { refillStatus: "Future Fill" }),
      prescription("specialty refill", { isSpecialty: true }),
      prescription("specialty renewal", { isSpecialty: true, refillStatus: "" }),
    ]);
    expect(lists("prescriptionCart")).toEqual(["refill", "renewal", "specialty refill", "specialty renewal"]);
    expect(lists("manageAutoCart")).toEqual(["", "", "", ""]);
  });

  test("toggling twice removes, also when the status has changed in between", () => {
    const [a, b] = [prescription("a"), prescription("b")];
    // The second "a" undoes the first within the same call, so the items must be handled one after
    // another and only "b" is left.
    actions.cart.togglePrescriptions([a, b, a]);
    expect(lists("prescriptionCart")).toEqual(["b", "", "", ""]);
    // "b" no longer has the status that put it among the refills. It has to be found by its id in
    // whichever list holds it, or it would be added a second time.
    actions.cart.togglePrescription({ ...b, refillStatus: "In process" });
    expect(lists("prescriptionCart")).toEqual(["", "", "", ""]);
  });

  test("the automatic flows use the pharmacy half whatever the prescription", () => {
    const specialty = prescription("a", { isSpecialty: true });
    // The method picks the list here, not the status: an "Available now" item lands among the
    // renewals.
    actions.manageAutoCart.toggleRenew(specialty);
    expect(lists("manageAutoCart")).toEqual(["", "a", "", ""]);
    actions.manageAutoCart.toggleRenew(specialty);
    actions.manageAutoCart.toggleRefill(specialty);
    expect(lists("manageAutoCart")).toEqual(["a", "", "", ""]);
  });

  test("an order is either delivered or picked up", () => {
    const address = { city: "Atlanta" };
    actions.cart.setDeliveryAddressSpecialty(address);
    actions.cart.setPickupAddress(address);
    // False means pick-up: the delivery address is dropped and the store's address stays. True
    // does the reverse.
    actions.cart.setOrderForDelivery(false);
    expect(context.state.prescriptionCart.specialty).toMatchObject({ deliveryAddress: null, pickupAddress: address });
    actions.cart.setOrderForDelivery(true);
    expect(context.state.prescriptionCart.specialty).toMatchObject({ isOrderForDelivery: true, pickupAddress: null });

    actions.cart.clearCart();
    expect(context.state.prescriptionCart).toEqual(initialCart);
  });

  test("the specialty questions stay until another language is chosen", () => {
    const questions = [{ memberUid: "1", prescriptionQuestions: [], rxIds: ["a"] }];
    const { updateSelectedLanguage } = actions.languages;
    actions.cart.setSpecialtyQuestions(questions);
    // Choosing the language already in use must not touch the cart.
    updateSelectedLanguage(context.state.selectedLanguage);
    expect(context.state.prescriptionCart.specialty.specialtyQuestions).toEqual(questions);
    // The questions were all the cart held, so a cart equal to the initial one shows that they are
    // gone.
    updateSelectedLanguage(Languages.ES);
    expect(context.state.prescriptionCart).toEqual(initialCart);
  });

  describe("follow the addresses on file:", () => {
    const at = (addressType: AddressType | undefined, streetAddress1: string): Address => ({
      addressType,
      streetAddress1,
    });
    const { ALTERNATE_ADDRESS: ALTERNATE, HOME_ADDRESS: HOME, MAILING_ADDRESS: MAILING } = AddressType;
    // The four places that hold a delivery choice, in the order the expectations list them: the
    // cart's pharmacy half, its specialty half, the automatic cart's pharmacy half, and the
    // selected address.
    const addressesInCarts = () => {
      const { manageAutoCart, prescriptionCart, selectedAddress } = context.state;
      const halves = [prescriptionCart.pharmacy, prescriptionCart.specialty, manageAutoCart.pharmacy];
      return [...halves.map(({ deliveryAddress }) => deliveryAddress), selectedAddress];
    };
    // Puts the same address in all four places that `addressesInCarts` reads.
    const deliverTo = (address: Address) => {
      actions.cart.setDeliveryAddress(address);
      actions.cart.setDeliveryAddressSpecialty(address);
      actions.manageAutoCart.setDeliveryAddress(address);
      actions.address.setSelectedAddress(address);
    };

    test("a saved address replaces the one of its type in every half, and no store", () => {
      deliverTo(at(ALTERNATE, "1 Old Rd"));
      // A different type in one half shows that the replacement goes by type and leaves this
      // address alone.
      actions.cart.setDeliveryAddressSpecialty(at(HOME, "2 Home St"));
      // The store's address has the very type that is replaced next, so matching by type alone
      // must not reach pick-up addresses.
      actions.cart.setPickupAddress(at(ALTERNATE, "3 Store St"));
      actions.address.replaceInCarts(at(ALTERNATE, "4 New Rd"));
      const saved = at(ALTERNATE, "4 New Rd");
      expect(addressesInCarts()).toEqual([saved, at(HOME, "2 Home St"), saved, saved]);
      expect(context.state.prescriptionCart.specialty.pickupAddress).toEqual(at(ALTERNATE, "3 Store St"));
    });

    // Each row gives the address in the carts and the one expected after the refresh. A home
    // address that is still on the list stays as it is, even though the profile spells it in
    // capitals; one that is no longer listed gives way to the profile's home, not the list's.
    test.each([
      ["the list has new lines", at(ALTERNATE, "1 Old Rd"), at(ALTERNATE, "4 New Rd")],
      ["the profile has a new home", at(HOME, "1 Old St"), at(HOME, "2 PLAN ST")],
      ["the pharmacy's own home address is still there", at(HOME, "2 Plan St"), at(HOME, "2 Plan St")],
      ["nothing of the type is on file", at(MAILING, "5 Mail St"), at(MAILING, "5 Mail St")],
      ["the address has no type", at(undefined, "6 Other St"), at(undefined, "6 Other St")],
    ])("%s", (_, inCart, expected) => {
      deliverTo(inCart);
      // The mailing entry has a type but no street, so it does not count as an address on file and
      // "5 Mail St" stays.
      const addresses = { home: at(HOME, "2 PLAN ST"), mailing: { addressType: MAILING } };
      actions.memberProfile.setMemberProfile({ addresses } as never);
      // The entry without a type comes first on purpose: matching a missing type with a missing
      // type would turn "6 Other St" into "7 Any St".
      actions.address.refreshInCarts([at(undefined, "7 Any St"), at(HOME, "2 Plan St"), at(ALTERNATE, "4 New Rd")]);
      expect(addressesInCarts()).toEqual(Array(4).fill(expected));
    });
  });

  test("a changed enrolment and a declined saving show in the lists", () => {
    const saving = { opportunity: { opportunityType: OpportunityType.CHOICE } };
    // The first list becomes the actionable prescriptions, the second the others.
    actions.cart.loadPrescriptions([prescription("a"), prescription("b")], [prescription("c", saving)]);
    const autoPrescriptionPreferences = { isAutoRefillEnrolled: true };
    actions.manageAuto.updatePrescriptionPreferences({ uniqueRxId: "b", autoPrescriptionPreferences });
    // This id belongs to no prescription in the lists, so "c" must keep its saving.
    actions.savingOpportunity.setOptedOutPrescriptionId("");
    expect(context.state.actionablePrescriptions).toEqual([
      prescription("a"),
      prescription("b", { autoPrescriptionPreferences }),
    ]);
    expect(context.state.nonActionablePrescriptions).toEqual([prescription("c", saving)]);

    // Declining changes the listed prescription itself, without loading the lists again.
    actions.savingOpportunity.setOptedOutPrescriptionId("c");
    expect(context.state.nonActionablePrescriptions[0].opportunity.opportunityType).toBe("");
  });
});

describe("chat", () => {
  test("numbers messages and marks the place in a run of bubbles", () => {
    const { updateChatHistory, clearChatHistory } = actions.liveChat;
    const history = () => context.state.chat.live.chatHistory.map(({ type, align }) => `${type} ${align}`);
    // A bubble that stands alone counts as the top of its run, as the single agent message shows.
    updateChatHistory([{ type: "user" }, { type: "user" }, { type: "agent" }]);
    expect(history()).toEqual(["user top", "user bottom", "agent top"]);
    updateChatHistory({ type: "agent" });
    // Adding to a run realigns the bubble before it: the second agent message was "bottom" until
    // this third one made it "middle".
    updateChatHistory({ type: "agent" });
    expect(history().slice(2)).toEqual(["agent top", "agent middle", "agent bottom"]);

    // Numbering goes on after the history is cleared, so an id from the old history is not given
    // out again.
    const lastId = context.state.chat.live.chatHistory[4].id as number;
    clearChatHistory();
    updateChatHistory({ type: "user" });
    expect(context.state.chat.live.chatHistory).toEqual([{ type: "user", align: "top", id: lastId + 1 }]);
    expect(context.state.chat.bot.chatHistory).toEqual([]);
  });

  test("counts unread messages and keeps the metadata that is not replaced", () => {
    const { newUnreadMessage, updateMetaData, clearMetaData } = actions.liveChat;
    newUnreadMessage();
    // Without an argument one message is counted, so 1 and 3 make 4.
    newUnreadMessage(3);
    updateMetaData({ agentName: "Kim" });
    expect(context.state.chat.live).toMatchObject({
      unreadMessages: 4,
      metaData: { agentName: "Kim", conversationState: "CLOSE", targetedSrc: "PRE_AGENT" },
    });
    clearMetaData();
    expect(context.state.chat.live.metaData.agentName).toBe("");
  });
});

describe("member data", () => {
  // Each row pairs an eligibility answer with the address expected from it. The answer's own
  // e-mail goes before the contact list, and in that list the phone entry is passed over.
  test.each([
    [{ email: "a@b.c", twoFaContactInfo: [{ contactType: "EMAIL", contact: "x@y.z" }] }, "a@b.c"],
    [
      {
        email: "",
        twoFaContactInfo: [
          { contactType: "PHONE", contact: "1" },
          { contactType: "EMAIL", contact: "x@y.z" },
        ],
      },
      "x@y.z",
    ],
    [{}, ""],
  ])("the e-mail address of the eligibility answer %j is %j", (eligibility, emailAddress) => {
    // An earlier address is set first, to show that the new answer replaces it even when it brings
    // none.
    actions.registration.setEmail("old@address");
    actions.registration.setRegistrationEligibility(eligibility);
    expect(context.state.registrationData).toMatchObject({ eligibility, emailAddress });
  });

  test("consent is kept once for each member", () => {
    const { setMemberTOUConsentStatus } = actions.memberProfile;
    setMemberTOUConsentStatus("1", false);
    setMemberTOUConsentStatus("2", false);
    // The second answer of member 1 takes the place of the first, so the order stays 1, 2 and no
    // entry is doubled.
    setMemberTOUConsentStatus("1", true);
    expect(context.state.membersTOUStatus).toEqual([
      { memberUid: "1", consentStatus: true },
      { memberUid: "2", consentStatus: false },
    ]);
  });

  test("balances are read from text", () => {
    // The thousands comma has to go before parsing, or reading would stop at it and give 1.
    actions.payAccountBalance.setPbmAccountBalance("1,372.0");
    actions.payAccountBalance.setSpecialtyAccountBalance();
    expect(context.state).toMatchObject({ pbmAccountBalance: 1372, specialtyAccountBalance: 0 });
  });

  test("pharmacy contact details are kept beside the preferences", () => {
    actions.memberCommunications.setMemberCommercialEmail("a@b.c");
    actions.memberCommunications.setMemberCommercialText("4045550100");
    const { memberPreferences } = context.state;
    expect(memberPreferences.updatedPharmacyContactDetails).toEqual({
      emailAddress: "a@b.c",
      smsNumber: "4045550100",
      smsRegistrationStatus: "ENROLLED",
    });
    // The contact details must not turn up as an entry among the preferences themselves.
    expect(memberPreferences.getMemberPreference("EOB")).toBeUndefined();
    actions.memberCommunications.setMemberCommercialText("");
    expect(context.state.memberPreferences.updatedPharmacyContactDetails?.smsRegistrationStatus).toBe("NOT ENROLLED");
  });
});

test("logout leaves nothing of the member, and keeps the language and the device's settings", async () => {
  // Awaited because the choice is also stored on the device, where the next line reads it back.
  await actions.languages.updateSelectedLanguage(Languages.ES);
  expect(await getSelectedLanguage()).toBe("ES");
  actions.accessibility.setScreenReaderEnabled(true);
  // The state expected after logout: first values everywhere, except for the language and the
  // screen reader flag set above.
  const device = context.state;

  const ofDevice = ["currentPosition", "isCurrentLocationRequested", "isScreenReaderEnabled", "selectedLanguage"];
  // Going over the state's own keys covers a key that later gets a first value without a change
  // here. The extra name stands for keys that have none until something sets them.
  for (const key of [...Object.keys(device), "aKeyWithoutFirstValue"]) {
    // A plain text replaces whole branches such as the chat and the carts, so logout has to
    // rebuild them and cannot rely on their old shape.
    if (!ofDevice.includes(key)) context.state = { ...context.state, [key]: "the member's" };
  }
  context.log = [];
  await actions.logout.clearAppState();

  // `toEqual` treats an undefined value like a missing key, so logout may either remove an
  // optional key or set it to undefined.
  expect(context.state).toEqual(device);
  // The order matters: the state is cleared, in a single update, before `onLogout` is called.
  expect(context.log).toEqual(["clearAppState", "onLogout"]);
});
