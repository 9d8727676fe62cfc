import { createContext, useContext, useEffect, useMemo, useRef } from "react";
import type { StackRoute } from "../EngagementConfig";
import { useConfig, useEngagementSdk } from "../hooks";
import type { EngagementRoutes } from "./EngagementRoutes";
import type { RouteParams } from "./RouteParams";

/** The route of the screen that a component stands on; none for a card that a host has placed elsewhere. */
export const OwnRoute = createContext<StackRoute | undefined>(undefined);

/**
 * The parameters of the screen that the component stands on. A link may open a route without any, so each is optional:
 * `useNavigationParams<EngagementRoutes.PROGRAM_DETAIL>()`.
 */
export function useNavigationParams<Route extends EngagementRoutes>(): Partial<RouteParams<Route>> {
  const route = useContext(OwnRoute);
  const { navigation } = useConfig();
  return useMemo(
    () => (route ? navigation.getNavigationParams({ route }) : {}) as Partial<RouteParams<Route>>,
    [navigation, route],
  );
}

/** Lets the screen decide what the phone's and the browser's back button do while it is in front. */
export function useBackHandler(onPressBack: () => void) {
  const sdk = useEngagementSdk();
  const route = useContext(OwnRoute);
  const latest = useRef({ onPressBack, route });
  latest.current = { onPressBack, route };
  useEffect(() => {
    const { route } = latest.current;
    if (!route) return;
    sdk.config.navigation.setBackHandler(route, () => latest.current.onPressBack());
    return () => sdk.config.navigation.setBackHandler(route, undefined);
  }, [sdk]);
}
