/*
 * Fills the large horizontal illustration card with texts from the caller and the questionnaire's
 * styles. It keeps no state and leaves the button's action to the caller.
 */
import { IllustrationCard, IllustrationCardType } from "../../../components";
import { useImages, useStyles } from "../../core/hooks";
import { spokenName } from "../../utils/spokenName";

interface Props {
  onAction: () => void;
  /**
   * Named strings rather than a content key, so questionnaires and care plans can both supply
   * them.
   */
  texts: Record<"description" | "getStarted" | "getStartedAccessibilityText" | "title", string>;
}

/** The dashboard's card for a questionnaire or a care plan. */
export function ClinicalCard({ onAction, texts }: Props) {
  const { description, getStarted, getStartedAccessibilityText, title } = texts;
  const styles = useStyles().questionnaire;
  // The button's spoken name is built from its visible text together with the longer accessibility
  // text.
  return (
    <IllustrationCard
      backgroundImage={useImages().png.dashboardView}
      buttonAccessibilityText={spokenName(getStarted, getStartedAccessibilityText)}
      buttonText={getStarted}
      content={description}
      onPressButton={onAction}
      styleOverrides={{
        buttonSize: styles.dashBoardCardButtonSize,
        content: styles.dashBoardCardText,
        imageOverlay: styles.imageOverlay,
        rootContainer: styles.dashboardCard,
        title: styles.dashBoardCardTitle,
      }}
      title={title}
      type={IllustrationCardType.LARGE_HORIZONTAL}
    />
  );
}
