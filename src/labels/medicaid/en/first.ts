export { card, filters, tabBar, transparentHeader } from "./controls";
export { login } from "./login";
