/*
 * Shows a large, labelled activity indicator in the primary color; other props are spread last, so
 * a caller can override size or label.
 */
import { ActivityIndicator, type ActivityIndicatorProps } from "react-native";
import { useColorScheme } from "../../../../components";
import { useWords } from "../../../core/words";

export function Spinner({ color, ...props }: ActivityIndicatorProps) {
  const { primary } = useColorScheme();
  const { loading } = useWords();
  return <ActivityIndicator accessibilityLabel={loading} accessible color={color ?? primary} size="large" {...props} />;
}
