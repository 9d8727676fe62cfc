import type { ComponentType } from "react";
import type { Scene } from "../tree/createNavigators";
import type { Screen } from "../tree/Navigator";

type Params = Partial<Record<string, unknown>>;

/** A screen with the properties that one route gives it, most often from its parameters. */
export const given =
  (load: Screen, getProps: (params: Params, scene: Scene) => object): Screen =>
  () => {
    const Content = load() as ComponentType | undefined;
    return Content && ((scene: Scene) => <Content {...getProps(scene.route.params ?? {}, scene)} />);
  };
