/*
 * Builds a copy of the design system's default colours with the host's control colour put in, and
 * provides the resulting styles through context to whatever is nested inside.
 */
import { type ReactNode, useMemo } from "react";
import { merge } from "../../../../platform/merge";
import { ComponentsContext, defaultComponentsColors, makeStyles } from "../../../../skerl-components";
import { useColorScheme } from "../../../core/hooks";

/**
 * Disabled buttons keep this grey whatever colour the host picks, so they stay distinct from
 * active ones.
 */
const INACTIVE = "#e4e4e4";

const colorsWith = (color: string) =>
  merge<typeof defaultComponentsColors>(defaultComponentsColors, {
    button: {
      base: { background: color, border: color },
      baseDisabled: { background: INACTIVE, border: INACTIVE },
      inverted: { border: color, text: color },
    },
    inlineAlert: { base: { colorbar: color, iconFill: color } },
  });

/** Gives the design system's buttons and alerts inside it the host's colour, in place of their own blue. */
export function HostColors({ children }: { children: ReactNode }) {
  const { controlColor } = useColorScheme().cpcc;
  // Rebuilds the styles only when the colour changes. A new object on each render would make every
  // consumer of the context render again.
  const value = useMemo(() => ({ styles: makeStyles(colorsWith(controlColor)) }), [controlColor]);
  return <ComponentsContext value={value}>{children}</ComponentsContext>;
}
