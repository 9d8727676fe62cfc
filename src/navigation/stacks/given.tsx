import type { Scene } from "../tree/createNavigators";
import type { Screen } from "../tree/Navigator";

type Params = Record<string, any>;

/** A screen with the properties that one route gives it, most often from its parameters. */
export const given =
  (load: Screen, getProps: (params: Params, scene: Scene) => object): Screen =>
  () => {
    const Content = load();
    return Content && ((scene: Scene) => <Content {...getProps(scene.route.params ?? {}, scene)} />);
  };
