/**
 * Makes font files known by family name, as `{ AppIcons: require("….ttf") }`. Resolves when texts can be drawn.
 * A browser fetches the families of the first screen at once, the others when a text first shows them.
 */
export type FontLoader = (families: Record<string, number>, firstScreen: string[]) => Promise<void>;
