import { Platform } from "react-native";
import { healthStores } from "../../../../platform/healthStores";
import type { EngagementSDK } from "../../../core/EngagementSDK";
import { EngagementStaticFeature } from "../../../model/EngagementFeatures";
import { AppleHealthHelper } from "./AppleHealthHelper";
import { GoogleFitHelper } from "./GoogleFitHelper";
import type { SpecialDeviceHelper } from "./SpecialDeviceHelper";

/** Helpers listen to the aggregator's SDK for good, so each is made once. */
const known = new WeakMap<EngagementSDK, SpecialDeviceHelper[]>();

/** The health stores of this phone; none in a browser, or in a build without the aggregator's SDK. */
export function getAllSpecialDevices(engagement: EngagementSDK): SpecialDeviceHelper[] {
  const helpers = known.get(engagement) ?? createHelpers(engagement);
  known.set(engagement, helpers);
  return helpers;
}

export const getSpecialDevice = (engagement: EngagementSDK, deviceType: string | undefined) =>
  getAllSpecialDevices(engagement).find((helper) => helper.deviceType === deviceType);

function createHelpers(engagement: EngagementSDK): SpecialDeviceHelper[] {
  const { sdk } = healthStores;
  const isOn = (feature: EngagementStaticFeature) => engagement.staticFeatures.includes(feature);
  if (Platform.OS === "android" && sdk?.googleFit && isOn(EngagementStaticFeature.googleFit)) {
    return [new GoogleFitHelper(engagement, sdk, sdk.googleFit)];
  }
  if (Platform.OS === "ios" && sdk?.healthKit && isOn(EngagementStaticFeature.appleHealth)) {
    return [new AppleHealthHelper(engagement, sdk, sdk.healthKit)];
  }
  return [];
}
