import { readEmulationLink } from "./emulationLink";

test.each([
  [
    "zelbrona://open?smsession=a%20b=&c&varnelUsername=AG1&username=ma%20ria=x",
    { associateId: "AG1", session: "a%20b=&c", username: "ma ria" },
  ],
  ["zelbrona://open?username=maria&smsession=s&varnelUsername=AG1", undefined],
  ["zelbrona://open?smsession=&varnelUsername=AG1&username=maria", undefined],
  ["zelbrona://open?smsession=s&varnelUsername=AG1&username=%E0%A4%A", undefined],
  ["https://members.example.com/", undefined],
])("%s", (link, values) => {
  expect(readEmulationLink(link)).toEqual(values);
});
