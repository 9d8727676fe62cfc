import { kitStyleOverrides } from "./kitStyleOverrides";
import type { StyleOverrides } from "./OverrideTable";
import { screenStyleOverrides } from "./screenStyleOverrides";

/** How the Medicaid apps restyle controls and screens, by component name. */
export const styleOverrides: StyleOverrides = (colorSchema) => ({
  ...kitStyleOverrides(colorSchema),
  ...screenStyleOverrides(colorSchema),
});
