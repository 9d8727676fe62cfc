export { createRootNavigator } from "./createRootNavigator";
