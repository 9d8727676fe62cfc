/*
 * Checks the name conversion and runs each validator over a list of texts it must accept and one
 * it must refuse.
 */
import { memberIdRules } from "../../../../navigation/stacks/memberIdRules";
import { dayjs } from "../../../../platform/dates";
import { nameValidator, toRecordedName, validateDOB, zipCodeValidator } from "./eligibilityRules";

/**
 * Dates relative to today keep the limit exact: inDays(0) is today's midnight, already past and so
 * valid, while inDays(1) is still to come.
 */
const inDays = (days: number) => dayjs().add(days, "day").format("MM/DD/YYYY");

test("a name is sent in the plain letters of the plan's records", () => {
  const names = "Đặng đỗ Łukasz Małgorzata Øystein Søren STRAUẞ Strauß Peña O’Neil";
  expect(toRecordedName(` ${names} `)).toBe("Dang do Lukasz Malgorzata Oystein Soren STRAUSS Strauss Pena O'Neil");
});

test.each([
  ["name", nameValidator, ["St. O'Neil-Roy", "O’Neil ", "Peña"], ["", "  ", "R2"]],
  [
    "date of birth",
    validateDOB,
    ["02/29/1984", inDays(0)],
    ["", "02/30/1984", "6/12/1984", "06/12/84", "1984-06-12", "Tue Jun 12 1984", inDays(1)],
  ],
  ["ZIP code", zipCodeValidator, ["01234"], ["00000", "1234", "50309-1234"]],
  ["member ID", memberIdRules.memberIdValidator, ["1", "ZKA902415736"], ["", "ZKA9024157360"]],
])("a %s", (_name, isValid, valid, invalid) => {
  // The filter keeps the order, so one wrong verdict in either list breaks the equality.
  expect([...valid, ...invalid].filter(isValid)).toEqual(valid);
});
