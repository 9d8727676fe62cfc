/*
 * Offers a medication review or another call on an illustration card. The type and the status
 * together pick the texts, and the caller decides what the button does. It holds no state of its
 * own.
 */
import { IllustrationCard, IllustrationCardType } from "../../../../components";
import { isTablet } from "../../../../platform/device/screen";
import { useContent, useImages, useStyles } from "../../../core/hooks";
import { AppointmentStatus, AppointmentType } from "../../../model/clinical/appointments";
import { spokenName } from "../../../utils/spokenName";

/**
 * Maps a status to the name of its text group. The lookup below takes any AppointmentStatus, so a
 * new status needs an entry here and a group in both contents.
 */
const textGroups = {
  [AppointmentStatus.SCHEDULED]: "scheduled",
  [AppointmentStatus.SCHEDULED_QUESTIONNAIRE_DEFERRED]: "deferred",
  [AppointmentStatus.UNSCHEDULED]: "unscheduled",
} as const;

interface Props {
  appointmentType: AppointmentType;
  onAction: () => void;
  status: AppointmentStatus;
}

export function CpccCard({ appointmentType, onAction, status }: Props) {
  const { cpccCardContent, cpccGitContent } = useContent().cpccContent;
  const { cpccCardView, cpccCardWithPill } = useImages().png;
  const styles = useStyles().cpccCardStyles;
  // Types other than the comprehensive review share the second set of texts.
  const isReview = appointmentType === AppointmentType.COMPREHENSIVE_MEDICAL_REVIEW;
  // For example, an unscheduled review reads cpccCardContent.unscheduled, while a deferred call of
  // another type reads cpccGitContent.deferred.
  const texts = (isReview ? cpccCardContent : cpccGitContent)[textGroups[status]];
  // The accessibility text is not taken for granted in a group, so it is checked with "in" and may
  // be undefined.
  const detail = "getStartedAccessibilityText" in texts ? texts.getStartedAccessibilityText : undefined;
  // Tablets get a different background picture from phones.
  return (
    <IllustrationCard
      backgroundImage={isTablet() ? cpccCardWithPill : cpccCardView}
      buttonAccessibilityText={spokenName(texts.getStarted, detail)}
      buttonText={texts.getStarted}
      content={texts.description}
      onPressButton={onAction}
      styleOverrides={{
        buttonSize: styles.cpccCardButtonSize,
        content: styles.cpccCardText,
        imageOverlay: styles.imageOverlay,
        rootContainer: styles.cpccCard,
        title: styles.cpccCardTitle,
      }}
      title={texts.title}
      type={IllustrationCardType.LARGE_HORIZONTAL}
    />
  );
}
