/*
 * Holds the styles that components draw with, and the setter by which a host can replace them.
 * Without a provider, the default colours apply and there is no setter.
 */
import { createContext, useContext } from "react";
import { defaultComponentsColors } from "./defaultComponentsColors";
import { makeStyles, type Styles } from "./makeStyles";

export interface ComponentsContextValue {
  /** Set only where no provider stands above. */
  default?: boolean;
  setStyles?: (styles: Styles) => void;
  styles: Styles;
}

export const ComponentsContext = createContext<ComponentsContextValue>({
  default: true,
  styles: makeStyles(defaultComponentsColors),
});

export function useSetStyles() {
  const { setStyles } = useContext(ComponentsContext);
  // Also thrown below a provider that passes no `setStyles`.
  if (!setStyles) throw new Error("useSetStyles called without a ComponentsContext.Provider");
  return setStyles;
}
