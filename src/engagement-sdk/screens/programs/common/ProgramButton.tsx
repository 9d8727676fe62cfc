import { Button, ButtonType } from "../../../../components";
import { useStyles } from "../../../core/hooks";

interface Props {
  accessibilityLabel?: string;
  isSecondary?: boolean;
  lnkText?: string;
  onPress: () => void;
}

/** A large button across the page. */
export function ProgramButton({ accessibilityLabel = "", isSecondary, lnkText = "", onPress }: Props) {
  const { button, buttonRow } = useStyles().programs.common;
  // Voice control needs the visible words, which a content document's label may lack.
  const lacksText = accessibilityLabel && lnkText && !accessibilityLabel.includes(lnkText);
  return (
    <Button
      accessibilityLabel={lacksText ? `${lnkText}, ${accessibilityLabel}` : accessibilityLabel}
      buttonText={lnkText}
      onPress={onPress}
      styleOverrides={{ buttonContainer: button, stretchGuard: buttonRow }}
      type={isSecondary ? ButtonType.LARGE_SECONDARY_ACTIVE : ButtonType.LARGE_PRIMARY_ACTIVE}
    />
  );
}
