export enum RestrictionName {
  /** The member's benefits are a link to an outside page. */
  BENEFITS_PAGE,
}

export class BasicRestriction {
  constructor(readonly name: RestrictionName) {}
}

export type Restriction = BasicRestriction;

/** One switch. It never changes: every change stores a new one, which also clears the restriction. */
export class Feature {
  constructor(
    readonly isRendered = true,
    /** A reason to offer the item in another form. */
    readonly restriction?: Restriction,
  ) {}
}

export type FeatureMap = Map<string, Feature>;
