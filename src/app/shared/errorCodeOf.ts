/** The code of a failed request; nothing for an error of another kind. */
export function errorCodeOf(failure: unknown): string | undefined {
  const { code, errorCode } = Object(failure);
  const found = errorCode ?? code;
  return found == null ? undefined : String(found);
}
