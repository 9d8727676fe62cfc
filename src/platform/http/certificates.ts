/**
 * The certificate setting, written "name=pin,name=pin": a pin is the base64 SHA-256 of the certificate's public key.
 */
export function readCertificates(setting: string = process.env.EXPO_PUBLIC_CERTIFICATES ?? ""): Record<string, string> {
  const pairs = setting.split(",").filter((pair) => pair.includes("="));
  return Object.fromEntries(
    pairs.map((pair) => {
      const at = pair.indexOf("="); // a pin ends in "=" too
      return [pair.slice(0, at).trim(), pair.slice(at + 1).trim()];
    }),
  );
}
