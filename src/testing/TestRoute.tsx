import { NavigationContext } from "@react-navigation/native";
import { Component, type ComponentProps, type ReactNode } from "react";
import { RouteProvider } from "../app/base/RouteProvider";

type Params = Record<string, unknown>;
type Navigation = ComponentProps<typeof NavigationContext>["value"];

interface Props {
  children: ReactNode;
  /** Changed in place, so that a screen that sets parameters at mount finds them there. */
  route: { params: Params };
}

/** What a stack is to its screen: it holds the parameters and tells when the screen comes to the front or leaves it. */
export class TestRoute extends Component<Props> {
  private isFocused = true;
  private readonly listeners = { blur: new Set<() => void>(), focus: new Set<() => void>() };

  private readonly navigation = {
    addListener: (event: "blur" | "focus", listener: () => void) => {
      this.listeners[event]?.add(listener);
      return () => this.listeners[event]?.delete(listener);
    },
    isFocused: () => this.isFocused,
  } as unknown as Navigation;

  private shown?: Params;

  componentDidMount() {
    if (this.shown !== this.props.route.params) this.forceUpdate();
  }

  setFocused(isFocused: boolean) {
    this.isFocused = isFocused;
    for (const listener of [...this.listeners[isFocused ? "focus" : "blur"]]) listener();
  }

  render() {
    this.shown = this.props.route.params;
    return (
      <NavigationContext value={this.navigation}>
        <RouteProvider route={{ key: "screen", params: this.shown }}>{this.props.children}</RouteProvider>
      </NavigationContext>
    );
  }
}
