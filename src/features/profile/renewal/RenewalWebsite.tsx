import { InAppBrowser, type InAppBrowserProps } from "../../common/browser";

/** A state's own page about renewing. */
export const RenewalWebsite = ({ goBack, url }: Pick<InAppBrowserProps, "goBack" | "url">) => (
  <InAppBrowser goBack={goBack} url={url} />
);
