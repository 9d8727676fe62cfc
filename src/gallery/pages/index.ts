import type { Exhibits } from "../Exhibit";
import { controls } from "./controls";
import { dialogs } from "./dialogs";
import { headers } from "./headers";
import { icons } from "./icons";
import { pictures } from "./pictures";
import { typography } from "./typography";

export const pages: Record<string, Exhibits> = {
  typography,
  ...controls,
  dialogs,
  headers,
  icons,
  pictures,
};

/** Pages whose examples cover the screen: there the gallery lists their names only. */
export const shownAlone = new Set(["dialogs"]);
