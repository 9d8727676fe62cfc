/*
 * Runs the mutators through whole requests and not by direct calls: a test starts its own sample
 * data, sends a write and reads the result back with the matching GET. This also checks that the
 * write and the read are wired to the same data. Many expectations rest on the order and number of
 * the fixtures' entries, such as four addresses and three payment accounts, so a change to a
 * fixture can call for a change here.
 */
import { startSampleData } from "../../testing/startSampleData";

test("an address is replaced as a whole, the first of its id only", async () => {
  const { send } = startSampleData();
  // The skipped second address has the same id as alternate. The edit must land on the second, the
  // first match, and leave the third as it was.
  const [home, , alternate, preferred] = await send("GET_ADDRESSES");
  const change = { id: alternate.id, city: "Alder Point" };
  await send("UPDATE_ADDRESS", change);
  // An id that matches nothing must not add an address.
  await send("UPDATE_ADDRESS", { id: "unknown" });
  expect(await send("GET_ADDRESSES")).toEqual([home, change, alternate, preferred]);
});

test("a new id is never one that is taken", async () => {
  // The first draw gives floor(0.07 * 100) = 7. The second gives 7 again, which is now taken, so
  // the range grows to 101 and the third draw gives floor(0.2 * 101) = 20.
  const draws = [0.07, 0.07, 0.2];
  const { send } = startSampleData(undefined, () => draws.shift() ?? 0);
  await send("ADD_ADDRESS", {});
  await send("ADD_ADDRESS", {});
  expect((await send("GET_ADDRESSES")).slice(4)).toEqual([{ id: "7" }, { id: "20" }]);
});

describe("cancelling a prescription", () => {
  const cancellation = { previouslyEnrolledInAutoRefill: true, previouslyEnrolledInAutoRenewal: false };

  test("edits the last order of the number, leading zeros aside", async () => {
    const { send } = startSampleData();
    const before = await send("GET_ORDERS");
    const { orderNumber, prescriptions } = before[4];
    // Numbers are compared by value, so the three zeros put in front still find the prescription.
    await send("CANCEL_ORDER", { ...cancellation, orderNumber, rxNumber: `000${prescriptions[0].rxNumber}` });
    const after = await send("GET_ORDERS");
    expect(after.slice(0, 4)).toEqual(before.slice(0, 4));
    expect(after[4].prescriptions[0]).toMatchObject({
      autoPrescriptionPreferences: { isAutoRefillEnrolled: true, isAutoRenewEnrolled: false },
      statusDetails: { statusDescription: "canceled", statusReasonCode: "", statusReasonDescription: "" },
    });
  });

  test("fails and changes nothing without such an order or for a prescription that can't be cancelled", async () => {
    const { send } = startSampleData();
    const before = await send("GET_ORDERS");
    const { orderNumber, prescriptions } = before[0];
    const { rxNumber } = prescriptions[0];
    // The error names the prescription, which shows that the order was found and the refusal came
    // from the prescription itself.
    await expect(send("CANCEL_ORDER", { ...cancellation, orderNumber, rxNumber })).rejects.toThrow(rxNumber);
    await expect(send("CANCEL_ORDER", { ...cancellation, orderNumber: "1", rxNumber })).rejects.toThrow("No order");
    await expect(send("CANCEL_ORDER", "no JSON")).rejects.toThrow();
    expect(await send("GET_ORDERS")).toEqual(before);
  });
});

describe("pharmacy payment cards", () => {
  test("a new card keeps the last four digits of its number and can become the preferred one", async () => {
    const { send } = startSampleData();
    await send("CREATE_CREDIT_CARD", {
      cardNumber: "5105105105105100",
      expirationDate: "05/28",
      preferredIndicatorCode: "true",
    });
    const accounts = await send("GET_PAYMENT_ACCOUNTS");
    expect(accounts[3]).toEqual({
      accountID: "50000",
      accountName: "VISA-5100",
      electronicPaymentType: "CC",
      encryptedCardNumber: "XXXX-XXXX-XXXX-5100",
      expirationDate: "05/28",
      preferredIndicatorCode: "true",
    });
    // Making the new card the preferred one clears the mark on all accounts that were there
    // before.
    expect(accounts.slice(0, 3).map((account: Record<string, unknown>) => account.preferredIndicatorCode)).toEqual([
      "false",
      "false",
      "false",
    ]);
    // With neither accountNumber nor cardNumber there are no last digits to build a name from, so
    // the request fails.
    await expect(send("CREATE_CREDIT_CARD", { expirationDate: "05/28" })).rejects.toThrow();
  });

  test("the card form changes the card of its name and leaves the others alone", async () => {
    const { send } = startSampleData();
    const [amex, discover, bank] = await send("GET_PAYMENT_ACCOUNTS");
    const form = { accountName: amex.accountName, creditCardExpiryMonth: "05", creditCardExpiryYear: "2028" };
    await send("UPDATE_CREDIT_CARD", { ...form, preferredAccount: false });
    const changed = { ...amex, expirationDate: "05/2028" };
    expect(await send("GET_PAYMENT_ACCOUNTS")).toEqual([changed, discover, bank]);

    // No account has this name. The mutator returns before it clears any preference, so even a
    // preferred change leaves the list alone.
    await send("UPDATE_CREDIT_CARD", { ...form, accountName: "VISA-0000", preferredAccount: true });
    expect(await send("GET_PAYMENT_ACCOUNTS")).toEqual([changed, discover, bank]);

    await send("UPDATE_CREDIT_CARD", { ...form, preferredAccount: true });
    expect(await send("GET_PAYMENT_ACCOUNTS")).toEqual([
      { ...changed, preferredIndicatorCode: "true" },
      { ...discover, preferredIndicatorCode: "false" },
      bank,
    ]);
  });

  test("a change with an id replaces that account as a whole", async () => {
    const { send } = startSampleData();
    await send("CREATE_CREDIT_CARD", { cardNumber: "5105105105105100" });
    // The added account is the fourth. Its id is read back because the change must carry it to be
    // matched by id and not by name.
    const [, , , { accountID }] = await send("GET_PAYMENT_ACCOUNTS");
    await send("UPDATE_CREDIT_CARD", { accountID, accountName: "MC-1" });
    expect((await send("GET_PAYMENT_ACCOUNTS"))[3]).toEqual({ accountID, accountName: "MC-1" });
  });
});

test("specialty payment methods are added to and changed on the first account only", async () => {
  const { send } = startSampleData();
  const [first, ...others] = await send("GET_SPECIALTY_ACCOUNTS");
  const expiryDate = { month: "5", year: "2028" };
  await send("UPDATE_SPECIALTY_ACCOUNT", {
    paymentDetail: { method: "CHECKING" },
    accountNumber: "000123456789",
    primaryMethod: true,
  });
  // The new method went to the end, at index 3, so index 2 still holds the method read before the
  // addition.
  const { paymentMethodId } = first.paymentMethods[2];
  await send("UPDATE_SPECIALTY_ACCOUNT", { paymentMethodId, expiryDate, primaryMethod: true });

  const after = await send("GET_SPECIALTY_ACCOUNTS");
  expect(after.slice(1)).toEqual(others);
  expect(after[0].paymentMethods[2]).toEqual({ ...first.paymentMethods[2], expiryDate, primaryMethod: true });
  // CHECKING leads to the CHASE- prefix, the billing address is copied from the first method, and
  // 50000 is what a draw of 0.5 gives in a range of 100000.
  expect(after[0].paymentMethods[3]).toMatchObject({
    accountName: "CHASE-6789",
    accountNumber: "XXXXXX6789",
    billingAddress: first.paymentMethods[0].billingAddress,
    paymentMethodId: "50000",
    primaryMethod: true,
  });
  // Without a known id this counts as an addition, which needs paymentDetail and fails before
  // anything is added.
  await expect(send("UPDATE_SPECIALTY_ACCOUNT", { accountNumber: "1" })).rejects.toThrow();
});

// Columns are the position sent, the position answered, the conversation state and the number of
// uiBlocks. The rows cover the start, the changes of state, the last step, and two positions
// without a following step, 50 and undefined, which both fall back to 11.
test.each([
  [-1, 0, "OPEN", 0],
  [2, 3, "AGENT_JOINED", 0],
  [5, 6, "AGENT_JOINED", 1],
  [9, 10, "SURVEY_START", 1],
  [10, 11, "SURVEY_START", 0],
  [50, 11, "SURVEY_START", 0],
  [undefined, 11, "SURVEY_START", 0],
])(
  "a chat refreshed at position %s goes on with step %i",
  async (position, nextPosition, conversationState, blocks) => {
    const { send } = startSampleData();
    const answer = await send("REFRESH_CHAT", { nextPosition: position });
    expect(answer.conversationMetadata).toMatchObject({ conversationState, nextPosition });
    expect(answer.uiBlocks).toHaveLength(blocks);
  },
);

test("a payment isn't recorded, and its body must still be JSON", async () => {
  const { send } = startSampleData();
  await send("MAKE_PBM_PAYMENT", { amount: "5.00" });
  // The payment mutators are given this same list, so an entry would show up here if they recorded
  // one.
  expect(await send("GET_PAYMENT_HISTORY")).toEqual([]);
  await expect(send("MAKE_SPECIALTY_PAYMENT")).rejects.toThrow();
});
