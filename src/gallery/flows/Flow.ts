import type { MedicaidAppContext } from "../../app/context/MedicaidAppContext";
import type { Navigator } from "../../navigation/tree/Navigator";

/** Screens that this brand doesn't mount, put together so that they can be walked like the app. */
export interface Flow {
  createStack(context: MedicaidAppContext): Navigator;
  /** Routes of actions that the app's own table lacks or sends elsewhere. */
  routesByAction?: Record<string, string>;
  /** Runs when the sample member has been signed in, before the first page opens. */
  prepare?(context: MedicaidAppContext): void | Promise<void>;
}
