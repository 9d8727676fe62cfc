/*
 * Offers the member a message with answers in a bottom drawer. Gaining focus loads the message;
 * once the view model says it is due, the host is asked, and its consent opens the drawer. Answers
 * and closing go to the view model.
 */
import { useState } from "react";
import { BottomDrawer, Button, ButtonType } from "../../../../components";
import { useNavFocusEffect, useStyles } from "../../../core/hooks";
import { useViewModel } from "../../../core/useViewModel";

/** The nudge about action plans. It shows only over a dashboard that is in front, and only if the host agrees. */
export function ActionPlanInAppModal() {
  const [viewModel, { extra }] = useViewModel("actionPlanInApp");
  const styles = useStyles().inAppModal;
  const [isOpen, setIsOpen] = useState(false);
  const { engagement, isDue } = viewModel;

  useNavFocusEffect(() => void viewModel.load());
  useNavFocusEffect(() => {
    if (!isDue) return;
    // The host may answer after the member has left. The cleanup clears this flag, so a late yes
    // opens nothing.
    let isWanted = true;
    const askHost = async () => {
      const link = engagement.config.contextLink;
      // A host without this callback counts as agreeing. If the callback rejects, the drawer stays
      // closed and a log entry is written.
      const isAllowed = link?.showInAppModal ? await link.showInAppModal() : true;
      if (isAllowed && isWanted) setIsOpen(true);
    };
    askHost().catch(() => engagement.logger.log("Failed to display popup"));
    return () => {
      isWanted = false;
      setIsOpen(false);
    };
  }, [isDue]);

  const { content, msg } = extra;
  if (!isOpen || !isDue || !msg || !content?.showView) return null;
  // The answer titled like closeBtn gets no button here, as the drawer has its own way to close.
  return (
    <BottomDrawer
      body={msg.desc}
      onClosePressed={() => viewModel.onClose()}
      showing
      showPelora
      styleOverrides={{ tooltipBody: styles.description }}
      title={msg.header}
    >
      {msg.buttons
        .filter(({ title }) => title !== content.closeBtn)
        .map((answer) => (
          <Button
            buttonText={answer.title}
            key={answer.title}
            onPress={() => viewModel.onPressAnswer(answer)}
            styleOverrides={{ buttonContainer: styles.button, stretchGuard: styles.buttonStretchGuard }}
            type={answer.title === content.yesBtn ? ButtonType.LARGE_PRIMARY_ACTIVE : ButtonType.LARGE_SECONDARY_ACTIVE}
          />
        ))}
    </BottomDrawer>
  );
}
