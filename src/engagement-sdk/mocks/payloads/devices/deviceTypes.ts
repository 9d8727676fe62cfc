/**
 * Builds mock responses that list the same ten trackers with four, three, two, one or none of them
 * connected. `tracker` fills in the defaults, `byType` keys the records by `type`, and
 * `copyWithout` derives each smaller map from the one before it, so the map constants must stay in
 * this order. `responseOf` then puts the records of a map beside the shared test ids.
 */
export interface Tracker {
  type: string;
  displayName: string;
  tagline: string;
  isConnected: boolean;
  connectUrl?: string;
  disconnectUrl?: string;
  logoUrl?: string;
}

type TrackerMap = Record<string, Tracker>;

export const VALIDIC_TEST_ORG_ID = "a".padStart(24, "0");
export const VALIDIC_TEST_USER_ID = "b".padStart(24, "0");
export const VALIDIC_TEST_MOBILE_TOKEN = "c".repeat(32);
export const VALIDIC_TEST_PROXY_ID = "VALIDIC_TEST_PROXY_ID";
export const TEST_MCID = "TEST_MCID";

const marketplace = (path: string, token = "b".repeat(64)) => `https://marketplace.example.org/${path}?token=${token}`;
/**
 * Has no scheme: `tracker` puts `https:` in front, while the Fitbit record uses it bare, so the
 * mocks hold both forms of logo address.
 */
const LOGOS = "//assets.example.org/cmapi/images/sources";
const connected = { isConnected: true, disconnectUrl: "https://www.example.org" };

/**
 * `differences` is spread last and wins over the defaults, even where it holds an explicit
 * `undefined`: that is how `underarmour` loses its `connectUrl`.
 */
const tracker = (type: string, displayName: string, differences?: Partial<Tracker>): Tracker => ({
  type,
  displayName,
  tagline: "",
  isConnected: false,
  connectUrl: marketplace(`connect/${type}`),
  logoUrl: `https:${LOGOS}/${type}.png`,
  ...differences,
});

/**
 * If two trackers had the same `type`, the later one would replace the earlier.
 */
const byType = (trackers: Tracker[]): TrackerMap => Object.fromEntries(trackers.map((each) => [each.type, each]));

export const deviceTypesMapFourDevices = byType([
  tracker("fitbit", "Fitbit", {
    isConnected: true,
    connectUrl: marketplace("connect/fitbit", "a".repeat(64)),
    disconnectUrl: "https://remove.example.org",
    logoUrl: `${LOGOS}/fitbit.png`,
  }),
  tracker("garmin", "Garmin Connect", connected),
  tracker("ihealth", "iHealth"),
  tracker("nokia", "Withings", { ...connected, logoUrl: `https:${LOGOS}/withings.png` }),
  tracker("strava", "Strava (error on removal)", connected),
  tracker("misfit", "Misfit"),
  tracker("polar", "Polar"),
  tracker("omron", "Omron"),
  tracker("suunto", "Suunto"),
  tracker("underarmour", "UnderArmor Record", {
    connectUrl: undefined,
    disconnectUrl: marketplace("disconnect/underarmour"),
  }),
]);

/**
 * Disconnects a tracker but keeps its record, so the result has as many entries as `map`. The
 * records are copied, which leaves the larger map as it was.
 */
const copyWithout = (map: TrackerMap, type: string) =>
  byType(Object.values(map).map((each) => ({ ...each, isConnected: each.isConnected && each.type !== type })));

/**
 * Leaves garmin, nokia and strava connected; the next three lines disconnect nokia, strava and
 * garmin in turn.
 */
export const deviceTypeMapThreeDevices = copyWithout(deviceTypesMapFourDevices, "fitbit");
export const deviceTypeMapTwoDevices = copyWithout(deviceTypeMapThreeDevices, "nokia");
export const deviceTypeMapOneDevice = copyWithout(deviceTypeMapTwoDevices, "strava");
export const deviceTypeMapZeroDevices = copyWithout(deviceTypeMapOneDevice, "garmin");

/** Shares its tracker records with the map. */
const responseOf = (map: TrackerMap) => ({
  validicOrgId: VALIDIC_TEST_ORG_ID,
  validicUserId: VALIDIC_TEST_USER_ID,
  validicMobileToken: VALIDIC_TEST_MOBILE_TOKEN,
  validicProxyId: VALIDIC_TEST_PROXY_ID,
  mcId: TEST_MCID,
  deviceTypes: Object.values(map),
});

export type MockDeviceTypes = ReturnType<typeof responseOf>;

export const mockDeviceTypesResponseFourDevices = responseOf(deviceTypesMapFourDevices);
export const mockDeviceTypesResponseThreeDevices = responseOf(deviceTypeMapThreeDevices);
export const mockDeviceTypesResponseTwoDevices = responseOf(deviceTypeMapTwoDevices);
export const mockDeviceTypesResponseOneDevice = responseOf(deviceTypeMapOneDevice);
export const mockDeviceTypesResponseZeroDevices = responseOf(deviceTypeMapZeroDevices);
