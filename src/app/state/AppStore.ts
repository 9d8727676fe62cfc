import type { Component } from "react";

/** What a mounted component has read, with the version of each value when it was last drawn. */
type Reader = Component & { reads?: Map<string, number>; followed?: boolean };

/**
 * The one state tree of the app, and who shows what of it.
 *
 * A component that reads a key while it is drawn is redrawn when a reducer returns that key, and only then.
 * Values kept outside the tree (labels, switches) take part through `follow` and `changed`.
 */
export class AppStore<S extends object> {
  /** Calls back once everything drawn so far is on the screen; the root component sets it. */
  afterRedraw: (done: () => void) => void = (done) => done();

  private current: S;
  private readonly versions = new Map<string, number>();
  private readonly readers = new Set<Reader>();
  private drawing?: Reader;

  constructor(initial: S) {
    this.current = initial;
  }

  /** The current tree. Read while a component is drawn, it notes which keys that component shows. */
  get state(): S {
    const reader = this.drawing;
    if (!reader) return this.current;
    return new Proxy(this.current, {
      get: (state, key) => {
        if (typeof key === "string") this.note(reader, key);
        return Reflect.get(state, key);
      },
    });
  }

  /** Replaces the whole tree. */
  set state(next: S) {
    const before = this.current as Record<string, unknown>;
    const after = next as Record<string, unknown>;
    this.current = next;
    this.changed(...Object.keys({ ...before, ...after }).filter((key) => before[key] !== after[key]));
  }

  /** Applies a reducer at once; the completion resolves when the change is on the screen. */
  update<A extends unknown[]>(reducer: (state: S, ...values: A) => Partial<S>, ...values: A): Promise<void> {
    const change = reducer(this.current, ...values);
    this.current = { ...this.current, ...change };
    this.changed(...Object.keys(change));
    return new Promise((done) => this.afterRedraw(done));
  }

  /** Notes that the component being drawn shows a value kept outside the tree. */
  follow(key: string) {
    if (this.drawing) this.note(this.drawing, key);
  }

  /** Redraws whoever shows one of these values. A value changed in place counts as changed too. */
  changed(...keys: string[]) {
    for (const key of keys) this.versions.set(key, this.version(key) + 1);
    for (const reader of [...this.readers]) this.refresh(reader);
  }

  /** Runs `read` on behalf of a component, also outside its own drawing (rows of a list, layout functions). */
  readAs<T>(reader: Component, read: () => T): T {
    const outer = this.drawing;
    this.drawing = reader;
    try {
      return read();
    } finally {
      this.drawing = outer;
    }
  }

  /** Makes a component redraw with what it reads. Called once, from its constructor. */
  connect(component: Component) {
    const reader: Reader = component;
    const { render } = reader;
    reader.render = () => {
      // The first draw is the first moment at which the subclass is complete.
      if (!reader.followed) this.watch(reader);
      reader.reads = new Map([...(reader.reads?.keys() ?? [])].map((key) => [key, this.version(key)]));
      return this.readAs(reader, () => render.call(reader));
    };
  }

  private watch(reader: Reader) {
    const { componentDidMount, componentWillUnmount } = reader;
    reader.followed = true;
    reader.componentDidMount = () => {
      this.readers.add(reader);
      this.refresh(reader);
      componentDidMount?.call(reader);
    };
    reader.componentWillUnmount = () => {
      this.readers.delete(reader);
      componentWillUnmount?.call(reader);
    };
  }

  private note(reader: Reader, key: string) {
    reader.reads ??= new Map();
    if (!reader.reads.has(key)) reader.reads.set(key, this.version(key));
  }

  private refresh(reader: Reader) {
    for (const [key, version] of reader.reads ?? []) {
      if (version === this.version(key)) continue;
      reader.reads?.set(key, this.version(key));
      reader.forceUpdate();
      return;
    }
  }

  private version(key: string) {
    return this.versions.get(key) ?? 0;
  }
}
