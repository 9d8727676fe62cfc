/**
 * Fills the given array with the browser's cryptographic random numbers and returns it.
 */
type Values = Uint8Array<ArrayBuffer> | Uint32Array<ArrayBuffer>;

export const getRandomValues = <T extends Values>(values: T): T => crypto.getRandomValues(values);
