import { createContext, type Ref, type RefObject, useContext, useEffect, useImperativeHandle, useRef } from "react";
import type { AccessibilityRole, AccessibilityState } from "react-native";

export interface ControlHandle {
  handleLabelPress?: () => void;
}

/** How a field's label presents its control to screen readers. */
export interface ControlAccessibility {
  accessibilityRole?: AccessibilityRole;
  accessibilityState?: AccessibilityState;
  /** The label stands for the control, so screen readers skip the control itself. */
  hideChildren?: boolean;
}

export interface FieldContextValue {
  hasError: boolean;
  /** Whether the field has followed `hideChildren`. The control then leaves the Tab order too. */
  isControlHidden?: boolean;
  setAccessibilityProps: (props: ControlAccessibility) => void;
  setRef: (holder: RefObject<ControlHandle | null>) => void;
}

export const FieldContext = createContext<FieldContextValue>({
  hasError: false,
  setAccessibilityProps() {},
  setRef() {},
});

/** Gives a control's handle to its owner's `ref` and to the field around it, and returns what that field offers. */
export function useField<Handle extends ControlHandle>(ref: Ref<Handle> | undefined, handle: Handle) {
  const field = useContext(FieldContext);
  const { setRef } = field;
  const holder = useRef(handle);
  useImperativeHandle(holder, () => handle);
  useImperativeHandle(ref, () => handle);
  useEffect(() => setRef(holder), [setRef]);
  return field;
}
