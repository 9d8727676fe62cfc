import { View } from "react-native";
import { ComponentLoadingIndicator } from "../../../components";
import { useStyles } from "../../core/hooks";
import type { LoadState } from "../../core/LoadingViewModel";
import { ApiErrorInlineAlert } from "../../core/widgets/ApiErrorInlineAlert";
import { useWords } from "../../core/words";

interface Props extends LoadState {
  /** For a parent that has no gutters. */
  hasGutters?: boolean;
  onReload?: () => void;
}

/** An apology with a link to try again, else a spinner while something loads, else nothing. */
export function LoadStatus({ error, hasGutters, loading, onReload }: Props) {
  const words = useWords();
  const styles = useStyles().healthNews.card;
  if (!error && !loading) return null;
  return (
    <View style={hasGutters ? styles.contentContainer : styles.status}>
      {error ? (
        <ApiErrorInlineAlert
          apiErrorProps={{ apiErrorResponse: error, reloadButtonText: onReload && words.reload }}
          onPress={onReload}
        />
      ) : (
        <ComponentLoadingIndicator isVisible loadingText={words.loading} />
      )}
    </View>
  );
}
