export const getMaskedBankName = (name: string): string => `**${name.slice(-4)}`;

/** For a name that ends in a separator and four digits. */
export const getMaskedName = (name: string): string => `${name.slice(0, -5)} ****${name.slice(-4)}`;

/** As many stars as the length, after the part that may be seen. */
export const getMaskedText = (length: number, visible: string): string =>
  length <= visible.length ? "*".repeat(length) : visible.padEnd(length, "*");

export const maskPasswordCharacters = (text: string): string => text.replace(/./g, "•");

/** The first character, then at most 15 mask characters, then the domain. */
export function partiallyMaskEmail(email = "", mask = "*"): string {
  const [name] = email.split("@");
  return name.charAt(0) + mask.repeat(Math.min(Math.max(name.length - 1, 0), 15)) + email.slice(name.length);
}
