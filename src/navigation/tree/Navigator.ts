import type { ComponentType } from "react";

export type ScreenComponent = ComponentType<any>;

/** Loads a screen on its first visit. */
export type Screen = () => ScreenComponent | undefined;

/** A drawable navigator that also tells its routes, so that a route can be found by name anywhere in the tree. */
export type Navigator = ComponentType & {
  kind: "switch" | "stack" | "tabs";
  first: string;
  routes: Record<string, Screen | Navigator>;
};

export const isNavigator = (target: Screen | Navigator | undefined): target is Navigator =>
  target !== undefined && "routes" in target;
