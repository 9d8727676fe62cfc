/*
 * Translates the iOS textContentType of a field into the matching autoComplete value, so that a
 * caller states the purpose of a field just once.
 */
import type { TextInputProps } from "react-native";

/** What a browser and Android call the things that a password manager fills in. */
const names: { [type in NonNullable<TextInputProps["textContentType"]>]?: TextInputProps["autoComplete"] } = {
  creditCardExpiration: "cc-exp",
  creditCardNumber: "cc-number",
  creditCardSecurityCode: "cc-csc",
  emailAddress: "email",
  familyName: "family-name",
  givenName: "given-name",
  name: "name",
  newPassword: "new-password",
  oneTimeCode: "one-time-code",
  password: "current-password",
  postalCode: "postal-code",
  streetAddressLine1: "address-line1",
  streetAddressLine2: "address-line2",
  telephoneNumber: "tel",
  username: "username",
};

/**
 * Gives undefined for a missing type and for one without an entry. TextField spreads its props
 * after this value, so an autoComplete set by the caller replaces it.
 */
export const getAutoComplete = (textContentType: TextInputProps["textContentType"]) =>
  textContentType && names[textContentType];
