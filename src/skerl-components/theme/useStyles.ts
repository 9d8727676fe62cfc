import { useContext, useMemo } from "react";
import { merge } from "../../platform/merge";
import { ComponentsContext } from "./ComponentsContext";
import type { Styles } from "./makeStyles";
import type { Overrides } from "./parts";
import { throttle } from "./throttle";

/** The prop that nearly every component has, by the key of its slice. */
export interface Themed<Key extends keyof Styles> {
  styles?: Overrides<Styles[Key]>;
}

const logMissingProvider = throttle(() => console.debug("useStyles called without a ComponentsContext.Provider"), 100);

/** The shared slice itself, or with overrides a merged copy. */
export function useStyles<Key extends keyof Styles>(key: Key, overrides?: Overrides<Styles[Key]>): Styles[Key] {
  const context = useContext(ComponentsContext);
  if (__DEV__ && context.default) logMissingProvider();
  return overrides ? merge(context.styles[key], overrides) : context.styles[key];
}

/** A slice with the caller's overrides, then with its variants in the given order. Kept until one of them changes. */
export function useVariants<Key extends keyof Styles>(
  key: Key,
  overrides: Overrides<Styles[Key]> | undefined,
  ...variants: (keyof Styles[Key] | false | undefined)[]
): Styles[Key] {
  const slice = useStyles(key);
  const names = variants.filter(Boolean).join();
  return useMemo(() => {
    const base = merge(slice, overrides);
    return merge(base, ...names.split(",").map((name) => base[name]));
  }, [names, overrides, slice]);
}
