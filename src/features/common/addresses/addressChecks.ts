import type { Address } from "../../../types";
import { cityNameValidator, zipCodeValidator } from "../forms/fieldValidators";

/** In the order of the form. */
const addressFields = ["streetAddress1", "streetAddress2", "city", "state", "zipCode"] as const;

export type AddressField = (typeof addressFields)[number];

const checks: Record<AddressField, (text: string) => boolean> = {
  streetAddress1: (text) => Boolean(text.trim()),
  streetAddress2: () => true,
  // A phone's keyboard puts a blank behind a word that it suggests.
  city: (text) => cityNameValidator(text.trim()),
  state: Boolean,
  zipCode: zipCodeValidator,
};

export const getInvalidFields = (address: Address) =>
  addressFields.filter((field) => !checks[field](address[field] ?? ""));

/** Whether all fields of a billing or shipping address are filled in and valid. */
export const isAddressComplete = (address: Address | null | undefined) => !getInvalidFields(address ?? {}).length;

export const fieldsBefore = (field: AddressField) => addressFields.slice(0, addressFields.indexOf(field));
