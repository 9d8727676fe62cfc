/*
 * Checks which shipping options a member gets to see, how often the server is asked for them, and
 * how the specialty pharmacy's days are read. All tests draw on one list of four options.
 */
import { GET_SHIPPING_OPTIONS, GET_SPECIALTY_SHIPPING_OPTIONS } from "../../network/endpoints";
import { startServices } from "../testing/startServices";
import { testExchanges } from "../testing/testExchanges";

const address = { city: "Macon", state: "GA", streetAddress1: "1 Elm St", zipCode: "31201" };
const request = { address, orderType: "NEW", shipsWithColdPack: false };
/**
 * The last option has neither code nor cost, which marks it as the specialty pharmacy's.
 */
const options = [
  { placeOrderAddresses: [{ city: "Macon" }], shippingCode: "D", shippingCost: "23.0" },
  { placeOrderAddresses: [], shippingCode: "J", shippingCost: "17.0" },
  { placeOrderAddresses: null, shippingCode: "B", shippingCost: "0.0" },
  { placeOrderAddresses: [], specialtyShippingDates: ["04-30-2019"] },
];

// With a cold pack, the 17.0 option appears as standard at "0", a text that is truthy and so
// passes the filter on cost. "null undefined" is the type and cost of the specialty option.
test.each([
  [{}, ["NEXT_DAY_DELIVERY 23.0", "TWO_DAY_DELIVERY 17.0", "STANDARD_DELIVERY 0.0"]],
  [{ shipsWithColdPack: true }, ["NEXT_DAY_DELIVERY 23.0", "STANDARD_DELIVERY 0"]],
  [
    { includeSpecialtyDates: true, shipsWithColdPack: true },
    ["NEXT_DAY_DELIVERY 23.0", "STANDARD_DELIVERY 0", "null undefined"],
  ],
])("%p gives %p", async (wishes, expected) => {
  const { answer, execute, sent } = startServices();
  answer(options);
  const { shippingOptions } = await execute(GET_SHIPPING_OPTIONS, { ...request, ...wishes });
  expect(shippingOptions.map(({ cost, shippingType }: Record<string, unknown>) => `${shippingType} ${cost}`)).toEqual(
    expected,
  );
  expect(shippingOptions[0].address).toMatchObject({ city: "Macon" });
  expect(sent).toMatchObject([{ record: { ...address, defaultAddress: false } }]);
  // The order type is part of the cache key but not of the request.
  expect(sent[0].record).not.toHaveProperty("orderType");
});

test("an address is asked about once, however it is written and whoever asks", async () => {
  const { answer, execute, sent } = startServices();
  answer(options, options);
  const count = async (wishes: object) =>
    (await execute(GET_SHIPPING_OPTIONS, { ...request, ...wishes })).shippingOptions.length;
  expect(await count({ includeSpecialtyDates: true })).toBe(4);
  // Case and outer blanks don't change the key, and the specialty option is filtered out after the
  // cache is read. One request therefore serves both the count of 4 and the count of 3.
  expect(await count({ address: { ...address, city: " MACON " } })).toBe(3);
  expect(sent).toHaveLength(1);
  await count({ shipsWithColdPack: true });
  // The cold pack belongs to the key, because the cached options are already relabelled.
  expect(sent).toHaveLength(2);
});

// The second exchange cuts off the specialty option and expects no result.
testExchanges([
  {
    execute: GET_SPECIALTY_SHIPPING_OPTIONS,
    sends: "GET GET_SPECIALTY_SHIPPING_OPTIONS",
    answer: options,
    gives: ["04/30/2019"],
  },
  {
    execute: GET_SPECIALTY_SHIPPING_OPTIONS,
    when: "without a specialty element",
    sends: "GET GET_SPECIALTY_SHIPPING_OPTIONS",
    answer: options.slice(0, 3),
  },
]);
