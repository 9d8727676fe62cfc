import { ComponentLoadingIndicator } from "../../../../components";
import { useStyles } from "../../../core/hooks";

/** A spinner in the middle of the room that it is given. */
export function Loading({ text }: { text?: string }) {
  const rootContainer = useStyles().common.status.loading;
  return <ComponentLoadingIndicator isVisible loadingText={text} styleOverrides={{ rootContainer }} />;
}
