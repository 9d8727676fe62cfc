import type { ReactNode } from "react";
import { View, type ViewStyle } from "react-native";
import { useAppContext } from "../../../app/base/AppContext";

/** Content between the page's side margins. Section headers stand outside it, at full width. */
export function StepSection({ children, style }: { children?: ReactNode; style?: ViewStyle }) {
  const { paddingHorizontal } = useAppContext().colorSchema.pages.layout;
  return <View style={[{ paddingHorizontal }, style]}>{children}</View>;
}
