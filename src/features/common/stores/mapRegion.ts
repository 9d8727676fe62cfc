import type { Coordinates } from "../../../app/shared/location";
import type { MapRegion } from "../../../platform/map";

/** `x` is the latitude, `y` the longitude. */
type BoundingBox = Record<"x0" | "x1" | "y0" | "y1", number>;

export interface CenterPoint extends Coordinates {
  /** The side of the area to show, in metres. */
  accuracy?: number;
}

const METRES_PER_DEGREE = 111320;
/** Degrees that a region is wider than its items, both sides together. */
const MARGIN = 0.02;

/** The list must not be empty. */
function getBoundingBox(items: Coordinates[]): BoundingBox {
  const xs = items.map(({ latitude }) => latitude);
  const ys = items.map(({ longitude }) => longitude);
  return { x0: Math.min(...xs), x1: Math.max(...xs), y0: Math.min(...ys), y1: Math.max(...ys) };
}

const getCenterPoint = ({ x0, x1, y0, y1 }: BoundingBox) => ({ latitude: (x0 + x1) / 2, longitude: (y0 + y1) / 2 });

const getDeltasFromMapItems = ({ x0, x1, y0, y1 }: BoundingBox) => ({
  latitudeDelta: x1 - x0 + MARGIN,
  longitudeDelta: y1 - y0 + MARGIN,
});

const getDeltasFromCenterPoint = ({ accuracy = MARGIN * METRES_PER_DEGREE, latitude }: CenterPoint) => ({
  latitudeDelta: accuracy / METRES_PER_DEGREE,
  longitudeDelta: accuracy / (METRES_PER_DEGREE * Math.cos((latitude * Math.PI) / 180)),
});

/** The region that holds all items; without items, the surroundings of the centre point. */
export function getMapRegion(items: Coordinates[], centerPoint: CenterPoint): MapRegion {
  if (!items.length) {
    return {
      latitude: centerPoint.latitude,
      longitude: centerPoint.longitude,
      ...getDeltasFromCenterPoint(centerPoint),
    };
  }
  const box = getBoundingBox(items);
  return { ...getCenterPoint(box), ...getDeltasFromMapItems(box) };
}
