/**
 * Makes font files known by family name, as `{ AppIcons: require("….ttf") }`. Resolves when the families of the first
 * screen can be drawn; a browser fetches the others when a text first shows them.
 */
export type FontLoader = (families: Record<string, number>, firstScreen: string[]) => Promise<void>;
