/*
 * Gathers the exhibits of the gallery into one record, from page name to exhibits. A shorthand
 * entry is a single page named after its variable, while a spread entry brings in several pages
 * under their own keys.
 */
import type { Exhibits } from "../Exhibit";
import { account } from "./account";
import { common } from "./common";
import { controls } from "./controls";
import { dialogs } from "./dialogs";
import { engagementImages } from "./engagement/images";
import { skerl } from "./engagement/skerl";
import { engagementTexts } from "./engagement/texts";
import { widgets } from "./engagement/widgets";
import { headers } from "./headers";
import { icons } from "./icons";
import { menus } from "./menus";
import { paymentMethods } from "./paymentMethods";
import { pictures } from "./pictures";
import { pricing } from "./pricing";
import { renewal } from "./renewal";
import { reviewCards } from "./reviewCards";
import { sheets } from "./sheets";
import { specialtyOrder } from "./specialtyOrder";
import { typography } from "./typography";

/**
 * If two sources use the same key, the later one silently replaces the earlier. The prefix in keys
 * such as widgets/controls prevents that. The names in shownAlone are plain strings and must match
 * the keys here exactly.
 */
export const pages: Record<string, Exhibits> = {
  typography,
  ...controls,
  ...common,
  account,
  paymentMethods,
  dialogs,
  headers,
  menus,
  sheets,
  icons,
  pictures,
  pricing,
  renewal,
  reviewCards,
  specialtyOrder,
  engagementImages,
  engagementTexts,
  ...widgets,
  ...skerl,
};

/** Pages whose examples cover the screen: there the gallery lists their names only. */
export const shownAlone = new Set(["dialogs", "menus", "sheets", "skerl/overlays", "widgets/overlays"]);
