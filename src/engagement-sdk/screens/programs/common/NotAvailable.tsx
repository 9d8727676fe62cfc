import { BodyCopy } from "../../../../components";
import { useContent, useStyles } from "../../../core/hooks";

/** For a link to something that the member doesn't have. */
export function NotAvailable() {
  const { notAvailable } = useStyles().programs.common;
  return <BodyCopy style={notAvailable}>{useContent().programs.programDetail.na}</BodyCopy>;
}
