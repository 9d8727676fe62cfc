/*
 * Presents a questionnaire's invitation as a large horizontal card with a picture and one button.
 * The texts come in ready-made and the press goes to the caller, so the card knows nothing of
 * eligibility or navigation.
 */
import { IllustrationCard, IllustrationCardType } from "../../../../../components";
import { useImages, useStyles } from "../../../../core/hooks";
import { spokenName } from "../../../../utils/spokenName";

interface Props {
  onAction: () => void;
  questionnaireConfig: Record<"description" | "getStarted" | "getStartedAccessibilityText" | "title", string>;
}

export function QuestionnaireDashboardCard({ onAction, questionnaireConfig }: Props) {
  // The button shows `getStarted` alone, while its accessibility text is built from that and the
  // longer `getStartedAccessibilityText`.
  const { description, getStarted, getStartedAccessibilityText, title } = questionnaireConfig;
  const styles = useStyles().questionnaire;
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
