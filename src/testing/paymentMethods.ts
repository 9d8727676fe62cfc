/*
 * Sample payment methods and the steps that tests of payment screens share. The small helpers act
 * at once and throw unless exactly one control matches, so the screen must already be drawn; only
 * `sheetCloses` waits. `enterCard` strings them together.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";

export const VISA_NUMBER = "4111111111111111";
/**
 * Reckoned from today's date, so the sample card doesn't expire as the years pass.
 */
export const NEXT_YEAR = String(new Date().getFullYear() + 1);

/** A card as the home-delivery pharmacy lists it. */
export const card = (accountName: string, expirationDate = `12/${NEXT_YEAR}`, isDefault = false) => ({
  accountName,
  electronicPaymentType: "CC",
  expirationDate,
  preferredIndicatorCode: String(isDefault),
});

export const bankAccount = { accountName: "FIRST-BANK-C-7730", accountType: "Checking", electronicPaymentType: "ECP" };

export const button = (name: string | RegExp) => screen.getByRole("button", { name });
export const press = (name: string | RegExp) => fireEvent.press(button(name));
export const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

export function typeAndLeave(label: string, text: string) {
  type(label, text);
  fireEvent(screen.getByLabelText(label), "blur");
}

export function choose(list: "Month" | "Year", option: string) {
  fireEvent.press(screen.getByRole("combobox", { name: new RegExp(`^${list}`) }));
  // An option's spoken name starts with its text, a full stop and a blank: "05" finds a name that
  // begins "05. ".
  press(new RegExp(`^${option}\\. `));
}

/** Opens the sheet for a new card and fills it in. */
export function enterCard() {
  press("Add a Debit or Credit Card");
  // The digits of `VISA_NUMBER`, in groups as they stand on a card.
  type("Enter Credit Card Number", "4111 1111 1111 1111");
  choose("Month", "05");
  choose("Year", NEXT_YEAR);
}

/**
 * Uses `queryAll`, which gives an empty list where `getBy` would throw once the titles are gone.
 */
export const sheetCloses = () =>
  waitFor(() => expect(screen.queryAllByText(/^(Add Card|Add Account|Update Card)$/).length).toBe(0));
