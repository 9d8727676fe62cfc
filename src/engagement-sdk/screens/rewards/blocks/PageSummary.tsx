import { BodyCopy, H1 } from "../../../../components";
import { useStyles } from "../../../core/hooks";

/** A page's title and introduction. */
export function PageSummary({ description, title }: { description?: string; title?: string }) {
  const styles = useStyles().earnRewards.pageSummary;
  return (
    <>
      {title ? (
        <H1 maxFontSizeMultiplier={1.3} styleOverrides={{ h1: styles.title }} testID={title}>
          {title}
        </H1>
      ) : null}
      {description ? <BodyCopy style={styles.description}>{description}</BodyCopy> : null}
    </>
  );
}
