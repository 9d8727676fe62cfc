/** A value read anew on every `get`, so that long-lived objects see a switch that changed after they were built. */
export class Provider<T> {
  constructor(private readonly providerFunction: () => T) {}

  get(): T {
    return this.providerFunction();
  }
}
