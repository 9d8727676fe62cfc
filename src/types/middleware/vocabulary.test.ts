/*
 * Pins the exact text of enum members whose value can't be guessed from the key, since TypeScript
 * accepts a changed value without complaint.
 */
import { AddressType, PharmacyFeatures } from "..";
import { MiddlewareTypes } from ".";
import { ChatBotMappedMappedSourceSystem, ChatBotMappedMedicaidProductCode } from "./chatBot";
import { LoginException } from "./LoginException";

test("codes and words that differ from their keys", () => {
  expect([
    MiddlewareTypes.Gender.OTHER,
    MiddlewareTypes.CoverageStatus.TERMINATED,
    MiddlewareTypes.MessageStatusReason.SEND_TO_GRIEVANCE_APP,
    MiddlewareTypes.Restriction.NO_VODU_REWARDS,
    MiddlewareTypes.ShippingAddressType.SECONDARY,
    MiddlewareTypes.PharmacyExceptions.NO_DRUG_RESPONSE,
    MiddlewareTypes.SuggestedAction.TWO_FACTOR,
  ]).toEqual(["OTHR", "TERM", "SEND_TO_GRIV_APP", "NO_ZIZIDAVURIZ", "home", "drugnoresponse.401.001", "2ndFactor"]);
  // Two separate enums hold this value, so changing it in one without the other fails here.
  expect(LoginException.RESET_PASSWORD).toBe(MiddlewareTypes.AuthException.TEMPORARY_PASSWORD);
});

test("names shared with the app's vocabulary keep values of their own", () => {
  expect([AddressType.PHARMACY_ADDRESS, MiddlewareTypes.AddressType.PHARMACY]).toEqual(["PBM", "PHARMACY"]);
  // The app's own value lacks an "I", so the two enums can't stand in for each other.
  expect([
    PharmacyFeatures.DURABLE_MEDICAL_EQUIPMENT,
    MiddlewareTypes.PharmacyFeatures.DURABLE_MEDICAL_EQUIPMENT,
  ]).toEqual(["DURABLE_MEDICAL_EQUPMENT", "DURABLE_MEDICAL_EQUIPMENT"]);
});

test("the chat bot's product codes and source systems are the gateway's", () => {
  const { ProductCode, SourceSystem } = MiddlewareTypes;
  // `ProductCode` may hold more, but each of the chat bot's keys must be there with the same
  // value.
  expect(ProductCode).toMatchObject(ChatBotMappedMedicaidProductCode);
  // Compares values in order of declaration; keys may differ, but a reordered or added member
  // fails.
  expect(Object.values(ChatBotMappedMappedSourceSystem)).toEqual(Object.values(SourceSystem));
});
