/*
 * Stands in for the app's tab with plain event targets and follows two visits that overlap: the
 * earlier yields false, the later true once the tab shows again.
 */
import { redirectCatcher } from "./index.web";

test("the site opens in a tab that knows nothing of the app, and the visit ends when the app's tab shows again", async () => {
  const tab = new EventTarget();
  const open = jest.fn();
  const document = Object.assign(new EventTarget(), { hidden: true });
  Object.assign(globalThis, { addEventListener: tab.addEventListener.bind(tab), document, open });
  const getUrl = (redirectUri = "nowhere") => `https://tracker.example/?to=${redirectUri}`;

  const [first, second] = [redirectCatcher.visit(getUrl), redirectCatcher.visit(getUrl)];
  expect(open).toHaveBeenLastCalledWith("https://tracker.example/?to=nowhere", "_blank", "noopener,noreferrer");
  expect(await first).toBe(false);

  document.dispatchEvent(new Event("visibilitychange"));
  // The race yields the string only while `second` is pending: an event in a hidden tab must not
  // end the visit.
  expect(await Promise.race([second, "still there"])).toBe("still there");
  document.hidden = false;
  document.dispatchEvent(new Event("visibilitychange"));
  expect(await second).toBe(true);
});
