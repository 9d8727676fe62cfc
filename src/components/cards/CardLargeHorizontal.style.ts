/*
 * Builds the sheets for a wide card laid out as a row. The second sheet starts from the first, so
 * a change to the shared body, container or text container reaches both.
 */
import type { ColorScheme } from "../theme/colorScheme";
import { floatingShadow } from "../theme/shadowStyles";
import { sheet } from "../theme/sheet";

export const defaultCardLargeHorizontalStyles = ({ typography }: ColorScheme) =>
  sheet({
    body: { color: typography.bodyCopy, fontFamily: "SFProText-Regular", fontSize: 14, lineHeight: 20 },
    container: {
      alignItems: "center",
      backgroundColor: "white",
      borderRadius: 10,
      elevation: 3,
      flexDirection: "row",
      height: 90,
      justifyContent: "flex-start",
      paddingLeft: 15,
      paddingRight: 8,
      shadowColor: "#ccc",
      shadowOffset: { height: 4, width: 0 },
      shadowOpacity: 0.25,
      shadowRadius: 6,
    },
    h5: {},
    image: { height: 53, width: "15%" },
    textContainer: { flex: 1, marginLeft: 8, paddingVertical: 8 },
  });

/** No widget reads it. */
export function defaultCardLargeHorizontal2Styles(colors: ColorScheme) {
  // Only these three entries carry over. In the container below, the later keys win: the floating
  // shadow replaces the shadow values it also names, and the height goes from 90 to 120.
  const { body, container, textContainer } = defaultCardLargeHorizontalStyles(colors);
  return sheet({
    body,
    container: { ...container, ...floatingShadow, height: 120 },
    contentContainer: { justifyContent: "center", paddingHorizontal: 20 },
    description: {},
    h5: {},
    textContainer,
  });
}
