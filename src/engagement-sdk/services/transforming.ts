import { recordsOf } from "../utils/answers";
import type { ServiceContext } from "./ServiceContext";

export type TransformContext = Pick<ServiceContext, "logger" | "pictures">;

/** Gives a transformer its way to read a list that should be there: a missing one is reported and read as empty. */
export const listReader =
  (transformer: string) =>
  <T extends object>(list: T[] | null | undefined, name: string, { logger }: Pick<ServiceContext, "logger">): T[] => {
    if (!Array.isArray(list)) logger.warn(`${name} undefined in ${transformer}`);
    return recordsOf(list);
  };

/** The picture of an article, recipe, challenge or other item of content. */
export const getItemImage = (id: string, { pictures }: TransformContext): string =>
  pictures.getDamImage(`sme_md_lg_${id}.jpg`);

/** Empty without a name. */
export const resolveImage = (name: unknown, resolve: (name: string) => string): string =>
  name && typeof name === "string" ? resolve(name) : "";
