import { useContent } from "../../../core/hooks";
import { ApiErrorInlineAlert } from "../../../core/widgets/ApiErrorInlineAlert";

/** For a questionnaire that is unknown, has no questions, or that the member isn't due for. */
export function NotAvailableNotice({ error }: { error?: unknown }) {
  const { apiErrors } = useContent().questionnaire.digitalQuestionnaireContent.questionnaireErrorState;
  return (
    <ApiErrorInlineAlert
      apiErrorProps={{
        apiErrorResponse: error,
        defaultErrorLabel: "questionnaireEligibility",
        errorContent: apiErrors,
      }}
      inlineAlertProps={{ type: "info" }}
    />
  );
}
