/*
 * Stands between a screen and its view model's load state, and picks one of three views. An error
 * comes before a running load, so a state with both shows the alert. The children are returned
 * without a wrapper, so their layout stays the caller's.
 */
import type { ReactNode } from "react";
import { View } from "react-native";
import { type ApiErrorProps, ComponentLoadingIndicator, type InlineAlertProps } from "../../../../components";
import { useStyles } from "../../../core/hooks";
import type { LoadState } from "../../../core/LoadingViewModel";
import { ApiErrorInlineAlert } from "../../../core/widgets/ApiErrorInlineAlert";
import { useWords } from "../../../core/words";

interface Props {
  alertType?: InlineAlertProps["type"];
  /**
   * The caller builds these elements on every render, also before the load is done, so its
   * expressions must cope with the initial state.
   */
  children: ReactNode;
  errors: { apiErrors: ApiErrorProps["errorContent"] };
  loadingText: string;
  /**
   * Runs when the alert is pressed.
   */
  onReload: () => void;
  state: LoadState;
}

/** Shows its children once they are loaded; until then a spinner, or why they can't be had. */
export function WhenLoaded({ alertType = "error", children, errors, loadingText, onReload, state }: Props) {
  const { status } = useStyles().earnRewards.page;
  const { reload } = useWords();
  if (!state.error && !state.loading) return children;
  return (
    <View style={status}>
      {state.error ? (
        <ApiErrorInlineAlert
          apiErrorProps={{
            apiErrorResponse: state.error,
            defaultErrorLabel: "uknGet",
            errorContent: errors.apiErrors,
            reloadButtonText: reload,
          }}
          inlineAlertProps={{ type: alertType }}
          onPress={onReload}
        />
      ) : (
        <ComponentLoadingIndicator isVisible loadingText={loadingText} />
      )}
    </View>
  );
}
