/*
 * Checks what reaches the platform's http when a request goes through the provider: pinning,
 * timeout, headers and cookie clearing, and the record a caller gets when no answer comes. Both
 * http functions are replaced by shared spies, whose recorded calls are wiped before each test
 * while their canned answers stay. The spies must be in place before a provider is created, since
 * the constructor already clears cookies.
 */
import { Logger, LogLevel } from "../app/shared/Logger";
import { http } from "../platform/http";
import { Provider } from "../types";
import { PinSSLServiceProvider } from "./PinSSLServiceProvider";

const request = jest.spyOn(http, "request").mockResolvedValue({ status: 200, headers: {} });
const resetCookies = jest.spyOn(http, "resetCookies").mockResolvedValue();
beforeEach(() => jest.clearAllMocks());

const create = (isDisabled = false, timeoutInterval?: number) =>
  new PinSSLServiceProvider(
    new Logger(false, LogLevel.WARN),
    { certs: ["gateway"], timeoutInterval },
    new Provider(() => isDisabled),
  );

const pinned = { certs: ["gateway"] };

// The providers in these rows are created while the table is built, before beforeEach runs. The
// caller's 0 must reach the request: ?? keeps it, where || would fall back to 9000.
test.each([
  ["is pinned and waits 45 seconds", create(), [], { sslPinning: pinned, timeoutInterval: 45000 }],
  ["waits as configured", create(false, 9000), [], { timeoutInterval: 9000 }],
  ["waits as the caller says", create(false, 9000), [0], { timeoutInterval: 0 }],
  ["goes unpinned for the caller", create(), [undefined, true], { sslPinning: undefined }],
  ["goes unpinned by the switch", create(true), [], { sslPinning: undefined }],
])("a request %s", async (_rule, provider, options, sent) => {
  await provider.callService("https://a.example/", "{}", {}, "POST", ...(options as [number?, boolean?]));
  expect(request).toHaveBeenCalledWith(
    "https://a.example/",
    expect.objectContaining({ ...sent, isConfidential: true }),
  );
});

test("cookies are cleared for each provider and for a request that asks for it", async () => {
  const provider = create();
  expect(resetCookies).toHaveBeenCalledTimes(1);
  await provider.callService("https://a.example/", "", { ResetCookies: "true", Cookie: "SMSESSION=1", SMUSER: "" });
  expect(resetCookies).toHaveBeenCalledTimes(2);
  // ResetCookies only steers the provider and SMUSER is empty, so neither is sent on.
  expect(request.mock.calls[0][1]?.headers).toEqual({ Cookie: "SMSESSION=1" });
});

test("without an answer the failure is a connectivity record", async () => {
  jest.spyOn(console, "warn").mockImplementation(() => {});
  jest.spyOn(console, "info").mockImplementation(() => {});
  // An Error has neither status nor bodyString, which is what leads to the code "1".
  request.mockRejectedValueOnce(new Error("timed out"));
  await expect(create().callService("https://a.example/")).rejects.toEqual({
    errorCode: "1",
    errorMessage: "",
    errorTitle: "Connectivity Error",
    primaryButtonTitle: "OK",
  });
});
