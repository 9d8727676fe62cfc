/*
 * Puts a stack that is loaded on demand into the route tree. The navigator's `first` and `routes`
 * read the engagement host at each access, while the component starts the dashboard and shows a
 * spinner until it runs. Both share the host, so a dashboard that is already running appears at
 * once on the next visit.
 */
import { useEffect, useState } from "react";
import { ActivityIndicator, StyleSheet } from "react-native";
import type { AppContextInterface } from "../../app/base/AppContextInterface";
import { ErrorModalHandler } from "../../app/shared/handlers/ErrorModalHandler";
import type { DisplayRecord } from "../../network/ServiceExecutor";
import type { Scene } from "../tree/createNavigators";
import type { Navigator } from "../tree/Navigator";
import { StackFrame } from "../tree/StackFrame";
import { titleHeader } from "./headers";

/**
 * Stands in the route tree for the health dashboard's own stack, whose code is fetched and run when it is first opened.
 * Until then the tree knows none of its routes.
 */
export function MedicaidEngagementNav(context: AppContextInterface): Navigator {
  const getStack = () => context.getEngagementHost().engagement?.stack;
  // Getters are needed because the routes appear later: a plain value would keep the empty table
  // from the time when the tree was built.
  return Object.defineProperties((scene: Scene) => <Engagement {...scene} context={context} />, {
    first: { get: () => getStack()?.first ?? "" },
    kind: { value: "stack" },
    routes: { get: () => getStack()?.routes ?? {} },
  }) as unknown as Navigator;
}

/**
 * Chooses the message for when the code itself can't be fetched.
 */
const NO_CONNECTION = "1";
/**
 * Chooses the message for when the code has arrived but the start fails.
 */
const UNKNOWN_FAILURE = "500";

/** When the dashboard can't be opened the member is told and taken back; the next visit tries again. */
function Engagement({ context, navigation, route }: Scene & { context: AppContextInterface }) {
  // The initializer runs once for each mount, so a running dashboard is asked to update at the
  // start of a visit and not at every render.
  const [running, setRunning] = useState(() => {
    const { engagement } = context.getEngagementHost();
    engagement?.updateIfStale();
    return engagement;
  });

  // Does nothing once the dashboard runs. A failure is logged in any case, but a member who has
  // moved on or signed out is neither taken back nor shown a message. Since the failure isn't
  // kept, the next mount starts afresh.
  useEffect(() => {
    if (running) return;
    const giveUp = (code: string) => (failure: unknown) => {
      context.logger.error(`EngagementSDK probably failed to initialize... ${failure}`);
      if (!navigation.isFocused() || !context.state.isLoggedIn) return;
      navigation.goBack();
      ErrorModalHandler.show(context.content.exceptions[context.state.selectedLanguage].get(code) as DisplayRecord, {});
    };
    import("../../app/engagement/startEngagement").then(
      ({ startEngagement }) => startEngagement(context.getEngagementHost()).then(setRunning, giveUp(UNKNOWN_FAILURE)),
      giveUp(NO_CONNECTION),
    );
  }, [context, navigation, running]);

  // Stands after the hooks, which React needs to run in the same order at every render.
  if (running) return <running.stack />;
  const { loadingIndicator, moreMenuHot } = context.labels;
  return (
    <StackFrame
      header={(header) => titleHeader(header)}
      navigation={navigation}
      route={route}
      titles={() => ({ [route.name]: moreMenuHot.manageHealthcare.engagement })}
    >
      <ActivityIndicator
        accessibilityLabel={loadingIndicator.accessibilityLabel}
        color={context.colorSchema.loadingIndicatorColor}
        size="large"
        style={styles.indicator}
      />
    </StackFrame>
  );
}

/**
 * Lets the indicator fill the page under the header, which puts the spinner in the middle.
 */
const styles = StyleSheet.create({ indicator: { flex: 1 } });
