/*
 * Draws a page's heading and introduction, leaving out whichever is missing or empty.
 */
import { BodyCopy, H1 } from "../../../../components";
import type { Style } from "../../../../components/theme/sheet";
import { useStyles } from "../../../core/hooks";

/** A page's title and introduction. */
interface Props {
  description?: string;
  /** Laid over the slice `earnRewards.pageSummary`. */
  styles?: Record<"headDescription" | "headTitle", Style>;
  title?: string;
}

/**
 * The caller's styles come last, so they win property by property: a `headTitle` that sets just a
 * color keeps the other properties of the shared title style.
 */
export function PageSummary({ description, styles: given, title }: Props) {
  const styles = useStyles().earnRewards.pageSummary;
  return (
    <>
      {title ? (
        <H1
          maxFontSizeMultiplier={1.3}
          styleOverrides={{ h1: { ...styles.title, ...given?.headTitle } }}
          testID={title}
        >
          {title}
        </H1>
      ) : null}
      {description ? <BodyCopy style={[styles.description, given?.headDescription]}>{description}</BodyCopy> : null}
    </>
  );
}
