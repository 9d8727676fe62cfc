import { PixelRatio } from "react-native";

/** The most that the text of a tile grows. */
export const TILE_TEXT_SCALE = 1.5;

/** A tile widens with its text, or long words would break. */
export const tileWidth = (width: number) => width * Math.min(Math.max(PixelRatio.getFontScale(), 1), TILE_TEXT_SCALE);
