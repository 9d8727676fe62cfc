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
  secondary?: Action;
  showing: boolean;
  title: string;
}

/** A question to the member, with one or two buttons. */
export function QuestionDrawer({ primary, secondary, ...props }: Props) {
  const { drawerBodyText, drawerTitleText } = useStyles().questionDetail;
  return (
    <BottomDrawer
      {...props}
      showPelora
      styleOverrides={{ titleTextSmall: drawerTitleText, tooltipBody: drawerBodyText }}
    >
      <WideButton buttonText={primary.text} onPress={primary.onPress} type={ButtonType.LARGE_PRIMARY_ACTIVE} />
      {secondary && (
        <WideButton buttonText={secondary.text} onPress={secondary.onPress} type={ButtonType.LARGE_SECONDARY_ACTIVE} />
      )}
    </BottomDrawer>
  );
}
