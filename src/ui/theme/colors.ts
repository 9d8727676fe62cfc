/*
 * Names the fixed colours that the theme is built from, together with the page padding and a
 * column width measured once on load.
 */
import { getColumnWidth } from "../../platform/column";

export const BADGE_BLUE = "#133340";
export const GREY_OVERLAY = "rgba(51, 51, 51, 0.9)";
export const BLACK = "#000000";
export const GREY_OVERLAY_SOLID = "#3c3c3c";
/**
 * Eight hex digits end with the alpha, so the last 00 makes this fully transparent.
 */
export const CLEAR = "#00000000";
export const GREY_SILVER = "#999999";
export const BLUE_LIGHT = "#009CDC";
export const SIENNA = "#A35C00";
export const GREEN_DARK = "#4e7c31";
export const GREY_DARK = "#666666";
/**
 * GREEN_DARK at a tenth of its strength: 4e, 7c and 31 in hex are 78, 124 and 49.
 */
export const GREEN_DARK_OPAQUE = "rgba(78, 124, 49, .1)";
export const OFFWHITE = "#fafafa";
export const CHARCOAL_DARK = "#3d3d3d";
export const RED = "#bc2739";
export const CHARCOAL = "#333333";
export const RED_DARK = "#d0021b";
export const GREY = "#dcdcdc";
/**
 * RED at a tenth of its strength, so the two must be changed together.
 */
export const RED_OPAQUE = "rgba(188, 39, 57, 0.1)";
export const GREY_LIGHT = "#eeeeee";
export const TEAL_DARK = "#007d8a";
export const GREY_MEDIUM = "#929292";
export const WHITE = "#ffffff";
export const WHITE_ORANGE_PALE = "#DE7C0010";

export const DEFAULT_PAGE_PADDING = 20;
/** Fixed when the app starts. */
export const DEVICE_WIDTH = getColumnWidth();
