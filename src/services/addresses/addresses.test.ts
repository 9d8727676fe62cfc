/*
 * Tests the address services through the endpoints the app calls, from the request sent to the
 * result given. The exchanges cover the translation of fields, the separate tests when a kept
 * answer may be used again.
 */
import {
  ADD_ADDRESS,
  GET_ADDRESSES,
  GET_DEFAULT_ADDRESS,
  UPDATE_MEDICAID_ADDRESS,
  VALIDATE_ADDRESS,
} from "../../network/endpoints";
import { AddressType } from "../../types";
import { ServiceActions } from "../ServiceActions";
import { Failure, startServices } from "../testing/startServices";
import { testExchanges } from "../testing/testExchanges";

/**
 * The zip code has nine digits on purpose, to show that only five are sent.
 */
const home = {
  addressType: AddressType.HOME_ADDRESS,
  city: "Macon",
  state: "GA",
  streetAddress1: "1 Elm St",
  streetAddress2: "",
  zipCode: "312011234",
};
/**
 * The later fields override those spread from `home`: the type becomes the gateway's text and the
 * zip code is cut.
 */
const homeDto = {
  ...home,
  addressType: "HOME_ADDRESS",
  country: null,
  county: null,
  defaultAddress: false,
  defaultAddressType: null,
  id: null,
  storeName: "",
  zipCode: "31201",
  zipCodeSuffix: null,
};
const path = "aggproxy/quindle-medicaid/pharmacy/preferences";

// The unknown type "OTHER" leaves the address without a type but doesn't drop it from the list.
testExchanges([
  {
    execute: GET_ADDRESSES,
    sends: `GET ${path}/get-addresses`,
    answer: [
      { addressType: "PHARMACY_ADDRESS", city: "Macon", country: "US", id: "1", streetAddress2: "PO Box 103  " },
      { addressType: "OTHER", defaultAddress: true, zipCode: "312011234" },
    ],
    gives: [
      { addressType: "PBM", city: "Macon", id: "1", storeName: "", streetAddress2: "PO Box 103" },
      { isDefaultAddress: true, storeName: "", streetAddress2: "", zipCode: "312011234" },
    ],
  },
  {
    execute: GET_DEFAULT_ADDRESS,
    sends: `GET ${path}/get-addresses`,
    answer: [{ id: "1" }, { defaultAddress: true, id: "2" }],
    gives: { id: "2", isDefaultAddress: true, storeName: "", streetAddress2: "" },
  },
  {
    execute: ADD_ADDRESS,
    payload: home,
    sends: `POST ${path}/update-address?addressType=HOME_ADDRESS`,
    body: homeDto,
  },
]);

// The second read follows a failed save and is served from the cache, hence two requests and no
// message.
test("a saved address makes the list stale, a failed save doesn't", async () => {
  const { answer, events, execute, sent } = startServices();
  answer([], new Failure());
  await execute(GET_ADDRESSES);
  await execute(UPDATE_MEDICAID_ADDRESS, home).catch(() => {});
  await execute(GET_ADDRESSES);
  expect([sent.length, events.length]).toEqual([2, 0]);

  // From here the save succeeds, so it and the read after it bring the count from two to four.
  answer({}, []);
  await execute(UPDATE_MEDICAID_ADDRESS, home);
  await execute(GET_ADDRESSES);
  expect(sent).toHaveLength(4);
  expect(events).toEqual([{ action: ServiceActions.UPDATE_MEDICAID_ADDRESS }]);
});

test("a list that was asked for before a save does not count after it", async () => {
  const { answer, execute, sent } = startServices();
  answer([{ id: "old" }], {}, [{ id: "new" }]);
  // The read starts before the save ends. Whether its answer comes before or after the save, "old"
  // must not be kept, so the last read sends the third request.
  await Promise.all([execute(GET_ADDRESSES), execute(UPDATE_MEDICAID_ADDRESS, home)]);
  expect(await execute(GET_ADDRESSES)).toMatchObject([{ id: "new" }]);
  expect(sent).toHaveLength(3);
});

// Neither has a text in the gateway's table, so the service throws before it sends anything.
test.each([undefined, AddressType.PCP])("an address of the type %s is refused on the device", async (addressType) => {
  const { execute, sent } = startServices();
  await expect(execute(UPDATE_MEDICAID_ADDRESS, { ...home, addressType })).rejects.toEqual({ code: "500" });
  expect(sent).toEqual([]);
});

test("an address is validated once, however it is written", async () => {
  const { answer, execute, sent } = startServices();
  // The failure comes first to show that it isn't kept: the second call asks again, and the third,
  // with " MACON", uses the answer of the second.
  answer(new Failure(), { isPOBox: true });
  await execute(VALIDATE_ADDRESS, home).catch(() => {});
  expect(await execute(VALIDATE_ADDRESS, home)).toEqual({ isPOBox: true });
  expect(await execute(VALIDATE_ADDRESS, { ...home, city: " MACON" })).toEqual({ isPOBox: true });
  expect(sent.map(({ record }) => record)).toEqual([home, home]);
});
