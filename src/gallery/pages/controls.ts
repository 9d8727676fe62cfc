import type { Exhibits } from "../Exhibit";
import { buttons } from "./buttons";
import { forms } from "./forms";
import { links } from "./links";

export const controls: Record<string, Exhibits> = {
  buttons,
  forms,
  links,
};
