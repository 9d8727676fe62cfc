/*
 * Gathers the exhibit sets of the sibling modules under their page names. Code that lists the
 * record by its keys meets them in the order written here.
 */
import type { Exhibits } from "../Exhibit";
import { alerts } from "./alerts";
import { buttons } from "./buttons";
import { cards } from "./cards";
import { choices } from "./choices";
import { forms } from "./forms";
import { links } from "./links";
import { lists } from "./lists";
import { modals } from "./modals";
import { pickers } from "./pickers";
import { search } from "./search";

export const controls: Record<string, Exhibits> = {
  buttons,
  choices,
  forms,
  alerts,
  cards,
  lists,
  links,
  modals,
  pickers,
  search,
};
