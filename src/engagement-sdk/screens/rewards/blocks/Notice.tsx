import { BodyCopy, InlineAlert, type InlineAlertProps } from "../../../../components";
import { useAnnouncement } from "../../../../platform/accessibility/useAnnouncement";

/** One sentence in a box, which a screen reader speaks when it appears. */
export const Notice = ({ text, type = "info" }: { text: string; type?: InlineAlertProps["type"] }) => (
  <InlineAlert type={type}>
    <BodyCopy {...useAnnouncement(text)}>{text}</BodyCopy>
  </InlineAlert>
);
