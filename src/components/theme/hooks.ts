import { useMemo } from "react";
import { Platform } from "react-native";
import { isRecord, merge } from "../../platform/merge";
import { useBehaviorSubject } from "../../platform/streams/useBehaviorSubject";
import type { ComponentStyles } from "./createStyles";
import { PeloraComponents } from "./PeloraComponents";
import type { Overrides } from "./sheet";

export const useColorScheme = () => useBehaviorSubject(PeloraComponents.current.colorScheme)[0];

export const useAccessibility = () => useBehaviorSubject(PeloraComponents.current.accessibility)[0];

/** On a phone `flex: 0` keeps a box at the size of its content; a browser would shrink it to nothing. */
function spellOutZeroFlex(styles: unknown) {
  if (!isRecord(styles)) return;
  if (styles.flex === 0) {
    styles.flexGrow ??= 0;
    styles.flex = undefined;
  }
  Object.values(styles).forEach(spellOutZeroFlex);
}

/** A widget's slice of the style tree with its own overrides. The same object comes back until either changes. */
export function useStyles<Slice>(
  selector: (styles: ComponentStyles) => Slice,
  overrides?: Overrides<NoInfer<Slice>>,
): Slice {
  const slice = selector(useBehaviorSubject(PeloraComponents.current.styles)[0]);
  return useMemo(() => {
    const styles = merge<Slice>(slice, overrides);
    if (Platform.OS === "web") spellOutZeroFlex(styles);
    return styles;
  }, [slice, overrides]);
}
