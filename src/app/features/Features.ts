import type { Observable, Subscription } from "../../platform/streams";
import { type AppData, type MemberContext, MemberRestrictions } from "../../types";
import type { AppContextInterface } from "../base/AppContextInterface";
import { engagementFeatures, featuresOffAtStart } from "./defaultFeatures";
import { Feature, type FeatureMap } from "./Feature";
import { FeatureNames } from "./FeatureNames";

export type FeatureName = FeatureNames | `${FeatureNames}`;

export type FeaturesContext = Pick<AppContextInterface, "logger" | "state">;

/** What the start-up content says of the switches. */
export type FlagRecord = Pick<AppData, "featureFlags">;

const offWhenRestricted: readonly [FeatureNames, MemberRestrictions][] = [
  [FeatureNames.PROFILE_VOICE_NUMBERS, MemberRestrictions.TELEPHONE_CHANGE],
  [FeatureNames.ADD_EDIT_ALTERNATE_ADDRESS, MemberRestrictions.NO_ALTERNATE_ADDRESS],
  [FeatureNames.ADD_EDIT_HOME_ADDRESS, MemberRestrictions.HOME_ADDRESS_CHANGE],
  [FeatureNames.ADD_EDIT_MAILING_ADDRESS, MemberRestrictions.MAILING_ADDRESS_CHANGE],
];

/**
 * The switches of the app's optional parts. Each record of start-up content brings them up to date: first the tables
 * of a subclass, then the member's restrictions, then the flags of the record.
 *
 * The constructor calls what a subclass overrides, so the overrides may not use fields of their own.
 */
export class Features<C extends FeaturesContext = FeaturesContext> {
  features: FeatureMap = new Map(Object.values(FeatureNames).map((name) => [name, new Feature()]));

  private announced: FeatureMap;
  private isAnnouncing = false;
  private readonly subscription: Subscription;

  constructor(
    protected readonly appContext: C,
    /** Gives a new listener every earlier record first. */
    flags: Observable<FlagRecord>,
    /** Called once switches have changed, soon after the change. */
    private readonly onChange: () => void = () => {},
  ) {
    for (const name of featuresOffAtStart) this.features.set(name, new Feature(false));
    this.setDisabledFeatures(appContext.state.memberContext, this.features);
    this.subscription = flags.subscribe((record) => this.onAppDataUpdate(record));
    this.announced = this.features;
  }

  /** Ends the updates: for a registry that has been replaced. */
  dispose() {
    this.subscription.unsubscribe();
  }

  /** For a list: whether all of them are on. */
  isRendered(name: FeatureName | readonly FeatureName[]): boolean {
    if (typeof name !== "string") return name.every((one) => this.isRendered(one));
    return this.features.get(name)?.isRendered ?? false;
  }

  isRestricted(name: FeatureName): boolean {
    return this.features.get(name)?.isRestricted ?? false;
  }

  setRendered(name: FeatureName, isRendered: boolean) {
    this.replace(new Map(this.features).set(name, new Feature(isRendered)));
  }

  disableEngagement() {
    const features = new Map(this.features);
    for (const name of engagementFeatures) features.set(name, new Feature(false));
    this.replace(features);
  }

  onAppDataUpdate(record: FlagRecord) {
    const { memberContext } = this.appContext.state;
    const features = new Map(this.features);
    this.setDisabledFeatures(memberContext, features);
    this.setMemberRestrictedFeatures(memberContext, features);
    for (const [name, enabled] of this.getFeatureFlags(record)) features.set(name, new Feature(enabled));
    this.replace(features);
  }

  /** The flags of a record by the member's name in `FeatureNames`, not by its value. */
  getFeatureFlags(record: FlagRecord): Map<string, boolean> {
    const flags = new Map<string, boolean>();
    const entries: unknown = record?.featureFlags;
    for (const entry of Array.isArray(entries) ? entries : []) {
      const { featureName, enabled = true } = entry ?? {};
      if (this.isFeature(featureName)) flags.set(featureName, enabled === true);
      else this.appContext.logger.error(`Unable to set feature for featureName: ${featureName}`);
    }
    return flags;
  }

  isFeature(name: string): name is keyof typeof FeatureNames {
    return Object.hasOwn(FeatureNames, name);
  }

  /** Changes the given switches by the member's plan and state. */
  setDisabledFeatures(_memberContext: MemberContext, _features: FeatureMap) {}

  setMemberRestrictedFeatures(memberContext: MemberContext, features: FeatureMap) {
    const { restrictionInfo } = memberContext;
    if (!restrictionInfo) return;
    for (const [name, restriction] of offWhenRestricted)
      features.set(name, new Feature(!restrictionInfo.restrictions?.includes(restriction)));
  }

  /** Runs after the updates of one step, so that a replay of many records costs one call. */
  protected onUpdated() {
    if (!sameSwitches(this.announced, this.features)) this.onChange();
    this.announced = this.features;
  }

  private replace(features: FeatureMap) {
    this.features = features;
    if (this.isAnnouncing) return;
    this.isAnnouncing = true;
    Promise.resolve().then(() => {
      this.isAnnouncing = false;
      this.onUpdated();
    });
  }
}

function sameSwitches(a: FeatureMap, b: FeatureMap) {
  return (
    a.size === b.size &&
    [...a].every(([name, { isRendered, isRestricted }]) => {
      const other = b.get(name);
      return other?.isRendered === isRendered && other.isRestricted === isRestricted;
    })
  );
}
