/*
 * Shows a failed load as an inline alert with a button to try again. It keeps no state, so the
 * alert stays until the caller stops rendering it, usually because onRetry changed the caller's
 * state.
 */
import { View } from "react-native";
import { useContent, useStyles } from "../../../core/hooks";
import { ApiErrorInlineAlert } from "../../../core/widgets/ApiErrorInlineAlert";

export function DeviceError({ error, onRetry }: { error: Error; onRetry: () => void }) {
  const labels = useContent().deviceIntegration;
  return (
    <View style={useStyles().devices.addDevice.errorContainer}>
      <ApiErrorInlineAlert
        apiErrorProps={{
          apiErrorResponse: error,
          defaultErrorLabel: "defaultGet",
          errorContent: labels,
          reloadButtonText: labels.tryAgain,
        }}
        onPress={onRetry}
      />
    </View>
  );
}
