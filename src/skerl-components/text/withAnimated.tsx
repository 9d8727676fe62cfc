import { Component, type ComponentType } from "react";
import { Animated } from "react-native";

/** Lets animated values drive any component: `Animated` needs one that it can hold a ref to. */
export function withAnimated<Props extends object>(Inner: ComponentType<Props>) {
  class WithAnimated extends Component<Props> {
    static displayName = `WithAnimated(${Inner.displayName || Inner.name || "Component"})`;

    render() {
      return <Inner {...this.props} />;
    }
  }
  return Animated.createAnimatedComponent(WithAnimated as ComponentType<Props>);
}
