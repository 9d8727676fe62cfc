/*
 * Draws the cross that closes a drawer, named in the current language. The colour is set after the
 * themed icon style and replaces any colour there: white when `inverted`, grey otherwise.
 */
import { CloseButton } from "../buttons/CloseButton";
import { useWords } from "../language/useWords";
import { colors, type Themed, useStyles } from "../theme";

interface Props extends Themed<"drawerCloseButton"> {
  inverted?: boolean;
  onPress?: () => void;
}

export function DrawerCloseButton({ inverted, onPress, styles }: Props) {
  const { closeIcon, container } = useStyles("drawerCloseButton", styles);
  return (
    <CloseButton
      accessibilityLabel={useWords().closeDrawer}
      iconStyle={{ ...closeIcon, color: inverted ? colors.WHITE : colors.GRAY_949494 }}
      onPress={onPress}
      style={container}
      testID="drawerClosebutton"
    />
  );
}
