/*
 * Builds the checklists for a new user name and password, and decides whether a whole set of
 * credentials passes them. `areCredentialsValid` checks the user name first, then that both
 * passwords are equal, then the password rules, which get the user name as their second input.
 * Nothing is kept between calls: the usual lists are built anew from the labels each time.
 */
import type { LabelTree } from "../../../labels/types";
import { isValidMatch, passesAll, type Rule, withLabels } from "./Rule";

export interface NewPassword {
  confirmPassword: string;
  password: string;
}

export interface Credentials extends NewPassword {
  username: string;
}

/** Lists of rules in place of the usual ones. */
export interface CredentialRules {
  /**
   * Each list replaces its usual one as a whole, and independently of the other.
   */
  passwordValidators?: Rule[];
  usernameValidators?: Rule[];
}

export const MAX_PASSWORD_LENGTH = 20;

export const noPassword: NewPassword = { confirmPassword: "", password: "" };

/**
 * Both ends are included: with 6 and 19, texts of 6 and 19 characters pass while 5 and 20 fail.
 */
const isValidLength = (min: number, max: number) => (text: string) => text.length >= min && text.length <= max;

/** A rule for user names. Passwords have a label for it too, for a list of rules that wants it. */
export const doesNotContainInvalidCharacters = isValidMatch(/^[A-Za-z0-9$!.@]+$/);

/**
 * Slides a window of three characters over the password, ignoring case. `Sun1!RIA` fails beside
 * `Maria.g` at its last window, `ria`. A password under three characters or an empty user name
 * passes.
 */
function doesNotContainThreeConsecutiveUsernameCharacters(password: string, username = "") {
  const [text, name] = [password.toLowerCase(), username.toLowerCase()];
  for (let end = 3; end <= text.length; end++) if (name.includes(text.slice(end - 3, end))) return false;
  return true;
}

export const usernameValidatorsWithLabels = ({ registration }: LabelTree) =>
  withLabels(
    {
      isValidLength: isValidLength(6, 19),
      hasNoSpaces: isValidMatch(/^\S+$/),
      doesNotStartWithNumber: isValidMatch(/^\D/),
      // Fails only when the whole text is two non-digits and then digits: `ab12345` fails,
      // `abc12345` passes.
      doesNotHaveTwoLettersFollowedNyNumbers: (text) => !/^\D{2}\d+$/.test(text),
      doesNotStartOrEndWithPeriod: (text) => !text.startsWith(".") && !text.endsWith("."),
      doesNotUseSpecialCharactersWithExceptions: doesNotContainInvalidCharacters,
    },
    registration.usernamePassword.usernameValidators,
  );

/** Their second input is the user name. */
export const passwordValidatorsWithLabels = ({ registration }: LabelTree) =>
  withLabels(
    {
      // A lowercase letter is required too, although the key doesn't say so. Only `$!@.` count as
      // special, so `Sunny1#x` fails.
      containsNumberUppercaseLetterAndSpecialCharacter: (text) =>
        [/\d/, /[A-Z]/, /[a-z]/, /[$!@.]/].every((kind) => kind.test(text)),
      hasAtLeastEightCharacters: (text) => text.length >= 8,
      doesNotContainWhiteSpaceCharacters: isValidMatch(/^\S*$/),
      doesNotContainThreeConsecutiveUsernameCharacters,
      // Case counts: `Sunnny1!` fails, `SuuUny1!` passes.
      doesNotContainThreeConsecutiveCharacters: (text) => !/([\s\S])\1\1/.test(text),
    },
    registration.usernamePassword.passwordValidators,
  );

/**
 * The comparison stands outside the rules because they see only the password and the user name.
 */
export const isNewPasswordValid = ({ confirmPassword, password }: NewPassword, username: string, rules: Rule[]) =>
  confirmPassword === password && passesAll(rules, password, username);

export const areCredentialsValid = (credentials: Credentials, labels: LabelTree, rules: CredentialRules = {}) =>
  passesAll(rules.usernameValidators ?? usernameValidatorsWithLabels(labels), credentials.username) &&
  isNewPasswordValid(
    credentials,
    credentials.username,
    rules.passwordValidators ?? passwordValidatorsWithLabels(labels),
  );

/** An earlier choice counts as confirmed. */
export const toCredentials = ({ password, username }: Omit<Credentials, "confirmPassword">): Credentials => ({
  confirmPassword: password,
  password,
  username,
});
