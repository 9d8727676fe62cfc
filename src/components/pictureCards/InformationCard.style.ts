/*
 * Builds the styles of the information cards from one template, to which each kind brings its root
 * box and its icon size. The dark colours are kept apart, for `InformationCard` to merge over the
 * caller's overrides.
 */
import { type Style, sheet } from "../theme/sheet";

/**
 * One `iconSize` serves as width and height, so the icon box is square. The empty entries keep
 * their keys in `InformationCardStyles`, where overrides can name them.
 */
const informationCard = (rootContainer: Style, iconSize: number) =>
  sheet({
    content: {},
    icon: {},
    iconContainer: {
      alignItems: "center",
      alignSelf: "center",
      height: iconSize,
      justifyContent: "center",
      width: iconSize,
    },
    rootContainer,
    title: {},
  });

/**
 * The paddings take 60 of the 150, which leaves 90: 50 for the icon box and 40 for the title with
 * its margin.
 */
const upright: Style = { alignItems: "center", height: 150, paddingBottom: 25, paddingTop: 35 };

export const informationCardStyles = () => ({
  largeHorizontal: informationCard({ borderRadius: 10, height: 95, paddingHorizontal: 15, paddingVertical: 20 }, 50),
  largeScroll: informationCard({ ...upright, paddingHorizontal: 15, width: 180 }, 50),
  medium: informationCard({ ...upright, paddingHorizontal: 10, width: 161 }, 50),
  small: informationCard({ alignItems: "center", paddingBottom: 14, paddingTop: 24 }, 32),
});

export const darkStyles = sheet({
  content: { color: "white" },
  rootContainer: { backgroundColor: "#026aea" },
  title: { color: "white" },
});

export type InformationCardStyles = ReturnType<typeof informationCard>;
