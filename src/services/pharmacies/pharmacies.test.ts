import { GET_DEFAULT_PHARMACY, GET_PHARMACIES, RETAIL_PICKUP, SET_DEFAULT_PHARMACY } from "../../network/endpoints";
import { Failure, startServices } from "../testing/startServices";
import { testExchanges } from "../testing/testExchanges";

const search = { address: { latitude: 32.8, longitude: -83.6 }, distance: 5, pharmacyName: "ZOD" };
const find = "POST aggproxy/quindle-medicaid/pharmacy/pharmacies/find-pharmacy";
const pickup = { orderType: "REFILL", storeId: "2852", storeTimeZone: "EST" };

testExchanges([
  {
    execute: GET_PHARMACIES,
    payload: search,
    sends: find,
    body: search,
    answer: [
      {
        pharmacyDetailsList: [
          {
            address: "1 Elm St",
            addressDetails: { city: "Macon", streetAddress1: "unread" },
            distance: 0.14,
            latitude: 32.8,
            longitude: -83.6,
            npiNumber: 1558309274,
            pharmacyName: "ZOD 02852",
            stateLicense: "GA1",
            storeId: 2852,
          },
          { addressDetails: null },
        ],
      },
    ],
    gives: [
      {
        address: {
          city: "Macon",
          latitude: 32.8,
          longitude: -83.6,
          storeName: "",
          streetAddress1: "1 Elm St",
          streetAddress2: "",
        },
        distance: "0.14",
        id: "2852",
        name: "ZOD 02852",
        npi: "1558309274",
        stateLicenseNumber: "GA1",
      },
      { address: { storeName: "", streetAddress2: "" }, id: "", npi: "" },
    ],
  },
  { execute: GET_PHARMACIES, when: "finds nothing", payload: {}, sends: find, body: {}, answer: [], gives: [] },
  {
    execute: RETAIL_PICKUP,
    payload: pickup,
    sends: "POST RETAIL_PICKUP",
    body: pickup,
    answer: { pickUpDetails: {} },
    gives: { pickUpDetails: {} },
  },
]);

test("each search is sent once", async () => {
  const { answer, execute, sent } = startServices();
  answer(new Failure(), [], []);
  await execute(GET_PHARMACIES, search).catch(() => {});
  await execute(GET_PHARMACIES, search);
  await execute(GET_PHARMACIES, { ...search, distance: 10 });
  await execute(GET_PHARMACIES, { ...search, isZOD: "true" });
  expect(sent).toHaveLength(3);
});

test("the favourite is read again once it has changed", async () => {
  const { answer, execute, sent } = startServices();
  answer({ id: "1" }, new Failure());
  await execute(GET_DEFAULT_PHARMACY);
  await execute(SET_DEFAULT_PHARMACY, { id: "2" }).catch(() => {});
  expect(await execute(GET_DEFAULT_PHARMACY)).toEqual({ id: "1" });

  answer({}, { id: "2" });
  await execute(SET_DEFAULT_PHARMACY, { id: "2" });
  expect(await execute(GET_DEFAULT_PHARMACY)).toEqual({ id: "2" });
  expect(sent.map(({ record }) => record)).toEqual([undefined, { id: "2" }, { id: "2" }, undefined]);
});

test("the general form of a search names a pharmacy by its address", async () => {
  const { answer, services } = startServices();
  const addressDetails = { city: "Macon", id: "A7", streetAddress1: "1 Oak St" };
  const dto = {
    address: "Unread",
    addressDetails,
    dispenseType: "Retail",
    pharmacyNumber: 12,
    preferredPharmacy: true,
  };
  answer([{ pharmacyDetailsList: [{ ...dto, latitude: 32.8, storeId: 2852 }] }]);
  expect(await services.pharmacyService.getPharmacies({})).toMatchObject([
    { address: { ...addressDetails, latitude: 32.8 }, id: "A7", preferred: true, storeNumber: "12", type: "Retail" },
  ]);
});
