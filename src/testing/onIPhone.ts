import { Platform } from "react-native";

/** Makes the device say that it is an iPhone, for the tests of the `describe` or file that calls this. */
export function onIPhone() {
  const { OS } = Platform;
  beforeEach(() => void Object.assign(Platform, { OS: "ios" }));
  afterEach(() => void Object.assign(Platform, { OS }));
}
