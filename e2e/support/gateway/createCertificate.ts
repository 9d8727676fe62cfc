import { createHash, generateKeyPairSync, sign, X509Certificate } from "node:crypto";

/** One DER value: its tag, its length in the shortest form, its content. */
function der(tag: number, ...parts: Buffer[]) {
  const content = Buffer.concat(parts);
  const size = content.length;
  const length = size < 128 ? [size] : size < 256 ? [0x81, size] : [0x82, size >> 8, size & 255];
  return Buffer.concat([Buffer.from([tag, ...length]), content]);
}

const sequence = (...parts: Buffer[]) => der(0x30, ...parts);
const objectId = (hex: string) => der(0x06, Buffer.from(hex, "hex"));
const time = (at: number) => der(0x18, Buffer.from(new Date(at).toISOString().replace(/[-:T]|\.\d+/g, "")));

const DAY = 86_400_000;
const ECDSA_WITH_SHA256 = sequence(objectId("2a8648ce3d040302"));
const COMMON_NAME = objectId("550403");

/** A new key with a self-signed certificate, and the pin by which a browser can be told to trust it. */
export function createCertificate() {
  const { privateKey, publicKey } = generateKeyPairSync("ec", { namedCurve: "P-256" });
  const keyInfo = publicKey.export({ format: "der", type: "spki" });
  const name = sequence(der(0x31, sequence(COMMON_NAME, der(0x0c, Buffer.from("test")))));
  const serialNumber = der(0x02, Buffer.from([1]));
  const validity = sequence(time(Date.now() - DAY), time(Date.now() + DAY));
  const facts = sequence(serialNumber, ECDSA_WITH_SHA256, name, validity, name, keyInfo);
  const signature = der(0x03, Buffer.from([0]), sign("sha256", facts, privateKey));
  return {
    cert: new X509Certificate(sequence(facts, ECDSA_WITH_SHA256, signature)).toString(),
    key: privateKey.export({ format: "pem", type: "pkcs8" }),
    pin: createHash("sha256").update(keyInfo).digest("base64"),
  };
}
