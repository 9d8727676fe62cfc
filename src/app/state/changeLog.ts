import diff from "microdiff";
import type { AppState } from "./AppState";

const secret = /password|passcode|cookie|token|^answer$|accountNumber|routingNumber|cardNumber/i;

/** A copy that may be written: no secrets, and nothing that text can't hold. */
function asWritten(state: AppState): Record<string, unknown> {
  const ancestors: unknown[] = [];
  const text = JSON.stringify(state, function (this: unknown, key, value) {
    if (secret.test(key)) return undefined;
    if (value?.$$typeof) return "(element)"; // a rendered element leads to the whole screen
    ancestors.length = ancestors.indexOf(this) + 1;
    if (ancestors.includes(value)) return "(circular)";
    ancestors.push(value);
    return value;
  });
  return JSON.parse(text);
}

/** What a change of the app state looks like, without passwords, session values and account numbers. */
export function describeChange(before: AppState, after: AppState) {
  const [previous, next] = [asWritten(before), asWritten(after)];
  return { previous, next, difference: diff(previous, next) };
}

/** Writes a change to the console. For development builds only: the state holds the member's health data. */
export function logChange(label: string, before: AppState, after: AppState): void {
  try {
    write(label, describeChange(before, after));
  } catch (failure) {
    console.warn(`unable to log the state update ${label}`, failure); // the update itself has happened
  }
}

function write(label: string, { previous, next, difference }: ReturnType<typeof describeChange>) {
  console.group(`Application State Updated: ${label}`);
  console.log("prev state", previous);
  console.log("next state", next);
  console.log("difference", difference);
  console.groupEnd();

  console.groupCollapsed(`Logcat-Application State Updated: ${label}`);
  console.log(`Prev state\t\t ${JSON.stringify(previous)}`);
  console.log(`Next state\t\t ${JSON.stringify(next)}`);
  console.log(`Difference\t\t ${JSON.stringify(difference)}`);
  console.groupEnd();
}
