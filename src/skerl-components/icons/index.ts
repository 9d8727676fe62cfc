/*
 * Defines the icon set as outlines on the 50 by 50 grid of `createIcon`. Round shapes come from
 * two helpers, and the other outlines are written out by hand.
 */
import { createIcon } from "./createIcon";

export { CollapseIcon } from "./CollapseIcon";
export type { IconComponent } from "./createIcon";

/**
 * A circle around (x, y), drawn from its top as two half arcs, because one arc can't end where it
 * starts. `dot(25, 25, 24)` starts at 25 1, goes 48 down and 48 back up.
 */
const dot = (x: number, y: number, r: number) =>
  `M${x} ${y - r}a${r} ${r} 0 1 0 0 ${2 * r}a${r} ${r} 0 1 0 0 ${-2 * r}z`;

/**
 * The inner circle cuts the outer one, which leaves a band 3.5 wide.
 */
const ring = dot(25, 25, 24) + dot(25, 25, 20.5);

export const CheckIcon = createIcon("M0 27l7-7 11 11L43 6l7 7-32 32z");
export const ChevronDownIcon = createIcon("M4.5 12 .5 16 25 40.5 49.5 16l-4-4L25 32.5z");
export const ChevronLeftIcon = createIcon("M38 4.5 34 .5 9.5 25 34 49.5l4-4L17.5 25z");
export const ChevronUpIcon = createIcon("M4.5 38 .5 34 25 9.5 49.5 34l-4 4L25 17.5z");
export const CloseIcon = createIcon(
  "M3.5 0 25 21.5 46.5 0 50 3.5 28.5 25 50 46.5 46.5 50 25 28.5 3.5 50 0 46.5 21.5 25 0 3.5z",
);
/**
 * The smaller triangle hollows out the larger one; the bar and the dot lie inside that hole and so
 * are filled again.
 */
export const ErrorIcon = createIcon("M25 2 50 47H0z", "M25 9.5 6.2 43.4h37.6z", "M23 19h4v13h-4z", dot(25, 37.5, 2.5));
export const ExternalLinkIcon = createIcon(
  "M2 8h21v4.5H6.5v31h31V27H42v21H2z",
  "M30 2h18v18h-4.5V9.7L23.2 30 20 26.8 40.3 6.5H30z",
);
export const FamilyIcon = createIcon(
  dot(12, 12, 6),
  dot(38, 12, 6),
  dot(25, 25, 4.5),
  "M3 43V28q0-8 9-8 4 0 6 2v8q-3 3-3 7v6z",
  "M47 43V28q0-8-9-8-4 0-6 2v8q3 3 3 7v6z",
  "M18 43v-5q0-6.5 7-6.5t7 6.5v5z",
);
export const InfoIcon = createIcon(ring, dot(25, 14.5, 2.5), "M23 21h4v17h-4z");
export const LinkIcon = createIcon("M12 4.5 16 .5 40.5 25 16 49.5l-4-4L32.5 25z");
export const MoreUsersIcon = createIcon(ring, dot(14, 25, 3.5), dot(25, 25, 3.5), dot(36, 25, 3.5));
export const PlusIcon = createIcon("M23.075 4h3.85v19.075H46v3.85H26.925V46h-3.85V26.925H4v-3.85h19.075z");
export const SpecialToggleCheckIcon = createIcon("M1 27l4.5-4.5L19 36 44.5 6 49 10 19.5 45.5z");
export const SuccessIcon = createIcon(ring, "M12.5 26.5l2.8-2.8 6.2 6.2 13.2-13.7 2.8 2.8-16 16.5z");
