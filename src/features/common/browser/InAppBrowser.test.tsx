/*
 * Renders the in-app browser on a mocked web view and checks which address and headers reach it.
 * The mock pushes its props to one shared array at each draw, and the tests read the source from
 * there. A helper puts a session cookie and a member's state into the app context for each page.
 * Nothing is drawn until the cookie reset has settled, so the tests wait for the first entry
 * before they look at it.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import type { ComponentType, ReactElement } from "react";
import { Linking } from "react-native";
import { linkedPage, webPage } from "../../../navigation/stacks/webPages";
import { http } from "../../../platform/http";
import type { WebViewProps } from "../../../platform/webView";
import { openScreen } from "../../../testing/openScreen";
import { StateLob } from "../../../types";
import { InAppBrowser, type InAppBrowserProps } from ".";

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use an outer variable only if the
 * name starts with "mock". The array is touched only when the web view renders, by which time it
 * exists.
 */
const mockDrawn: WebViewProps[] = [];
jest.mock("../../../platform/webView", () => ({
  isFramed: false,
  WebView: (props: WebViewProps) => {
    mockDrawn.push(props);
    return null;
  },
}));
// Emptied in place, because the mock keeps pushing to this same array. Index 0 is therefore the
// first draw of the current test.
beforeEach(() => mockDrawn.splice(0));

const SESSION = "SMSESSION=secret";

const openSignedIn = (page: ReactElement, stateLob = StateLob.TX) =>
  openScreen(page, {}, (appContext) => {
    appContext.state = { ...appContext.state, memberContext: { memberInfo: { firstName: "" }, stateLob } };
    // The attribute after the semicolon is part of the test: the expected headers hold just
    // `SMSESSION=secret`, so the session handler must give the pair without `path=/`.
    appContext.getSessionHandler().cookie = `${SESSION}; path=/`;
  });

const open = (props: InAppBrowserProps, stateLob?: StateLob) => openSignedIn(<InAppBrowser {...props} />, stateLob);

const cookies = { Cookie: SESSION, "Set-Cookie": SESSION };
const bootstrap = "public/auth/bootstrap";

// `toEqual` counts a key with the value undefined as absent, so `{}` also matches a source whose
// `Cookie` and `Set-Cookie` are both undefined. The last rows try hosts that a plain text search
// would let through: what stands before an @ is user information, so that page's host is
// clinic.example.org, and notexample.com ends with example.com but not with a dot and example.com.
test.each<[string, InAppBrowserProps, object]>([
  ["a page of the gateway's domain", { url: "https://www.example.com/care" }, cookies],
  ["the same without the session", { url: "https://www.example.com/care", useSMCookie: false }, {}],
  ["the same in the clear", { url: "http://www.example.com/care" }, {}],
  ["an outside page", { url: "https://clinic.example.org/?from=www.example.com" }, {}],
  ["a host that only looks like ours", { url: "https://www.example.com.clinic.example.org" }, {}],
  ["a host behind our name", { url: "https://www.example.com@clinic.example.org" }, {}],
  ["a host that ends like ours", { url: "https://notexample.com" }, {}],
])("%s", async (_name, props, headers) => {
  open(props);
  await waitFor(() => expect(mockDrawn[0]?.source).toEqual({ headers, uri: props.url }));
});

// The row with undefined stands for a route that says nothing about the session, which then goes
// along; an explicit false must survive the way from the route's params to the browser.
test.each([
  [webPage, false, {}],
  [linkedPage, false, {}],
  [linkedPage, undefined, cookies],
])("a route's page gets the session unless it is kept back (%#)", async (route, useSMCookie, headers) => {
  const uri = "https://www.example.com/care";
  const Page = route() as ComponentType<{ navigation: object; route: object }>;
  openSignedIn(<Page navigation={{}} route={{ params: { externalUrl: uri, url: uri, useSMCookie } }} />);
  await waitFor(() => expect(mockDrawn[0]?.source).toEqual({ headers, uri }));
});

// The state picks the portal domain that replaces the corporate one in the gateway's address. DC
// has no entry in that table, so its address stays as configured.
test.each<[StateLob, string]>([
  [StateLob.TX, "https://gateway.portal.example.com/"],
  [StateLob.NY, "https://gateway.halvik.example.com/"],
  [StateLob.WV, "https://gateway.bostrel.example.com/"],
  [StateLob.DC, "https://gateway.example.com/"],
])("a portal opens signed in for a member in %s", async (stateLob, gateway) => {
  const url = "https://members.portal.example.com/home";
  open({ url }, stateLob);
  const headers = { portalUrl: url, "zuv-smsession": SESSION };
  await waitFor(() => expect(mockDrawn[0]?.source).toEqual({ headers, uri: gateway + bootstrap }));
});

// With the portal check off, even an outside page goes by way of the gateway. The session header
// is then undefined, which `toEqual` passes over, and the default state TX decides the gateway's
// domain.
test("every page can start at the gateway", async () => {
  const url = "https://clinic.example.org/";
  open({ checkForPortalDeeplink: false, url, useSMCookie: false });
  const uri = `https://gateway.portal.example.com/${bootstrap}`;
  await waitFor(() => expect(mockDrawn[0]?.source).toEqual({ headers: { portalUrl: url }, uri }));
});

test("a page loads once the cookies are gone, and not again with a newer session", async () => {
  const { appContext } = open({ url: "https://members.portal.example.com/home" });
  expect(http.resetCookies).toHaveBeenCalled();
  // Checked without waiting: the reset's promise can't have called back yet, so a draw here would
  // mean that the page didn't wait for it.
  expect(mockDrawn).toEqual([]);
  await waitFor(() => expect(mockDrawn).toHaveLength(1));

  appContext.getSessionHandler().cookie = "SMSESSION=next";
  await act(() => appContext.appStateActions.memberContext.setMemberInfo({ firstName: "Marisol" }));
  // A Set compares objects by identity, so a size of 1 means that each draw got the very same
  // source record. An equal copy would fail too, since the web view loads each new record.
  expect(new Set(mockDrawn.map(({ source }) => source)).size).toBe(1);
});

test("links of the phone leave the page where it is", async () => {
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue(true);
  open({ url: "https://www.example.com" });
  await waitFor(() => expect(mockDrawn).not.toEqual([]));
  const { onShouldLoad } = mockDrawn[0];
  // The second address has "tel:" in its path only. It must load as a page, because just the start
  // of an address makes it a link of the phone.
  expect(["tel:8005550100", "https://www.example.com/tel:"].map((url) => onShouldLoad?.(url))).toEqual([false, true]);
  expect(openURL.mock.calls).toEqual([["tel:8005550100"]]);
});

test("without an address the member reads so and can go back", async () => {
  const { moves } = open({ url: undefined });
  screen.getByText(/isn’t available right now/);
  fireEvent.press(screen.getByRole("button", { name: "Back to app" }));
  expect(moves).toEqual(["back"]);
});
