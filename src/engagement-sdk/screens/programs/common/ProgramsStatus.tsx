/*
 * Covers the states in which a program page has no content to draw. It keeps no state of its own:
 * the caller's error alone picks the branch. The spinner therefore returns after a reload only
 * once the caller passes no error.
 */
import { View } from "react-native";
import { ComponentLoadingIndicator } from "../../../../components";
import { useContent, useStyles } from "../../../core/hooks";
import { ApiErrorInlineAlert } from "../../../core/widgets/ApiErrorInlineAlert";
import { useWords } from "../../../core/words";

/** Stands in for what isn't there yet: the error with a link to try again, or else a spinner. */
export function ProgramsStatus({ error, onReload }: { error: unknown; onReload: () => void }) {
  const { commonErrors, programs } = useContent();
  const { reload } = useWords();
  // The error is handed on unread; the alert gets the content's messages and a default label with
  // it.
  return (
    <View style={useStyles().programs.common.status}>
      {error ? (
        <ApiErrorInlineAlert
          apiErrorProps={{
            apiErrorResponse: error,
            defaultErrorLabel: "uknGet",
            errorContent: commonErrors.errors.apiErrors,
            reloadButtonText: reload,
          }}
          onPress={onReload}
        />
      ) : (
        <ComponentLoadingIndicator isVisible loadingText={programs.ajaxPendingText} />
      )}
    </View>
  );
}
