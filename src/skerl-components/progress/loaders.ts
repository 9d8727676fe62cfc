import { colors } from "../theme";

/** An arc that circles on its track, one turn in `duration` milliseconds. */
export interface LoaderAnimation {
  source: { arcColor: string; duration: number; trackColor: string };
}

export const loaderLightBG: LoaderAnimation = {
  source: { arcColor: colors.PRIMARY, duration: 900, trackColor: colors.BLUE_BED2F6 },
};

export const loaderDarkBG: LoaderAnimation = {
  source: { arcColor: colors.WHITE, duration: 900, trackColor: `${colors.WHITE}40` },
};
