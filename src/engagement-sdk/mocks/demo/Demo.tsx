/*
 * Renders the component library's widgets on one page, driven by local state. A button either
 * changes that state, which shows the alert, drawer or popup, or runs one of the actions, which
 * navigate, track an event or call the services through the SDK. The popup's buttons in turn feed
 * the banner, and the switches share one value. The state is gone once the page unmounts.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import {
  BannerAlert,
  BannerAlertMessage,
  BottomDrawer,
  Button,
  ButtonType,
  CardLargeHorizontal,
  IconNames,
  PageAlert,
  Popup,
  ProgramHeader,
  Switch,
  SwitchWithLabel,
} from "../../../components";
import { useEngagementSdk, useSvgs } from "../../core/hooks";
import { EngagementRoutes } from "../../core/navigation/EngagementRoutes";
import { Screen } from "../../core/Screen";
import { RootContainer } from "../../core/widgets/RootContainer";
import { DashboardCard } from "../../screens/dashboard/DashboardCard";
import { DemoCharts } from "./DemoCharts";
import { testServices } from "./testServices";

/**
 * Both the type of the alert state and the row of small buttons come from this list, so a new
 * entry shows up in both. It has to be a type that PageAlert accepts.
 */
const alertTypes = ["success", "info", "error"] as const;

const PARAGRAPH =
  "Lorem ipsum dolor sit amet, consectetur adipiscing elit. Sed do eiusmod tempor incididunt ut labore. Ut enim ad minim veniam, quis nostrud exercitation. Duis aute irure dolor in reprehenderit. Excepteur sint occaecat cupidatat non proident.";

/** A page for developers: widgets with live settings, two cards, and buttons that try routes, analytics and services. */
export function Demo() {
  const sdk = useEngagementSdk();
  // Undefined until one of the small buttons is pressed. Until then PageAlert is not showing and
  // gets "info" as its type.
  const [alertType, setAlertType] = useState<(typeof alertTypes)[number]>();
  // Each press of a popup button stores a new message object, so React sees a change even when the
  // title is the same as before.
  const [banner, setBanner] = useState<BannerAlertMessage>();
  const [isDrawerShown, setDrawerShown] = useState(false);
  const [isPopupShown, setPopupShown] = useState(false);
  const [isOn, setOn] = useState(false);
  // Serves the two enabled switches. The disabled one has no handler and just follows the value.
  const toggle = () => setOn(!isOn);

  // Each key is both the text of a button and its React key, so it must be unique, and the buttons
  // appear in the order of the entries. A further action needs no change to the markup.
  const actions = {
    "Select your plan": () => sdk.navigate(EngagementRoutes.ACTION_PLAN_SELECT),
    "Change your plan": () => sdk.navigate(EngagementRoutes.ACTION_PLAN_CHANGE),
    "Rate an action plan": () => sdk.navigate(EngagementRoutes.ACTION_PLAN_RATE),
    "Rate an activity": () =>
      sdk.navigate(EngagementRoutes.ACTIVITY_RATE, { params: { activityId: "ap1tk5act3kvovr1" } }),
    "Track an analytics event": () => sdk.track(Screen.dashboard, "debug-track-pressed", { id: 1 }),
    "Test Services": () => testServices(sdk.services.value, sdk.logger).catch(() => {}), // the log shows how far it came
  };

  // Builds either popup button. A press gives the banner its message, such as "Primary pressed",
  // and closes the popup, while a press on the backdrop closes it without a message.
  const popupButton = (text: string, type: "primary" | "secondary") => ({
    onPress() {
      setBanner(new BannerAlertMessage({ title: `${text} pressed` }));
      setPopupShown(false);
    },
    text,
    type,
  });

  return (
    <RootContainer>
      <PageAlert
        body="Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do."
        headline="Alert"
        id={alertType}
        linkIconName={IconNames.ADD_MORE}
        linkText="Show more"
        showing={Boolean(alertType)}
        type={alertType ?? "info"}
      />
      <DemoCharts />
      <CardLargeHorizontal
        body="Body text goes here"
        headline="One line headline"
        Icon={WeightIcon}
        style={styles.card}
      />
      <DashboardCard name="ActionPlansCarousel" />
      <DashboardCard name="HealthNewsCards" />
      <View style={[styles.block, styles.centered]}>
        {Object.entries(actions).map(([text, onPress]) => (
          <Button buttonText={text} key={text} onPress={onPress} type={ButtonType.LARGE_SECONDARY_ACTIVE} />
        ))}
        <Button
          buttonText="Show BottomDrawer"
          onPress={() => setDrawerShown(true)}
          type={ButtonType.LARGE_PRIMARY_ACTIVE}
        />
        <Button buttonText="Show Pupup" onPress={() => setPopupShown(true)} type={ButtonType.LARGE_PRIMARY_ACTIVE} />
        <View style={styles.row}>
          {alertTypes.map((type) => (
            <Button
              buttonText={type}
              key={type}
              onPress={() => setAlertType(type)}
              styleOverrides={ownWidth}
              type={ButtonType.SMALL_PRIMARY_ACTIVE}
            />
          ))}
        </View>
      </View>
      <ProgramHeader backgroundImage={{ uri: sdk.config.getSemImage("lg_bex.png") }} buttonText="Take the First Step" />
      <BottomDrawer
        body={PARAGRAPH}
        heading="Subhead"
        onClosePressed={() => setDrawerShown(false)}
        showing={isDrawerShown}
        title="Display Title"
      />
      <BannerAlert message={banner} />
      <Popup
        body="A message should be a short, complete sentence."
        buttons={[popupButton("Secondary", "secondary"), popupButton("Primary", "primary")]}
        isVisible={isPopupShown}
        onBackdropPress={() => setPopupShown(false)}
        title="A Short Title is Best"
      />
      <View style={styles.block}>
        <SwitchWithLabel label="switch with label" onPress={toggle} value={isOn} />
        <SwitchWithLabel disabled label="disabled switch with label" value={isOn} />
        <Switch accessibilityLabel="switch" onPress={toggle} value={isOn} />
      </View>
    </RootContainer>
  );
}

/**
 * A component of its own because the card takes a component as its Icon, and useSvgs is a hook,
 * which may run only during a render.
 */
function WeightIcon() {
  const { Weight } = useSvgs();
  return <Weight height={56} width={56} />;
}

/**
 * Keeps the small alert buttons at least 90 wide without letting them grow, so that several fit in
 * the wrapping row. Demo can use this constant from above because it reads it at render time,
 * after the module has run.
 */
const ownWidth = { buttonContainer: { minWidth: 90 }, stretchGuard: { flex: 0 } };

const styles = StyleSheet.create({
  block: { gap: 12, padding: 20 },
  card: { margin: 20 },
  centered: { alignItems: "center" },
  row: { flexDirection: "row", flexWrap: "wrap", gap: 8, justifyContent: "center" },
});
