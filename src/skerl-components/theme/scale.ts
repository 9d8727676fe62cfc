import { getColumnWidth } from "../../platform/column";

const DESIGN_WIDTH = 375;

/** Sizes grow on a wider phone and never shrink. The width is read once: a later rotation changes nothing. */
export const SCALE_FACTOR = Math.sqrt(Math.max(1, getColumnWidth() / DESIGN_WIDTH));

/** Design points as points of this device. */
export const scale = (points: number) => points * SCALE_FACTOR;

/** A caller's size: a whole number counts as design points, one with a fraction as scaled already. */
export const scaleIfWhole = (size: number) => (Number.isInteger(size) ? scale(size) : size);

export const spacing = {
  u1: scale(1),
  u5: scale(5),
  u10: scale(10),
  u15: scale(15),
  u20: scale(20),
  u30: scale(30),
  u40: scale(40),
};
