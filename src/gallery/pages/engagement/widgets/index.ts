import type { Exhibits } from "../../../Exhibit";
import { alerts } from "./alerts";
import { cards } from "./cards";
import { charts } from "./charts";
import { controls } from "./controls";
import { overlays } from "./overlays";
import { pictureCards } from "./pictureCards";
import { pieces } from "./pieces";
import { glyphs, texts } from "./texts";

/** The dashboard's component library, in its default colours. */
export const widgets: Record<string, Exhibits> = {
  "widgets/texts": texts,
  "widgets/pieces": pieces,
  "widgets/cards": cards,
  "widgets/pictureCards": pictureCards,
  "widgets/charts": charts,
  "widgets/alerts": alerts,
  "widgets/controls": controls,
  "widgets/overlays": overlays,
  "widgets/glyphs": glyphs,
};
