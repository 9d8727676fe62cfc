import { dayjs } from ".";

test("reads a date by its pattern and refuses another", () => {
  expect(dayjs("02/29/2028", "MM/DD/YYYY", true).format("YYYY-MM-DD")).toBe("2028-02-29");
  expect(dayjs("02/30/2028", "MM/DD/YYYY", true).isValid()).toBe(false);
});
