/**
 * The certificate setting, written "name=pin,name=pin": a pin is the base64 SHA-256 of the certificate's public key.
 * A name may come again, with the pin of the next certificate.
 */
export function readCertificates(setting: string = process.env.EXPO_PUBLIC_CERTIFICATES ?? "") {
  const certificates: Record<string, string[]> = {};
  for (const pair of setting.split(",").filter((pair) => pair.includes("="))) {
    const at = pair.indexOf("="); // a pin ends in "=" too
    const name = pair.slice(0, at).trim();
    certificates[name] = [...(certificates[name] ?? []), pair.slice(at + 1).trim()];
  }
  return certificates;
}
