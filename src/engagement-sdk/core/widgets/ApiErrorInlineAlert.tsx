import { Pressable } from "react-native";
import { ApiError, type ApiErrorProps, InlineAlert, type InlineAlertProps } from "../../../components";
import { merge } from "../../../platform/merge";
import { describeFailure } from "../../utils/describeFailure";

interface Props {
  /** `apiErrorResponse` takes whatever a request has failed with. */
  apiErrorProps: Omit<ApiErrorProps, "apiErrorResponse"> & { apiErrorResponse?: unknown };
  inlineAlertProps?: InlineAlertProps;
  /** Loads again. */
  onPress?: () => void;
}

/** Says why a request failed. A press anywhere on it loads again. */
export function ApiErrorInlineAlert({ apiErrorProps, inlineAlertProps, onPress }: Props) {
  const { onPress: onPressBox = onPress, styleOverrides, ...alertProps } = inlineAlertProps ?? {};
  const failure = apiErrorProps.apiErrorResponse;
  // A link inside a button is out of a screen reader's reach, so beside the link the box is for fingers only.
  const hasLink = Boolean(apiErrorProps.reloadButtonText);
  const alert = (
    <InlineAlert
      onPress={hasLink ? undefined : onPressBox}
      type="error"
      {...alertProps}
      styleOverrides={merge({ alertContainer: { flex: 0 } }, styleOverrides)}
    >
      <ApiError
        onReloadClick={onPress}
        {...apiErrorProps}
        apiErrorResponse={{ data: Object(failure).data, status: describeFailure(failure).status }}
        styleOverrides={merge({ errorContainer: { flex: 0 } }, apiErrorProps.styleOverrides)}
      />
    </InlineAlert>
  );
  if (!hasLink) return alert;
  return (
    <Pressable accessible={false} onPress={() => onPressBox?.()} tabIndex={-1}>
      {alert}
    </Pressable>
  );
}
