const MASK = "***";

const secretHeader = /authorization|cookie|token|session|secret|password|key|signature|^smuniversalid$/i;
const secretMember = /cookie|token|secret|password|passcode/i;

const isObject = (value: unknown): value is object => typeof value === "object" && value !== null;

/** The record or list that a text spells out as JSON, if it does. */
function readJson(text: string): object | undefined {
  try {
    const value: unknown = JSON.parse(text);
    return isObject(value) ? value : undefined;
  } catch {
    return undefined;
  }
}

function maskText(text: string): string {
  const json = readJson(text);
  if (json) return JSON.stringify(maskCredentials(json));
  return text.replace(/(^|[?&#])([^?&#=\s]+)=([^&#\s]*)/g, (pair, before: string, name: string, value: string) => {
    if (secretHeader.test(name)) return `${before}${name}=${MASK}`;
    // The value may be an address with a query of its own.
    return value.includes("?") ? `${before}${name}=${maskText(value)}` : pair;
  });
}

/**
 * A copy that is fit for the log: without the values of secret members, of secret entries under `headers` and of secret
 * query members in any text.
 */
export function maskCredentials<T>(value: T, secretName = secretMember): T {
  if (typeof value === "string") return maskText(value) as T;
  if (Array.isArray(value)) return value.map((item) => maskCredentials(item, secretName)) as T;
  if (!isObject(value)) return value;
  const entries = Object.entries(value).map(([name, member]) => [
    name,
    secretName.test(name) ? MASK : maskCredentials(member, name === "headers" ? secretHeader : secretName),
  ]);
  return Object.fromEntries(entries);
}

const hasSecretMember = (value: unknown): boolean =>
  isObject(value) && Object.entries(value).some(([name, member]) => secretMember.test(name) || hasSecretMember(member));

/** Whether a body is JSON with a secret member at any depth. */
export const holdsCredentials = (body: string) => hasSecretMember(readJson(body));
