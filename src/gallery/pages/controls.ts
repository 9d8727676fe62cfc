import type { Exhibits } from "../Exhibit";
import { buttons } from "./buttons";
import { links } from "./links";

export const controls: Record<string, Exhibits> = {
  buttons,
  links,
};
