import type { NativeStackNavigationOptions } from "@react-navigation/native-stack";

/** The options of a stack's top screen that make it appear without animation when it covers the named route. */
export const stopScreenAnimation = (
  { routes }: { routes: readonly { name: string }[] },
  routeName: string,
): NativeStackNavigationOptions | undefined => (routes.at(-2)?.name === routeName ? { animation: "none" } : undefined);
