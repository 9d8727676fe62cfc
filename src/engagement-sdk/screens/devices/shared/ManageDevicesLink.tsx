/*
 * Links to the list of trackers, and passes no parameters, so the list opens without an alert.
 */
import { useContent, useNavigate } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { PageLink } from "./PageLink";

export function ManageDevicesLink() {
  const navigate = useNavigate();
  const { manageYourDevices } = useContent().deviceIntegration;
  return <PageLink onPress={() => navigate(EngagementRoutes.MANAGE_DEVICE_ADD)} text={manageYourDevices} />;
}
