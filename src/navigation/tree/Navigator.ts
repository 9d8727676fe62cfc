import type { ComponentType, JSXElementConstructor } from "react";

/** A component with whatever props. */
export type ScreenComponent = JSXElementConstructor<never>;

/** Loads a screen on its first visit. */
export type Screen = () => ScreenComponent | undefined;

/** A drawable navigator that also tells its routes, so that a route can be found by name anywhere in the tree. */
export type Navigator = ComponentType & {
  kind: "switch" | "stack" | "tabs";
  first: string;
  /** A page that can't be gone back from: the pages beneath it close when it opens. */
  final?: string;
  routes: Record<string, Screen | Navigator>;
};

export const isNavigator = (target: Screen | Navigator | undefined): target is Navigator =>
  target !== undefined && "routes" in target;
