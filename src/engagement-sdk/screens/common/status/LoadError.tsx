/*
 * Turns a failed load into an inline alert, with a link to try again where the caller can offer
 * one.
 */
import { View } from "react-native";
import { useStyles } from "../../../core/hooks";
import { ApiErrorInlineAlert } from "../../../core/widgets/ApiErrorInlineAlert";
import { useWords } from "../../../core/words";

interface Props {
  error?: unknown;
  /** Without it there is no link. */
  onReload?: () => void;
  /** In place of "Reload". */
  reloadText?: string;
  /** In place of the general apology. */
  text?: string;
}

export function LoadError({ error, onReload, reloadText, text }: Props) {
  // The fallback for the link: `??` lets a given `reloadText` win. Without `onReload` the link's
  // text is undefined, whatever `reloadText` says.
  const { reload } = useWords();
  return (
    <View style={useStyles().common.status.error}>
      <ApiErrorInlineAlert
        apiErrorProps={{
          apiErrorResponse: error,
          defaultErrorLabel: "text",
          errorContent: { text },
          reloadButtonText: onReload && (reloadText ?? reload),
        }}
        onPress={onReload}
      />
    </View>
  );
}
