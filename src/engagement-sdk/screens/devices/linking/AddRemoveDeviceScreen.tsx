/*
 * Lists the trackers and decides what a press on one starts: a dialog before unlinking, the health
 * store's own screen, or the linking itself in the view model. Loading, failure and updating come
 * from the view model's state, while the alert on top and the tracker awaiting confirmation are
 * kept here. Alerts arrive in two ways, with the navigation parameters and through showPopup, and
 * both end in the same pageAlert, so the later one replaces the earlier.
 */
import { useRef, useState } from "react";
import { ScrollView, View } from "react-native";
import { PageAlert, type PageAlertProps } from "../../../../components";
import { createTapGuard } from "../../../../platform/interaction/createTapGuard";
import { sprintf } from "../../../content";
import { useContent, useNavFocusEffect, useStyles } from "../../../core/hooks";
import { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../core/navigation/routeHooks";
import { Screen } from "../../../core/Screen";
import { useViewModel } from "../../../core/useViewModel";
import type { Connection } from "../../../model/devices/Connection";
import { Confirmation } from "../shared/Confirmation";
import { DeviceError } from "../shared/DeviceError";
import { Spinner } from "../shared/Spinner";
import { AddDeviceHeader } from "./AddDeviceHeader";
import { AddDeviceItem } from "./AddDeviceItem";

/** Every tracker that a member can link, each with a switch. */
export function AddRemoveDeviceScreen() {
  const { pageAlert: broughtAlert } = useNavigationParams<EngagementRoutes.MANAGE_DEVICE_ADD>();
  const [viewModel, state] = useViewModel("addRemoveDevice");
  const labels = useContent().deviceIntegration;
  const styles = useStyles().devices.addDevice;
  const [pageAlert, setPageAlert] = useState<PageAlertProps>();
  const [toRemove, setToRemove] = useState<Connection>();
  // The initializer runs once, so one guard lasts across renders and can remember a tap that is
  // still being handled. All rows share it, so a tap on Garmin also holds off one on Polar.
  const [guardTap] = useState(createTapGuard);
  // A route keeps its parameters, but an alert is for one arrival.
  const shownAlert = useRef<PageAlertProps>(undefined);

  useNavFocusEffect(() => {
    // Compares by reference. Coming back to the route with the same object clears the alert, while
    // a new object is shown even if its text is the same. The ref must be updated after this line,
    // or no alert would ever appear.
    setPageAlert(broughtAlert === shownAlert.current ? undefined : broughtAlert);
    shownAlert.current = broughtAlert;
    viewModel.showPopup = setPageAlert;
    void viewModel.load(false);
    return () => {
      // The view model can outlast the visit, so it must not keep a setter for a screen that has
      // lost focus.
      viewModel.showPopup = undefined;
    };
  }, [broughtAlert]);

  const isUpdating = state.status === "success" && state.updating;
  const track = (action: string, { type }: Connection) =>
    viewModel.track(Screen.manageDevices, `Activity Tracker - ${action}`, { deviceSource: type });

  const press = (connection: Connection) => {
    if (isUpdating) return;
    setPageAlert(undefined);
    // Being linked is tested first, so only a special tracker that isn't linked yet goes to its
    // own screen.
    if (connection.isConnected) {
      track("Device Management - Delete Icon", connection);
      setToRemove(connection);
    } else if (connection.isSpecial) {
      viewModel.navigate(EngagementRoutes.MANAGE_DEVICE_ADD_SPECIAL, { params: { deviceType: connection.type } });
    } else void guardTap(() => viewModel.addConnection(connection)); // or it opens a second site
  };

  const answer = (connection: Connection, button: "Cancel" | "Confirm") => {
    track(`Confirm Disconnect Tracker Modal - ${button} Button`, connection);
    // Closes the dialog before the removal starts. The connection comes in as an argument, so
    // clearing the state doesn't lose it.
    setToRemove(undefined);
    if (button === "Confirm") void viewModel.removeConnection(connection);
  };

  return (
    <View style={styles.container}>
      {pageAlert && <PageAlert {...pageAlert} style={styles.pageAlert} />}
      <ScrollView>
        <View style={styles.flatList}>
          <AddDeviceHeader />
          {viewModel.getConnectionsToDisplay().map((connection) => (
            <AddDeviceItem connection={connection} key={connection.type} onPress={press} />
          ))}
        </View>
        {state.status === "loading" && <Spinner style={styles.activityIndicator} />}
        {state.status === "connectionsError" && (
          <DeviceError error={state.error} onRetry={() => viewModel.load(false)} />
        )}
      </ScrollView>
      {toRemove && (
        <Confirmation
          body={labels.dialogDeleteDeviceMsg}
          confirmText={labels.remove}
          onCancel={() => answer(toRemove, "Cancel")}
          onConfirm={() => answer(toRemove, "Confirm")}
          title={sprintf(labels.dialogDeleteDeviceTitle, toRemove.displayName)}
        />
      )}
      {isUpdating && <Spinner style={styles.updatingIndicator} />}
    </View>
  );
}
