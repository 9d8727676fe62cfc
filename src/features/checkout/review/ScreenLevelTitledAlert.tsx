import { ScreenLevelAlert } from "../../../ui";
import type { ScreenLevelAlertProps } from "../../../ui/alerts/ScreenLevelAlert";
import { LabelCopy } from "../../../ui/typography/LabelCopy";

interface Props extends Pick<ScreenLevelAlertProps, "alertType" | "isDismissAlertDisabled" | "onDismissAlert"> {
  /** Without one nothing is rendered. */
  message: string;
  title?: string;
}

/** An alert across the page, with its title on a line of its own. */
export function ScreenLevelTitledAlert({ alertType, isDismissAlertDisabled, message, onDismissAlert, title }: Props) {
  if (!message) return null;
  return (
    <ScreenLevelAlert
      alertType={alertType}
      isDismissAlertDisabled={isDismissAlertDisabled}
      onDismissAlert={onDismissAlert}
    >
      {title ? <LabelCopy>{`${title}\n`}</LabelCopy> : null}
      {message}
    </ScreenLevelAlert>
  );
}
