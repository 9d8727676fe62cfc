/*
 * Checks that what a request changes is still there in the next read, by sending real requests
 * through the mock service. The changes stay in module state between the tests, so they use
 * different lists: the first the actionable prescriptions, the second the others.
 */
import * as requests from "../../../network/endpoints";
import { WalkthroughMockDataService } from "../../WalkthroughMockDataService";

const service = new WalkthroughMockDataService();
/**
 * Some requests answer without a body, which would make JSON.parse throw; they read as an empty
 * object.
 */
const call = async (request: requests.ServiceEndpoint, body?: object) =>
  JSON.parse((await service.callService(request, JSON.stringify(body))).bodyString || "{}");
const read = () => call(requests.GET_PRESCRIPTIONS);

test("an enrollment and the consent show in the next read", async () => {
  const { uniqueRxId } = (await read()).actionablePrescriptions.at(-1);
  await call(requests.UPDATE_AUTO_PREFERENCES, { isAutoRenewEnrolled: true, uniqueRxId });
  await call(requests.UPDATE_TOU_ACCEPTANCE, {});
  expect((await read()).actionablePrescriptions.at(-1).autoPrescriptionPreferences.isAutoRenewEnrolled).toBe(true);
  expect(await call(requests.GET_TOU_ACCEPTANCE)).toEqual({ consentStatus: true });
});

test("a saving that was declined or taken is gone in the next read", async () => {
  // These are the first three of the four that start with a saving, so the fourth must still have
  // its own afterwards, and the fifth never had one.
  const [declined, mailed, pickedUp] = (await read()).nonActionablePrescriptions;
  await call(requests.DRUG_OPT_OUT, { uniqueRxId: declined.uniqueRxId });
  await call(requests.PLACE_MAIL_ORDER, { orders: [{ prescription: mailed }] });
  await call(requests.PLACE_RETAIL_ORDER, { orderDetails: [{ prescriptions: [pickedUp] }] });
  const after = (await read()).nonActionablePrescriptions;
  expect(after).toMatchObject(
    [null, null, null, { opportunityType: "ChannelChoice" }, null].map((opportunity) => ({ opportunity })),
  );
  // The declined one isn't on order, so nothing is asked of its status.
  expect(after.slice(0, 3)).toMatchObject([{}, { refillStatus: "In process" }, { refillStatus: "In process" }]);
});
