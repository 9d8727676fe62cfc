import { useContent, useEngagementSdk, useNavFocusEffect } from "../../../core/hooks";

/** Titles a screen "Action Plans" when the load that would have brought its title has failed. */
export function useFallbackTitle(isNeeded: boolean) {
  const { headerListener } = useEngagementSdk();
  const { header } = useContent().actionPlans.dashboard;
  useNavFocusEffect(() => {
    if (isNeeded) headerListener.next(header);
  }, [isNeeded]);
}
