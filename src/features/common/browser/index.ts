export { InAppBrowser, type InAppBrowserProps } from "./InAppBrowser";
export { defaultStyle, type InAppBrowserStyleSchema } from "./InAppBrowser.style";
export { InAppBrowserView } from "./InAppBrowserView";
