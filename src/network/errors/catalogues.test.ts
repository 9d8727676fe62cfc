import { landingPage as englishMenu } from "../../labels/medicaid/en/pharmacy/prescriptions";
import { landingPage as spanishMenu } from "../../labels/medicaid/es/pharmacy/prescriptions";
import { type ErrorRecord, ORDER_UNCONFIRMED } from "../../types";
import { englishErrors } from "./english";
import { spanishErrors } from "./spanish";

const markers = ({ errorMessage = "" }: ErrorRecord) => [...errorMessage.matchAll(/%\d/g)].map(String);

/** What must not differ between the languages. */
const form = (record: ErrorRecord) => ({
  codes: record.errorCode,
  markers: markers(record),
  links: record.links?.map((link) => link.action),
  hasFooter: record.hasFooter,
  buttons: [record.primaryButtonTitle, record.secondaryButtonTitle].map(Boolean),
  isEmpty: !record.errorMessage,
});

test("both languages hold the same codes, in the same form", () => {
  const codes = englishErrors.flatMap((record) => record.errorCode);
  expect([codes.length, new Set(codes).size]).toEqual([245, 245]);
  expect(spanishErrors.map(form)).toEqual(englishErrors.map(form));
});

test("each link has its place in the message", () => {
  for (const record of [...englishErrors, ...spanishErrors]) {
    expect(markers(record)).toEqual((record.links ?? []).map((_, index) => `%${index + 1}`));
  }
});

test.each([
  [englishErrors, englishMenu],
  [spanishErrors, spanishMenu],
])("case %#: a doubtful order is to be looked for under the name that the menu has", (errors, { orderStatus }) => {
  const record = errors.find(({ errorCode }) => errorCode === ORDER_UNCONFIRMED);
  expect(record?.errorMessage).toContain(orderStatus.text);
});

test("Spanish messages are Spanish", () => {
  const english = new Set(englishErrors.map((record) => record.errorMessage));
  const untranslated = spanishErrors.filter(
    ({ errorMessage }) => errorMessage && (english.has(errorMessage) || errorMessage.includes("In Spanish")),
  );
  expect(untranslated.map((record) => record.errorCode)).toEqual(["emulation.500"]);
});
