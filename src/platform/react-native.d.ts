import "react-native";

declare module "react-native" {
  /** Exported by react-native, missing from its types. */
  const Networking: { clearCookies(done: (hadCookies: boolean) => void): void };
}
