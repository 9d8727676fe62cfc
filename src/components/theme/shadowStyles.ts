import type { Style } from "./sheet";

/** The rounded corners and the soft shadow of cards. */
export const shadowStyles = ({ shadow }: { shadow: string }): Style => ({
  borderRadius: 10,
  elevation: 3,
  shadowColor: shadow,
  shadowOffset: { height: 2, width: 0 },
  shadowOpacity: 0.5,
  shadowRadius: 10,
});

/** The shadow of what floats above the page. */
export const floatingShadow: Style = {
  elevation: 3,
  shadowColor: "black",
  shadowOffset: { height: 3, width: 3 },
  shadowOpacity: 0.3,
  shadowRadius: 6,
};
