import type { Themed } from "../theme/Themed";
import type { defaultSwitchStyles } from "./switches.style";

/** Holds its name in the library; it has no look. */
export const UserToggle = (_: Themed<typeof defaultSwitchStyles>) => null;
