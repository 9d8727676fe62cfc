import type { ComponentType } from "react";
import type { ActionParams, ScreenParams } from "../actions";
import type { Scene } from "../tree/createNavigators";
import type { Screen } from "../tree/Navigator";

/**
 * A screen with the properties that one route gives it, most often from its parameters: those of the actions that lead
 * there.
 */
export const given =
  <Action extends keyof ActionParams = never>(
    load: Screen,
    getProps: (params: ScreenParams<Action>, scene: Scene) => object,
  ): Screen =>
  () => {
    const Content = load() as ComponentType | undefined;
    return Content && ((scene: Scene) => <Content {...getProps(scene.route.params ?? {}, scene)} />);
  };
