/*
 * Builds the sheet for the small tile.
 */
import type { ColorScheme } from "../theme/colorScheme";
import { sheet } from "../theme/sheet";
import { tileWidth } from "./tileWidth";

/**
 * At the normal font scale the tile is 107 wide and at least 107 high; at 1.2 the width becomes
 * 128.4. The text container stretches because the tile centres its children, which would otherwise
 * shrink it to its text.
 */
export const defaultCardSmallStyles = ({ typography }: ColorScheme) =>
  sheet({
    body: { fontFamily: "SFProText-Regular", fontSize: 14, lineHeight: 20 },
    container: {
      alignItems: "center",
      backgroundColor: "white",
      borderRadius: 10,
      elevation: 3,
      justifyContent: "space-between",
      marginRight: 10,
      minHeight: 107,
      shadowColor: "black",
      shadowOffset: { height: 3, width: 2 },
      shadowOpacity: 0.12,
      shadowRadius: 4,
      width: tileWidth(107),
    },
    icon: { marginBottom: 14 },
    text: {
      color: typography.bodyCopy,
      flexShrink: 1,
      fontFamily: "SFProText-Regular",
      fontSize: 14,
      textAlign: "center",
    },
    textContainer: {
      alignSelf: "stretch",
      justifyContent: "center",
      marginHorizontal: 8,
      marginTop: 15,
      minHeight: 36,
    },
  });
