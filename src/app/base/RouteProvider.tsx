import { type ReactNode, useMemo } from "react";
import { AppContext, useAppContext } from "./AppContext";
import type { ScreenRoute } from "./AppContextInterface";

/** Gives the components of a screen their own route, and renders them again when its parameters change. */
export function RouteProvider({ children, route: { key, params } }: { children: ReactNode; route: ScreenRoute }) {
  const appContext = useAppContext();
  const value = useMemo(() => ({ appContext, route: { key, params } }), [appContext, key, params]);
  return <AppContext value={value}>{children}</AppContext>;
}
