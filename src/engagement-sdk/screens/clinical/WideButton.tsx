/*
 * Wraps the shared Button with the wide style.
 */
import type { ComponentProps } from "react";
import { Button } from "../../../components";
import { merge } from "../../../platform/merge";
import { useStyles } from "../../core/hooks";

/** A button across the page or the drawer. */
export function WideButton({ styleOverrides, ...props }: ComponentProps<typeof Button>) {
  const { wideButton } = useStyles().common;
  // The merged styles come after the props; the caller's overrides are merged in, not lost.
  return <Button {...props} styleOverrides={merge<typeof wideButton>(wideButton, styleOverrides)} />;
}
