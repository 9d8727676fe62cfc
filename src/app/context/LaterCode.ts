import type { buildLabelTree } from "../../labels";
import type { createOtherPages } from "../../navigation/stacks/otherPages";
import type { Router } from "../../network/ServiceExecutor";
import type { ServiceInputs } from "../../services/ServiceFactories";
import type { AppContextInterface } from "../base/AppContextInterface";

/** What the login page does without. In a browser it is a file of its own, fetched while the member looks at that page. */
export interface LaterCode {
  buildLabelTree: typeof buildLabelTree;
  createImage: AppContextInterface["getImage"];
  createOtherPages: typeof createOtherPages;
  createRouter(inputs: ServiceInputs): Router;
}
