import type { PageAlertProps } from "../../../components";

/** Its id is new, so it shows even where the member has closed the last one. */
export const makePageAlert = (type: PageAlertProps["type"], headline: string, body: string): PageAlertProps => ({
  body,
  headline,
  id: Date.now(),
  showing: true,
  type,
});
