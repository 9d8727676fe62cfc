/*
 * Checks that `describeChange` keeps secrets out of the log while leaving useful fields readable,
 * and that logging copes with any awkward state it is given here. Both tests start from the
 * initial state and spread changes over it.
 */
import { getInitialAppState } from "./AppState";
import { describeChange, logChange } from "./changeLog";

test("the log of a sign-in shows the user name but no secret", () => {
  const before = getInitialAppState();
  const method = { accountName: "CHECKING-6789", accountNumber: "SECRET", routingNumber: "SECRET" };
  const after = {
    ...before,
    userData: { userName: "ann", password: "SECRET", planInfo: null },
    twoFactorAuthenticationData: { contactInfo: [], username: "ann", password: "SECRET" },
    fupData: { ...before.fupData, question: { id: "1", question: "First pet?", answer: "SECRET" } },
    registrationData: {
      ...before.registrationData,
      password: "SECRET",
      questions: [{ question: "First pet?", answer: "SECRET" }],
    },
    memberContext: { pingCookie: "SECRET", mbrUid: "1" },
    selectedPaymentMethod: method,
    billPay: { cancelPayments: {}, tempPaymentMethods: [method] },
  };

  const change = describeChange(before, after);
  // The second call swaps the states, so secrets are also looked for among old and removed values.
  expect(JSON.stringify([change, describeChange(after, before)])).not.toContain("SECRET");
  expect(change.difference).toContainEqual({
    type: "CHANGE",
    path: ["userData", "userName"],
    oldValue: "",
    value: "ann",
  });
  // Only the secret keys of a record are dropped; the rest of the payment method stays.
  expect(change.next).toMatchObject({ selectedPaymentMethod: { accountName: "CHECKING-6789" } });
});

test("a record that contains itself is logged, and no state makes the log fail", () => {
  const before = getInitialAppState();
  const shared = { city: "Macon" };
  const fupData = { ...before.fupData, home: shared, mailing: shared };
  // `home` and `mailing` are one object, but neither contains the other, so both are written in
  // full. Only `parent` leads back to its own ancestor.
  const { next } = describeChange(before, { ...before, fupData: Object.assign(fupData, { parent: [fupData] }) });
  expect(next.fupData).toMatchObject({ home: shared, mailing: shared, parent: ["(circular)"] });

  const warn = jest.spyOn(console, "warn").mockReturnValue();
  logChange("fup", before, { ...before, fupData: { ...before.fupData, count: BigInt(1) } });
  // `JSON.stringify` throws on a `BigInt`; `logChange` catches that and warns instead of failing
  // its caller.
  expect(warn).toHaveBeenCalledTimes(1);
});
