/*
 * Checks `AppStore` against real React rendering: who is redrawn, when reducers run and when their
 * completion resolves. `Show` connects itself to the store and records each draw in `draws`, while
 * `Root` supplies the `afterRedraw` callback. Both `store` and `draws` are shared by the module
 * and renewed before each test, so a component must be created after `beforeEach` has run.
 */
import { act, render, screen } from "@testing-library/react-native";
import { Component, PureComponent, type ReactNode } from "react";
import { Text } from "react-native";
import { AppStore } from "./AppStore";

const initial = { name: "Ann", count: 0, list: ["a"] };
type State = typeof initial;

let store: AppStore<State>;
let draws: string[];

/** Shows what `read` gives, and notes each of its draws. */
class Show extends PureComponent<{ id: string; read: () => unknown; onMount?: () => void; children?: ReactNode }> {
  constructor(props: Show["props"]) {
    super(props);
    // Connecting here, before the instance is complete, works because the store waits for the
    // first draw before it wraps the mount methods.
    store.connect(this);
  }

  componentDidMount() {
    this.props.onMount?.();
  }

  render() {
    const { id, read, children } = this.props;
    draws.push(id);
    return (
      <>
        <Text testID={id}>{String(read())}</Text>
        {children}
      </>
    );
  }
}

class Root extends Component<{ children: ReactNode }> {
  componentDidMount() {
    // A `null` state changes nothing, so `Root` isn't drawn again, yet React calls `done` after it
    // has committed the pending updates.
    store.afterRedraw = (done) => this.setState(null, done);
  }

  render() {
    return this.props.children;
  }
}

const shown = (id: string) => screen.getByTestId(id).props.children;
const increase = (state: State, by = 1) => ({ count: state.count + by });

/** Starts an update and waits until it is on the screen. */
async function update<V extends unknown[]>(reducer: (state: State, ...values: V) => Partial<State>, ...values: V) {
  // The promise is kept and awaited outside, because the redraw that resolves it happens as `act`
  // ends.
  let done: Promise<void> | undefined;
  act(() => {
    done = store.update(reducer, ...values);
  });
  await done;
}

beforeEach(() => {
  store = new AppStore({ ...initial });
  draws = [];
});

test("a change redraws those who show it, and nobody else", async () => {
  const readName = () => store.state.name;
  render(
    <Root>
      <Show id="name" read={readName}>
        <Show id="count" read={() => store.state.count} />
      </Show>
      <Show id="list" read={() => store.state.list.join()} />
    </Root>,
  );
  // Forgets the first draws, so that only redraws are compared.
  draws = [];

  await update(increase);
  expect(draws).toEqual(["count"]);
  expect(shown("count")).toBe("1");

  draws = [];
  await update(({ list }) => {
    list.push("b"); // the same list: it counts as changed because the reducer returns it
    return { list };
  });
  expect(draws).toEqual(["list"]);
  expect(shown("list")).toBe("a,b");

  draws = [];
  act(() => {
    store.state = { ...store.state, name: "Bob" };
  });
  // `name` is drawn again with the same `children` element, so the `count` nested in it is left
  // alone.
  expect(draws).toEqual(["name"]);
});

test("each reducer runs once, at once, on the result of the one before; its completion follows the redraw", async () => {
  render(
    <Root>
      <Show id="count" read={() => store.state.count} />
    </Root>,
  );
  const reducer = jest.fn(increase);
  const seen: unknown[] = [];
  let done: Promise<unknown> | undefined;
  act(() => {
    done = Promise.all([
      store.update(reducer, 2).then(() => seen.push(shown("count"))),
      store.update(reducer, 3).then(() => seen.push(shown("count"))),
    ]);
    // Both reducers have run before any redraw: 0 + 2 = 2, then 2 + 3 = 5.
    expect(store.state.count).toBe(5);
    expect(seen).toEqual([]);
  });
  await done;
  expect(reducer).toHaveBeenCalledTimes(2);
  // One redraw serves both updates, so even the first completion sees 5, never 2.
  expect(seen).toEqual(["5", "5"]);
});

// React mounts children first. The update from `inner` comes while `outer` is not yet among the
// readers, so `outer` has to compare versions when it mounts.
test("a component shows a change that came between its draw and its mounting", () => {
  render(
    <Show id="outer" read={() => store.state.count}>
      <Show id="inner" read={() => ""} onMount={() => store.update(increase)} />
    </Show>,
  );
  expect(shown("outer")).toBe("1");
});

test("values outside the tree, and reads on behalf of a component after its draw, are followed too", () => {
  let label = "Name";
  const readLabel = () => {
    store.follow("labels");
    return label;
  };
  const view = render(<Show id="label" read={readLabel} />);
  act(() => {
    label = "Nombre";
    store.changed("labels");
  });
  expect(shown("label")).toBe("Nombre");

  const component = view.UNSAFE_getByType(Show).instance;
  // `Show` itself reads only "labels"; this adds `count` to what it follows.
  store.readAs(component, () => store.state.count);
  draws = [];
  // `void` hides the promise from `act`, which would otherwise have to be awaited.
  act(() => void store.update(increase));
  expect(draws).toEqual(["label"]);
});
