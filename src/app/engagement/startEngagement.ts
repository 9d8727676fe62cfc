import equal from "fast-deep-equal";
import { PeloraComponents } from "../../components/theme/PeloraComponents";
import { type EngagementConfig, EngagementSDK } from "../../engagement-sdk";
import type { Navigator } from "../../navigation/tree/Navigator";
import { initializeComponents } from "./brandColors";
import type { EngagementHost, RunningEngagement } from "./EngagementHost";
import { getEngagementConfig, getServiceParams } from "./getEngagementConfig";
import { loadSampleBackEnd } from "./loadSampleBackEnd";

/**
 * Sets the health dashboard up from the host as it is now. Reach this file by `import()`: all of the dashboard comes with
 * it. `getChanges` is laid over each configuration.
 */
export async function startEngagement(
  host: EngagementHost,
  getChanges?: () => Partial<EngagementConfig>,
): Promise<RunningEngagement> {
  initializeComponents(host.skerlColors);
  await PeloraComponents.current.fontsLoaded;
  if (host.engagement) return host.engagement;

  const getConfig = () => ({ ...getEngagementConfig(host), ...getChanges?.() });
  const sdk = EngagementSDK.initialize(getConfig());
  const update = () => sdk.updateConfig(getConfig());
  host.engagement = {
    stack: sdk.getStackNavigator() as Navigator,
    update,
    updateIfStale() {
      if (!equal(sdk.serviceParams, getServiceParams(host))) update();
    },
    forgetMember() {
      loadSampleBackEnd()?.resetWalkthrough();
      sdk.forgetMember(getConfig());
    },
  };
  return host.engagement;
}
