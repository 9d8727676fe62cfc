/*
 * Gathers the brand's labels, images, further pages and router in one object that the app can call
 * through the LaterCode type.
 */
import type { LaterCode } from "../app/context/LaterCode";
import { buildLabelTree } from "../labels";
import { createOtherPages } from "../navigation/stacks/otherPages";
import { MedicaidRouter } from "../network/MedicaidRouter";
import { createServices } from "../services/ServiceFactories";
import { ZelbronaImageFactory } from "./images/ZelbronaImageFactory";

// Each is wrapped so that its module runs only when it is called.
export const laterCode: LaterCode = {
  buildLabelTree: (language, stateLob) => buildLabelTree(language, stateLob),
  createImage: (name, props) => ZelbronaImageFactory.createImage(name, props),
  createOtherPages: (context) => createOtherPages(context),
  // Each call builds new services and a new router from its inputs; nothing is kept here between
  // calls.
  createRouter: (inputs) => new MedicaidRouter(createServices(inputs)),
};
