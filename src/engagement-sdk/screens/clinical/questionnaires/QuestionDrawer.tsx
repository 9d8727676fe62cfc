/*
 * Asks the member something in a bottom drawer and reports the choice through callbacks. It keeps
 * no state: the caller sets `showing` and has to change it after a press or a close, as nothing
 * here does so.
 */
import { View } from "react-native";
import { BottomDrawer, ButtonType } from "../../../../components";
import { useStyles } from "../../../core/hooks";
import { WideButton } from "../WideButton";

interface Action {
  onPress: () => void;
  text: string;
}

interface Props {
  body: string;
  onClosePressed: () => void;
  primary: Action;
  /**
   * Without it the drawer has just the primary button, and the container around the second isn't
   * drawn either.
   */
  secondary?: Action;
  showing: boolean;
  title: string;
}

/** A question to the member, with one or two buttons. */
export function QuestionDrawer({ primary, secondary, ...props }: Props) {
  const styles = useStyles().questionDetail;
  // Both buttons share these styles and differ only in their type.
  const buttonStyles = { buttonContainer: styles.buttonContainer, stretchGuard: styles.buttonStretchGuard };
  return (
    <BottomDrawer
      {...props}
      showPelora
      styleOverrides={{
        closeButton: styles.closeButton,
        titleTextSmall: styles.drawerTitleText,
        tooltipBody: styles.drawerBodyText,
      }}
    >
      <WideButton
        buttonText={primary.text}
        onPress={primary.onPress}
        styleOverrides={buttonStyles}
        type={ButtonType.LARGE_PRIMARY_ACTIVE}
      />
      {secondary && (
        <View style={styles.discardContainer}>
          <WideButton
            buttonText={secondary.text}
            onPress={secondary.onPress}
            styleOverrides={buttonStyles}
            type={ButtonType.LARGE_SECONDARY_ACTIVE}
          />
        </View>
      )}
    </BottomDrawer>
  );
}
