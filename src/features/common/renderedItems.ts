import type { FeatureNames } from "../../app/features/FeatureNames";
import type { Features } from "../../app/features/Features";
import type { MenuPagesItem } from "../../ui/menuPages";

export type MenuEntry = MenuPagesItem & {
  /** The switch of the entry, or several that must all be on; without one it always shows. */
  feature?: FeatureNames | FeatureNames[];
};

export interface MenuSection {
  items: MenuPagesItem[];
  title: string;
}

/** The entries of a menu whose switches are on. */
export const renderedItems = (features: Pick<Features, "isRendered">, entries: MenuEntry[]): MenuPagesItem[] =>
  entries.filter(({ feature }) => !feature || features.isRendered(feature));
