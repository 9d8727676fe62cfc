/*
 * Drives the admin panel through its switches and checks the effect on real calls to the service
 * executor. A request counts as answered by sample data when it adds nothing to the list of sent
 * ones.
 */
import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import { createSampleAnswers } from "../../mocks";
import { GET_ADDRESSES, GET_MEMBER_PROFILE, LOGIN, type ServiceEndpoint } from "../../network/endpoints";
import { openScreen } from "../../testing/openScreen";
import { Provider } from "../../types";
import { AdminPanel } from "./AdminPanel";

function openPanel() {
  const opened = openScreen(<AdminPanel />, { "GET secure/profile/details": {} }, (appContext) => {
    // The provider reads the mode at each call, so the "Mock Mode" switch also reaches sample
    // answers that were created before it.
    const sampleAnswers = createSampleAnswers(new Provider(() => appContext.mockMode));
    Object.assign(appContext, { sampleAnswers });
  });
  const { appContext, sent } = opened;
  return {
    /** Whether a request leaves the device. */
    async leaves(request: ServiceEndpoint = GET_MEMBER_PROFILE) {
      const before = sent.length;
      // The executor is asked for anew each time, because the panel discards it when a switch
      // changes the sample data.
      await appContext.getServiceExecutor().execute(request, { errorConfig: { showModal: () => false } });
      return sent.length > before;
    },
    logIn: () => appContext.getServiceExecutor().execute(LOGIN, { payload: { password: "a", username: "b" } }),
  };
}

const control = (name: string) => screen.getByRole("switch", { name });
const press = (name: string) => fireEvent(control(name), "valueChange");
const isOn = (name: string) => control(name).props.on;

test("sample data answers all requests, all but one, or none", async () => {
  const { leaves } = openPanel();
  // Outside mock mode there are only "Mock Mode" and "2fa".
  expect(screen.getAllByRole("switch")).toHaveLength(2);
  expect(await leaves()).toBe(true);

  press("Mock Mode");
  expect(await leaves()).toBe(false);
  press("GET_MEMBER_PROFILE");
  expect([await leaves(), await leaves(GET_ADDRESSES)]).toEqual([true, false]);

  // This switch starts at off although the requests are mocked already. The first press therefore
  // turns all on, including the one just turned off, and the second turns all off.
  press("Mock All Services");
  expect(isOn("GET_MEMBER_PROFILE")).toBe(true);
  expect(await leaves()).toBe(false);
  press("Mock All Services");
  expect(isOn("GET_ADDRESSES")).toBe(false);
  expect(await leaves()).toBe(true);
});

test("a second factor is asked for, even if the app knew none before", async () => {
  const { logIn } = openPanel();
  // Turned off first, so that asking for a second factor has to turn it on again.
  press("2fa");
  await waitFor(() => expect(isOn("2fa")).toBe(false));
  press("Mock Mode");
  press("Ask for second factor");
  await waitFor(() => expect(isOn("2fa")).toBe(true));
  expect(await logIn()).toMatchObject({ multifactorRequired: true });
});
