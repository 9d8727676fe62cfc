import { type BottomTabBarProps, createBottomTabNavigator } from "@react-navigation/bottom-tabs";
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
import { isNavigator, type Navigator, type Screen, type ScreenComponent } from "./Navigator";
import { StackFrame } from "./StackFrame";

type Routes = Record<string, Screen | Navigator>;

export interface Scene {
  route: RouteProp<ParamListBase>;
  navigation: NavigationProp<ParamListBase>;
}

export interface StackOptions {
  first: string;
  routes: Routes;
  /** Draws what stands above a route's screen; nested navigators bring their own. */
  header?: (header: HeaderProps) => ReactNode;
  title?: (routeName: string) => string | undefined;
}

/** What a stack's header may know of its stack. */
export interface HeaderProps {
  scene: { descriptor: { options: { title?: string } } };
  navigation: {
    state: { index: number; routes: { key: string; name: string; params?: object }[] };
    pop(): void;
    goBack(): void;
  };
}

/** The library calls `getComponent` at every draw and remounts the screen when it gets another class. */
const loaded = (load: Screen, wrap: (screen: ScreenComponent) => ScreenComponent = (screen) => screen) => {
  let screen: ScreenComponent | undefined;
  return () => {
    screen ??= wrap(load() ?? Missing);
    return screen;
  };
};

/** Stands for a screen that this build doesn't have: one missing screen never stops the others. */
const Missing = () => null;

const describe = (kind: Navigator["kind"], first: string, routes: Routes, draw: ComponentType): Navigator =>
  Object.assign(draw, { kind, first, routes });

export function createStack({ first, routes, header, title }: StackOptions): Navigator {
  const Stack = createNativeStackNavigator();
  const frame =
    (Content: ScreenComponent): ScreenComponent =>
    (scene: Scene) => (
      <StackFrame {...scene} header={header} title={title}>
        <Content {...scene} />
      </StackFrame>
    );
  const screens = Object.entries(routes).map(([name, target]) =>
    isNavigator(target) ? (
      <Stack.Screen key={name} name={name} component={target} />
    ) : (
      <Stack.Screen key={name} name={name} getComponent={loaded(target, frame)} />
    ),
  );
  return describe("stack", first, routes, () => (
    <Stack.Navigator initialRouteName={first} screenOptions={{ headerShown: false }}>
      {screens}
    </Stack.Navigator>
  ));
}

export function createTabs(first: string, routes: Routes, tabBar: (props: BottomTabBarProps) => ReactNode): Navigator {
  const Tabs = createBottomTabNavigator();
  const screens = Object.entries(routes).map(([name, target]) =>
    isNavigator(target) ? (
      <Tabs.Screen key={name} name={name} component={target} />
    ) : (
      <Tabs.Screen key={name} name={name} getComponent={loaded(target)} />
    ),
  );
  return describe("tabs", first, routes, () => (
    <Tabs.Navigator
      initialRouteName={first}
      tabBar={tabBar}
      screenOptions={{ headerShown: false, popToTopOnBlur: true }}
    >
      {screens}
    </Tabs.Navigator>
  ));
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
  Screen: ComponentType<{ name: string; component?: ComponentType; getComponent?: () => ScreenComponent }>;
};

export function createSwitch(first: string, routes: Routes): Navigator {
  const Switch = createSwitchNavigator();
  const screens = Object.entries(routes).map(([name, target]) =>
    isNavigator(target) ? (
      <Switch.Screen key={name} name={name} component={target} />
    ) : (
      <Switch.Screen key={name} name={name} getComponent={loaded(target)} />
    ),
  );
  return describe("switch", first, routes, () => (
    <Switch.Navigator initialRouteName={first}>{screens}</Switch.Navigator>
  ));
}
