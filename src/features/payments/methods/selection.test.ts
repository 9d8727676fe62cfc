/*
 * Checks that the saved card is found by comparing the lists before and after a change. All cards
 * share one account name, so the name can't tell them apart, and every case runs with and without
 * account ids.
 */
import type { PaymentMethod } from "../../../types";
import { findSavedMethod } from "./selection";

const card = (accountID: string, expirationDate: string, isDefaultMethod = false) => ({
  accountID,
  accountName: "VISA-1111",
  expirationDate,
  isDefaultMethod,
});

describe.each([true, false])("of cards with one name, with ids: %s,", (hasIds) => {
  const list = (...cards: PaymentMethod[]) => cards.map((each) => (hasIds ? each : { ...each, accountID: undefined }));
  const before = list(card("1", "05/2030", true), card("2", "06/2031"));

  test.each([
    ["nothing", before, undefined],
    ["an expiry", list(card("1", "05/2030", true), card("2", "07/2032")), "07/2032"],
    ["the default", list(card("1", "05/2030"), card("2", "06/2031", true)), "06/2031"],
    ["an expiry and the default", list(card("1", "05/2030"), card("2", "07/2032", true)), "07/2032"],
    ["a new default card", list(card("1", "05/2030"), card("2", "06/2031"), card("3", "07/2032", true)), "07/2032"],
  ])("after a change of %s the saved one is found", (_change, after, expirationDate) => {
    // The second card is passed as the edited one. That settles "the default", where the moved
    // flag makes both cards differ from before.
    expect(findSavedMethod(before, after, before[1])?.expirationDate).toBe(expirationDate);
  });
});
