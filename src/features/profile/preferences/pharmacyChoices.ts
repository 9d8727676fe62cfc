import { MemberPreferenceMethods, type UpdateMemberPreferencesRequest } from "../../../types";
import { emailAddressValidator } from "../../common/forms";

const { EMAIL, NONE, PHONE } = MemberPreferenceMethods;

/** What a pharmacy page edits: the methods of its notice, and the contact details that all notices share. */
export interface PharmacyChoices {
  emailAddress: string;
  methods: MemberPreferenceMethods[];
  /** Digits. */
  phoneNumber: string;
}

export const isPharmacyNumber = (digits: string) => /^[2-9]\d{9}$/.test(digits);

const details = [
  { field: "emailAddress", isValid: emailAddressValidator, method: EMAIL },
  { field: "phoneNumber", isValid: isPharmacyNumber, method: PHONE },
] as const;

/** NONE stands for the empty list. Methods that no page offers stay. */
export function toggleMethod(methods: MemberPreferenceMethods[], method: MemberPreferenceMethods) {
  if (!methods.includes(method)) return [...methods.filter((other) => other !== NONE), method];
  const others = methods.filter((other) => other !== method);
  return others.length ? others : [NONE];
}

/** A method that the page offers is on, and the detail it needs is not valid. */
export const lacksDetail = (choices: PharmacyChoices, offered: MemberPreferenceMethods[]) =>
  details.some(
    ({ field, isValid, method }) =>
      offered.includes(method) && choices.methods.includes(method) && !isValid(choices[field]),
  );

/** An invalid detail whose method is off is out of sight, and gives way to the saved one. */
export function withoutHiddenErrors(choices: PharmacyChoices, saved: PharmacyChoices): PharmacyChoices {
  const kept = { ...choices };
  for (const { field, isValid, method } of details) {
    if (!choices.methods.includes(method) && !isValid(choices[field])) kept[field] = saved[field];
  }
  return kept;
}

const sorted = ({ methods }: PharmacyChoices) => [...methods].sort().join();

/**
 * The payloads that save the changes, to be sent one after the other; none without a change. A first address or number
 * goes ahead on its own, for it must be on file before the method that needs it.
 */
export function getUpdates(
  choices: PharmacyChoices,
  saved: PharmacyChoices,
  type: string,
): UpdateMemberPreferencesRequest[] {
  const fields = details.map(({ field }) => field).filter((field) => choices[field] !== saved[field]);
  const getSettings = (...names: typeof fields) => Object.fromEntries(names.map((name) => [name, choices[name]]));
  const memberPreference = sorted(choices) === sorted(saved) ? undefined : { methods: choices.methods, type };

  if (fields.some((field) => !saved[field])) {
    const updates = fields.map((field) => ({ pharmacySettings: getSettings(field) }));
    return memberPreference ? [...updates, { memberPreference }] : updates;
  }
  return fields.length || memberPreference ? [{ memberPreference, pharmacySettings: getSettings(...fields) }] : [];
}
