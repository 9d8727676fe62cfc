/*
 * Builds the one set of styles that the accordion, its headers and its bodies draw from.
 */
import type { ColorScheme } from "../theme/colorScheme";
import { shadowStyles } from "../theme/shadowStyles";
import { sheet } from "../theme/sheet";

/**
 * In section, marginBottom comes after the shadow's spread, so it wins over a margin in that
 * spread.
 */
export const defaultAccordionStyles = (colors: ColorScheme) =>
  sheet({
    accordion: { width: "100%" },
    body: { borderTopColor: "#cccccc", borderTopWidth: 1, flexGrow: 1, padding: 15 },
    header: {
      alignItems: "center",
      flexDirection: "row",
      height: "auto",
      justifyContent: "space-between",
      padding: 15,
    },
    icon: { color: colors.accordion.iconColor, marginLeft: 10 },
    section: { backgroundColor: "#fff", ...shadowStyles(colors), marginBottom: 10 },
    toggleButton: { height: "auto", width: "100%" },
  });
