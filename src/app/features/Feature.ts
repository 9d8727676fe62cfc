/** One switch. It never changes: every change stores a new one, which also clears the restriction. */
export class Feature {
  constructor(
    readonly isRendered = true,
    /** The item is offered in another form: benefits as a link to an outside page. */
    readonly isRestricted = false,
  ) {}
}

export type FeatureMap = Map<string, Feature>;
