/*
 * Builds one exhibit for each image name that the factory can draw. A name whose drawing throws or
 * gives nothing gets no exhibit.
 */
import { ZelbronaImageFactory } from "../../brand/images/ZelbronaImageFactory";
import { ImageNames } from "../../ui/theme/ImageNames";
import type { Exhibits } from "../Exhibit";

const draw = (name: ImageNames) => {
  try {
    return ZelbronaImageFactory.createImage(name);
  } catch {
    return null; // a key without a picture
  }
};

/**
 * `filter` draws each name once when the module loads; the kept names are drawn again at every
 * render of their exhibit.
 */
export const pictures: Exhibits = Object.fromEntries(
  Object.values(ImageNames)
    .filter(draw)
    .map((name) => [name, () => draw(name)]),
);
