import {
  createNavigatorFactory,
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  StackRouter,
  useNavigationBuilder,
} from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import type { ComponentType, ReactNode } from "react";
import { RouteProvider } from "../../app/base/RouteProvider";
import type { HeaderProps } from "../../ui/headers/HeaderProps";
import { isNavigator, type Navigator, type Screen } from "./Navigator";
import { StackFrame } from "./StackFrame";

type Route = RouteProp<ParamListBase>;

export interface Scene {
  route: Route;
  navigation: NavigationProp<ParamListBase>;
}

export interface StackOptions extends Pick<Navigator, "final" | "routes"> {
  /** A function where it depends on the member: a stack is built once for all of them. */
  first: string | (() => string);
  /** Draws what stands above a route's screen or tabs; nested stacks bring their own. */
  header?: (header: HeaderProps, scene: Scene) => ReactNode;
  /** Gives the titles by route name. Read at each draw of a header, so they follow the language. */
  titles?: (route: Route) => Partial<Record<string, string>>;
  /** Routes that a swipe doesn't leave. */
  withoutSwipe?: readonly string[];
}

type Content = ComponentType<Scene>;
type Wrap = (content: Content) => Content;

const withOwnRoute: Wrap = (Content) => (scene) => (
  <RouteProvider route={scene.route}>
    <Content {...scene} />
  </RouteProvider>
);

/** What a route shows. `wrap` goes around screens and tabs; stacks stand for themselves. */
export function contentOf(target: Screen | Navigator, wrap: Wrap = (screen) => screen) {
  if (isNavigator(target))
    return {
      component: target.kind === "tabs" ? wrap(target as Content) : (target as Content),
    };
  let screen: Content | undefined;
  // The library asks at every draw and mounts the screen anew when it gets another class.
  const getComponent = () => {
    screen ??= wrap(withOwnRoute((target() ?? Missing) as Content));
    return screen;
  };
  return { getComponent };
}

/** Stands for a screen that this build doesn't have: one missing screen never stops the others. */
const Missing = () => null;

export const describe = (
  description: Pick<Navigator, "final" | "first" | "kind" | "routes">,
  draw: ComponentType,
): Navigator => Object.assign(draw, description);

export function createStack({ final, first, routes, header, titles, withoutSwipe }: StackOptions): Navigator {
  const Stack = createNativeStackNavigator();
  const frame: Wrap = (Content) => (scene) => (
    <StackFrame {...scene} header={header} titles={titles}>
      <Content {...scene} />
    </StackFrame>
  );
  const screens = Object.entries(routes).map(([name, target]) => (
    <Stack.Screen
      key={name}
      name={name}
      options={{ gestureEnabled: !withoutSwipe?.includes(name) }}
      {...contentOf(target, frame)}
    />
  ));
  const getFirst = typeof first === "string" ? () => first : first;
  const stack = describe({ final, first: getFirst(), kind: "stack", routes }, () => (
    <Stack.Navigator initialRouteName={getFirst()} screenOptions={{ headerShown: false }}>
      {screens}
    </Stack.Navigator>
  ));
  return Object.defineProperty(stack, "first", { get: getFirst });
}

interface SwitchProps {
  initialRouteName: string;
  children: ReactNode;
}

/** Shows one branch at a time and keeps nothing of the others. */
function SwitchView(props: SwitchProps) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  return <NavigationContent>{descriptors[state.routes[state.index].key].render()}</NavigationContent>;
}

const createSwitchNavigator = createNavigatorFactory(SwitchView) as unknown as () => {
  Navigator: ComponentType<SwitchProps>;
  Screen: ComponentType<{ name: string; component?: Content; getComponent?: () => Content }>;
};

export function createSwitch(first: string, routes: Navigator["routes"]): Navigator {
  const Switch = createSwitchNavigator();
  const screens = Object.entries(routes).map(([name, target]) => (
    <Switch.Screen key={name} name={name} {...contentOf(target)} />
  ));
  return describe({ first, kind: "switch", routes }, () => (
    <Switch.Navigator initialRouteName={first}>{screens}</Switch.Navigator>
  ));
}
