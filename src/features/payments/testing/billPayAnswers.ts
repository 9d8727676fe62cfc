/*
 * Builds gateway answers about a specialty household from a few facts per member, and gives tests
 * small helpers to press buttons and read requests. One list of members feeds both the balance and
 * the account answers, so the two agree on who belongs to the household. The helpers wait for the
 * screen, since buttons appear or become enabled after answers arrive.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import type { openScreen } from "../../../testing/openScreen";
import { button, NEXT_YEAR } from "../../../testing/paymentMethods";

export const billingAddress = { city: "Fernbridge", state: "VA", streetAddress1: "1 Elm St", zipCode: "23220" };

/** A method as the specialty pharmacy lists it; its id is "id-" and its last digits. */
export function specialtyMethod(accountName: string, { detail = {}, isDefault = false, year = NEXT_YEAR } = {}) {
  // The prefix of the name decides the kind: "VISA-1111" becomes a card with an expiry date,
  // "EFT-3333" a checking account with an empty `expiryDate`.
  const isCard = !accountName.startsWith("EFT");
  // "VISA-1111" gives "1111", and from it the number "XXXX1111" and the id "id-1111". Two names
  // with the same last four characters would share an id.
  const digits = accountName.slice(-4);
  return {
    billingAddress,
    expiryDate: isCard ? { month: "9", year } : {},
    paymentDetail: {
      accountName,
      accountNumber: `XXXX${digits}`,
      paymentMethodId: `id-${digits}`,
      ...(isCard
        ? { cardType: "VISA", paymentMethod: "CREDIT_CARD" }
        : { paymentMethod: "CHECKING", routingNumber: "051" }),
      ...detail,
    },
    primaryMethod: isDefault,
  };
}

interface Member {
  balance: string;
  isPending?: boolean;
  /**
   * Left out, it becomes an empty list, which stands for an account without methods.
   */
  methods?: ReturnType<typeof specialtyMethod>[];
  /** Also the `memberUid`. */
  name: string;
  /**
   * Passed on as it is, so a member without it has an undefined indicator in the balance answer.
   */
  needsAuthorization?: boolean;
}

/** The gateway's two answers about a household. */
export const household = (members: Member[], pbmBalance = "0") => ({
  GET_ACCOUNT_BALANCE: {
    specialtyAccountInfo: members.map(({ balance, isPending, name, needsAuthorization }) => ({
      accountBalance: balance,
      accountBalancePaymentInfo: { achAuthorizationRequiredIndicator: needsAuthorization, recentPayment: isPending },
      memberUid: name,
    })),
    totalPbmAccountBalance: pbmBalance,
    totalSpecialtyAccountBalance: "999",
  },
  GET_PAYMENT_HISTORY: [],
  GET_SPECIALTY_ACCOUNTS: members.map(({ methods = [], name }) => ({
    memberUid: name,
    paymentMethods: methods,
    person: { firstName: name, lastName: "Pell" },
  })),
});

/** The bodies of all requests of this name. */
export const bodiesOf = (sent: ReturnType<typeof openScreen>["sent"], request: string) =>
  sent.filter(({ name }) => name === request).map(({ record }) => record);

/**
 * The button is looked up again for the press, because a redraw may have replaced the one that was
 * found while waiting.
 */
export async function pressWhenEnabled(name: string | RegExp) {
  await waitFor(() => expect(button(name)).toBeEnabled());
  fireEvent.press(button(name));
}

export const closeError = async () => fireEvent.press(await screen.findByRole("button", { name: /^(OK|Close)$/i }));
