import type { Ref, RefObject } from "react";
import { View, type ViewProps } from "react-native";
import type { Focusable } from "../../platform/accessibility";

interface Props extends ViewProps {
  /** The elements inside, in reading order. Render them in that order: every platform's screen reader follows it. */
  fieldRefs?: RefObject<Focusable>[];
  ref?: Ref<View>;
}

/** Groups a few fields for screen readers. It stays in the phone's tree of views even when it draws nothing. */
export const AccessibilityWrapper = ({ fieldRefs: _, ...props }: Props) => <View {...props} collapsable={false} />;
