/*
 * Renders the title and description above a list of plans, styled for the screen that shows it.
 */
import { BodyCopy, H1 } from "../../../../components";
import { useStyles } from "../../../core/hooks";

interface Props {
  description: string;
  screen: "change" | "select";
  title: string;
}

export function ListHeading({ description, screen, title }: Props) {
  const styles = useStyles().actionPlans[screen];
  // An empty title drops the description as well, so no lone text remains.
  if (!title) return null;
  return (
    <>
      <H1 maxFontSizeMultiplier={1.4} styleOverrides={{ h1: styles.title }}>
        {title}
      </H1>
      <BodyCopy style={styles.description}>{description}</BodyCopy>
    </>
  );
}
