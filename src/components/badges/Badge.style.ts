/*
 * Builds the style slices of two badge kinds on a shared base. The empty entries matter:
 * `BaseBadge` reads `styles.icon.height`, which would throw without an `icon` entry.
 */
import { sheet } from "../theme/sheet";

const base = sheet({
  buttonContainer: {},
  description: {},
  headContainer: {},
  icon: {},
  iconContainer: { justifyContent: "center", marginRight: 15 },
  rootContainer: { flex: 1, flexDirection: "row", paddingVertical: 10 },
  status: {},
  title: {},
});

export type BadgeStyles = typeof base;

export const badge1Styles = (): BadgeStyles => ({ ...base, title: { color: "#2453a6" } });

/**
 * Entries given here replace the base's entries whole.
 */
export const badge2Styles = (): BadgeStyles => ({
  ...base,
  headContainer: { columnGap: 8, flexDirection: "row", flexWrap: "wrap", width: "100%" },
  status: { flexGrow: 1, textAlign: "right" },
  title: { flexGrow: 1, flexShrink: 1 },
});
