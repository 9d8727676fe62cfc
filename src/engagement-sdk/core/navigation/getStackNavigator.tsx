/*
 * Builds the stack from the mounted routes and wraps every screen with its own route and a guard.
 * The header is put together from the rules by route name, the route's parameters and the current
 * content. Screen and header are both keyed by the view-model generation, so clearing the cache
 * remounts the two together.
 */
import type { ComponentType } from "react";
import { allScreens } from "../../screens/allScreens";
import { ScreenGuard } from "../../screens/common/status/ScreenGuard";
import type { EngagementConfig, HeaderScene, ScreenProps } from "../EngagementConfig";
import { useConfig, useContent, useGeneration } from "../hooks";
import { useWords } from "../words";
import { EngagementHeader, StatusBarStrip } from "./EngagementHeader";
import { EngagementRoutes, mountedRoutes } from "./EngagementRoutes";
import { getRightButton, getTitle, withoutBackButton, withoutHeader } from "./headerRules";
import { OwnRoute } from "./routeHooks";

/** The stack of all engagement screens, made by the host's factory. */
export function getStackNavigator({ createStackNavigator }: EngagementConfig): ComponentType {
  // The screen is looked up only when its function is called. Each call makes a new component
  // type, so a second call for an open screen would remount it.
  const screens = mountedRoutes.map((route) => [route, () => onRoute(allScreens[route]())]);
  return createStackNavigator(Object.fromEntries(screens), {
    header: (scene) => <StackHeader {...scene} />,
    initialRouteName: EngagementRoutes.DASHBOARD,
    withoutSwipe: [EngagementRoutes.DIGITAL_QUESTIONNAIRE],
  });
}

/** With new view-models the screen begins anew: it would otherwise wait for a load that nobody starts. */
const onRoute = (Content: ComponentType) =>
  function EngagementScreen({ route }: ScreenProps) {
    return (
      <OwnRoute value={route}>
        <ScreenGuard key={useGeneration()}>
          <Content />
        </ScreenGuard>
      </OwnRoute>
    );
  };

function StackHeader({ isOnTop, pop, route }: HeaderScene) {
  const params = useConfig().navigation.getNavigationParams({ route });
  const title = getTitle(route.name, params, useContent());
  const rightButton = getRightButton(route.name, useWords().search);
  // As the header's key this drops a title published by a view-model that has since been cleared.
  const generation = useGeneration();
  // This return comes after the hooks, because React needs them to run in the same order on every
  // render.
  if (withoutHeader.includes(route.name)) return <StatusBarStrip />;
  return (
    <EngagementHeader
      isBackButtonHidden={withoutBackButton.includes(route.name)}
      isOnTop={isOnTop}
      key={generation}
      onPressBackButton={pop}
      rightButton={rightButton}
      title={title}
    />
  );
}
