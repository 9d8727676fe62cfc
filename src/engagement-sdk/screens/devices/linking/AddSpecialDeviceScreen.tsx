/*
 * Shows one health store in two steps on the same screen: first an explanation with a connect
 * button, then the outcome of the permission request. The view model moves the state from one step
 * to the next, and the screen picks text, styles and button from it. In the second step the button
 * asks for access again while permissions are declined, and finishes when none are.
 */
import { Image, ScrollView, View } from "react-native";
import { BodyCopy, ComponentLoadingIndicator, H2 } from "../../../../components";
import { useAnnouncement } from "../../../../platform/accessibility/useAnnouncement";
import { useContent, useImages, useNavFocusEffect, useStyles } from "../../../core/hooks";
import type { EngagementRoutes } from "../../../core/navigation/EngagementRoutes";
import { useNavigationParams } from "../../../core/navigation/routeHooks";
import { useViewModel } from "../../../core/useViewModel";
import { square } from "../../../styles/mixins";
import { getSpecialDevice } from "../../../view-models/devices/health-stores/specialDevices";
import { CenteredButton } from "../shared/CenteredButton";
import { NoTrackerNamed } from "./NoTrackerNamed";

/**
 * Used twice, as the style of the Image and spread into the props of the svg icons, so the
 * pictures stay equal in size.
 */
const pictureSize = square(64);

/** Walks the member through linking the phone's own health store. */
export function AddSpecialDeviceScreen() {
  const { deviceType, isReconnect = false } = useNavigationParams<EngagementRoutes.MANAGE_DEVICE_ADD_SPECIAL>();
  const [viewModel, state] = useViewModel("addSpecialDevice");
  const labels = useContent().deviceIntegration;
  const { png, svg } = useImages();
  const { awaiting, didRequestPermissions } = useStyles().devices.addSpecialDeviceScreen;
  const store = getSpecialDevice(viewModel.engagement, deviceType);
  useNavFocusEffect(() => {
    // The store is a dependency, so this relies on getSpecialDevice giving the same object for the
    // same type; a new one on each render would count as a change.
    if (store) void viewModel.begin(store, isReconnect);
    // Handed over without its view model, so leave must work when called detached from it. It is
    // returned even when no store was found and begin was not called.
    return viewModel.leave;
  }, [store, isReconnect]);
  // The second step replaces the first without a navigation, so its text is spoken to tell a
  // screen reader's user that something changed.
  useAnnouncement(state.status === "didRequestPermissions" ? state.description : undefined);

  // Stands below the hooks, because React needs the same hooks to run in each render.
  if (!store) return <NoTrackerNamed warning="Invalid navigation to AddSpecialDeviceScreen without props" />;
  if (state.status === "loading") return <ComponentLoadingIndicator isVisible />;

  const isAwaiting = state.status === "awaitingConfirmation";
  const styles = isAwaiting ? awaiting : didRequestPermissions;
  return (
    <ScrollView contentContainerStyle={styles.container}>
      <H2 aria-level={1} styleOverrides={{ h2: styles.title }}>
        {store.getDisplayName(labels)}
      </H2>
      <View aria-hidden style={awaiting.spacer}>
        <Image resizeMode="contain" source={png[store.key]} style={pictureSize} />
        {isAwaiting && <svg.ArrowRightIcon {...pictureSize} />}
        {isAwaiting && <svg.PeloraIcon {...pictureSize} />}
      </View>
      <BodyCopy style={styles.description}>{isAwaiting ? state.descriptionText : state.description}</BodyCopy>
      <View style={styles.buttonContainer}>
        {isAwaiting ? (
          <CenteredButton
            onPress={() => viewModel.onTapContinueButton()}
            style={styles.buttonStretchGuard}
            text={state.connectButtonText}
          />
        ) : state.declinedPermissions.length > 0 ? (
          <CenteredButton
            onPress={() => viewModel.requestAppAccess()}
            style={styles.buttonStretchGuard}
            text={labels.updatePermissions}
          />
        ) : (
          <CenteredButton onPress={() => viewModel.finish()} style={styles.buttonStretchGuard} text={labels.continue} />
        )}
      </View>
    </ScrollView>
  );
}
