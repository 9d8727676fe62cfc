import type { Exhibits } from "../Exhibit";
import { buttons } from "./buttons";
import { choices } from "./choices";
import { forms } from "./forms";
import { links } from "./links";

export const controls: Record<string, Exhibits> = {
  buttons,
  choices,
  forms,
  links,
};
