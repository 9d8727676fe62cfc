import type { Exhibits } from "../Exhibit";
import { buttons } from "./buttons";
import { dialogs } from "./dialogs";
import { icons } from "./icons";
import { pictures } from "./pictures";
import { typography } from "./typography";

export const pages: Record<string, Exhibits> = {
  typography,
  buttons,
  dialogs,
  icons,
  pictures,
};

/** Pages whose examples cover the screen: there the gallery lists their names only. */
export const shownAlone = new Set(["dialogs"]);
