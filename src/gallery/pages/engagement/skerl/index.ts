import type { Exhibits } from "../../../Exhibit";
import { cards } from "./cards";
import { forms } from "./forms";
import { notices } from "./notices";
import { overlays } from "./overlays";
import { pickers } from "./pickers";
import { pieces } from "./pieces";
import { toggles } from "./toggles";

/** The design system of the pharmacy's appointment screens. */
export const skerl: Record<string, Exhibits> = {
  "skerl/pieces": pieces,
  "skerl/cards": cards,
  "skerl/forms": forms,
  "skerl/toggles": toggles,
  "skerl/pickers": pickers,
  "skerl/notices": notices,
  "skerl/overlays": overlays,
};
