import type { Exhibits } from "../Exhibit";
import { alerts } from "./alerts";
import { buttons } from "./buttons";
import { cards } from "./cards";
import { choices } from "./choices";
import { forms } from "./forms";
import { links } from "./links";

export const controls: Record<string, Exhibits> = {
  buttons,
  choices,
  forms,
  alerts,
  cards,
  links,
};
