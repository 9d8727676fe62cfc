/*
 * Draws the wide button of the program pages, whose button and row styles a caller can override
 * property by property.
 */
import { Button, ButtonType } from "../../../../components";
import type { Style } from "../../../../components/theme/sheet";
import { useStyles } from "../../../core/hooks";

interface Props {
  accessibilityLabel?: string;
  isSecondary?: boolean;
  lnkText?: string;
  onPress: () => void;
  styles?: { button?: Style; row?: Style };
}

/** A large button across the page. */
export function ProgramButton({ accessibilityLabel = "", isSecondary, lnkText = "", onPress, styles }: Props) {
  const { button, buttonRow } = useStyles().programs.common;
  // Voice control needs the visible words, which a content document's label may lack.
  const lacksText = accessibilityLabel && lnkText && !accessibilityLabel.includes(lnkText);
  // The text "Chat" with the label "Talk to us" is announced as "Chat, Talk to us". The label
  // "Chat now" stays as it is, since it contains the text. The comparison is case-sensitive.
  return (
    <Button
      accessibilityLabel={lacksText ? `${lnkText}, ${accessibilityLabel}` : accessibilityLabel}
      buttonText={lnkText}
      onPress={onPress}
      styleOverrides={{
        buttonContainer: { ...button, ...styles?.button },
        stretchGuard: { ...buttonRow, ...styles?.row },
      }}
      type={isSecondary ? ButtonType.LARGE_SECONDARY_ACTIVE : ButtonType.LARGE_PRIMARY_ACTIVE}
    />
  );
}
