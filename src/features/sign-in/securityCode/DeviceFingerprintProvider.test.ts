/*
 * Checks that two calls made together share one description, and that the id inside it is also
 * written to storage.
 */
import { Platform } from "react-native";
import { getFromStorage } from "../../../app/shared/storage";
import { DeviceFingerprintProvider } from "./DeviceFingerprintProvider";

test("the device is described once, under an id that is kept for the next start", async () => {
  const constants = { ...Platform.constants, Manufacturer: "Acme", Model: "A1", Release: "14", uiMode: "normal" };
  // Has to precede the first call, since the description is built once and then reused.
  jest.spyOn(Platform, "constants", "get").mockReturnValue(constants as never);
  const { getDeviceFingerprint } = DeviceFingerprintProvider;
  // Neither call waits for the other, so two separate runs could store two different ids.
  const [first, second] = await Promise.all([getDeviceFingerprint(), getDeviceFingerprint()]);
  const deviceId = await getFromStorage("deviceId");
  expect(second).toBe(first);
  expect(deviceId).toHaveLength(36);
  expect(first).toMatchObject({
    uaDevice: { model: "A1", type: "normal", vendor: "Acme" },
    uaEngine: { name: deviceId },
    uaOS: { name: "android", version: "14" },
    uaString: deviceId,
  });
});
