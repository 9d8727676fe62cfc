import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { AppointmentType } from "../../../model/clinical/appointments";
import type { QuestionnaireEligibility, QuestionnaireId } from "../../../model/clinical/questionnaires";

/** To the first question of a medication review, which ends on the confirmation of its call. */
export const getReviewMove = ({ id, isRx }: QuestionnaireEligibility) =>
  ({
    params: {
      appointment: { appointmentType: AppointmentType.COMPREHENSIVE_MEDICAL_REVIEW },
      index: 0,
      isRx,
      questionnaireId: id as QuestionnaireId,
    },
    routeName: EngagementRoutes.DIGITAL_QUESTIONNAIRE,
  }) as const;
