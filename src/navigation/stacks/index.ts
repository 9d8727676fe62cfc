export { createRootNavigator, EMPTY_PAGE } from "./createRootNavigator";
