import type { Exhibits } from "../Exhibit";
import { icons } from "./icons";
import { pictures } from "./pictures";
import { typography } from "./typography";

export const pages: Record<string, Exhibits> = {
  typography,
  icons,
  pictures,
};
