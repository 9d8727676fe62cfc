import type { ColorScheme } from "../theme/colorScheme";
import { type Style, sheet } from "../theme/sheet";

export function defaultDataBlockStyles({ typography }: ColorScheme) {
  const cell: Style = {
    backgroundColor: "#eeeeee",
    color: typography.bodyCopy,
    flex: 1,
    fontFamily: "SFProText-Regular",
    fontSize: 15,
    // With the padding one line is 42 high, and a second stays close to it.
    lineHeight: 22,
    marginRight: 10,
    minWidth: 0,
    paddingHorizontal: 8,
    paddingVertical: 10,
    textAlign: "left",
  };
  return sheet({
    container: { alignItems: "stretch", flexDirection: "row", height: 42, marginBottom: 5 },
    label: { ...cell, fontFamily: "SFProText-Semibold" },
    value: { ...cell, fontSize: 16 },
  });
}
