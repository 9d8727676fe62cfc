/**
 * Small style fragments to spread into larger ones. Sizes are used as given, so callers scale them
 * first. Since a spread copies plain keys, a property written after it wins, as when `row` is
 * followed by another `justifyContent`.
 */
export const square = (side: number) => ({ height: side, width: side });

export const disc = (diameter: number) => ({ ...square(diameter), borderRadius: diameter / 2 });

export const centered = { alignItems: "center", justifyContent: "center" } as const;

export const row = { alignItems: "center", flexDirection: "row" } as const;

export const fill = { bottom: 0, left: 0, position: "absolute", right: 0, top: 0 } as const;

export const ruleBelow = (borderColor: string) => ({ borderBottomWidth: 1, borderColor });

export const shadow = (shadowColor: string, down: number, shadowRadius: number) => ({
  shadowColor,
  shadowOffset: { height: down, width: 0 },
  shadowOpacity: 1,
  shadowRadius,
});
