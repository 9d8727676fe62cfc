import { useEffect } from "react";
import { useEngagementSdk } from "../../../core/hooks";
import { ManageDevicesLink } from "../shared/ManageDevicesLink";

/** For a screen about one tracker that was opened without it: the way to the list of all. */
export function NoTrackerNamed({ warning }: { warning: string }) {
  const { logger } = useEngagementSdk();
  useEffect(() => logger.warn(warning), [logger, warning]);
  return <ManageDevicesLink />;
}
