import type { ComponentProps } from "react";
import { Button } from "../../../components";
import { useStyles } from "../../core/hooks";

/** A button across the page or the drawer. */
export function WideButton(props: Omit<ComponentProps<typeof Button>, "styleOverrides">) {
  const { buttonContainer, buttonStretchGuard } = useStyles().questionDetail;
  return <Button {...props} styleOverrides={{ buttonContainer, stretchGuard: buttonStretchGuard }} />;
}
