/*
 * Lays a topic out as a horizontal card without a shadow, and supplies the line that goes between
 * two such rows.
 */
import type { ComponentProps } from "react";
import { HorizontalRule, MediaCard, MediaCardType } from "../../../../components";
import { useStyles } from "../../../core/hooks";

type Props = Omit<ComponentProps<typeof MediaCard>, "hideShadow" | "styleOverrides" | "type">;

/** A row of the saved list or of the search results. */
export function HealthNewsCell(props: Props) {
  const { cell } = useStyles().healthNews.card;
  // An absent or empty category is hidden by style. The cell's own look goes to the style that
  // belongs to a card without a shadow.
  const styleOverrides = { category: props.category ? {} : hidden, rootContainerSuppressShadow: cell };
  return <MediaCard {...props} hideShadow styleOverrides={styleOverrides} type={MediaCardType.HORIZONTAL} />;
}

export function Separator() {
  return <HorizontalRule styleOverrides={{ horizontalRule: useStyles().healthNews.card.cellSeparator }} />;
}

const hidden = { display: "none" } as const;
