import { BottomDrawer, type BottomDrawerProps } from "../../../../components";
import { useContent, useStyles } from "../../../core/hooks";

/** The nurse line's hours, as `heading`, and its number, as `body`. */
export function TalkToNurseView(props: Pick<BottomDrawerProps, "body" | "heading" | "onClosePressed" | "showing">) {
  const { title } = useContent().questionnaire.talkToNurseViewContent;
  const { titleText, ...styles } = useStyles().talkToNurseView;
  return <BottomDrawer {...props} showPelora styleOverrides={{ ...styles, titleTextSmall: titleText }} title={title} />;
}
