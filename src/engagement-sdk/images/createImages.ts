import type { ComponentType } from "react";
import type { ImageSourcePropType } from "react-native";
import type { SvgProps } from "../../platform/svg";
import { defaultImages } from "./defaultImages";

export type Drawing = ComponentType<SvgProps>;

export interface Images {
  png: Record<keyof typeof defaultImages.png, ImageSourcePropType>;
  svg: Record<keyof typeof defaultImages.svg, Drawing>;
}

/** A host may add keys of its own and name them in its texts (`imageKey`). */
export interface ImageOverrides {
  png?: Record<string, ImageSourcePropType>;
  svg?: Record<string, Drawing>;
}

/** A new registry in which each picture of the host replaces the one of its key, whole. */
export const createImages = (overrides?: ImageOverrides): Images => ({
  svg: { ...defaultImages.svg, ...overrides?.svg },
  png: { ...defaultImages.png, ...overrides?.png },
});

/** The picture that an `imageKey` of the texts names. For an unknown key it is the trophy, which suits every reward. */
export const getPngByKey = ({ png }: Images, imageKey: string): ImageSourcePropType =>
  Object.keys(png).includes(imageKey) ? png[imageKey as keyof typeof png] : png.achieve;
