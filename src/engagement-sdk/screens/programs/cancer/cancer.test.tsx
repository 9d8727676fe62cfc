/*
 * Checks the cancer page through its rendered screen: which links it opens, with which sign-on,
 * and how a host's styles reach it.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { openEngagementScreen } from "../../../testing/openEngagementScreen";
import { CancerProgramscreen } from "./CancerProgramscreen";

test("the button opens the chosen type and nothing before a choice, also behind a repeated name", async () => {
  // Two rows share a label but not an address: the urls become page0, page1 and page2, so a lookup
  // that mixes up positions shows in the result.
  const filterList = ["Lung", "Lung", "Skin"].map((label, index) => ({ label, url: `page${index}` }));
  const cancerMenu = { buttonText: "Go", filterList, selectorTitle: { header: "Choose" } };
  const { opened } = openEngagementScreen(<CancerProgramscreen />, { answers: { CANCER_RN_V1: { cancerMenu } } });
  // Nothing is chosen yet. The list at the end holds a single link, so this press must not add
  // one.
  fireEvent.press(await screen.findByText("Go"));
  fireEvent(screen.getByLabelText(/Choose$/), "valueChange", "Skin");
  fireEvent.press(screen.getByText("Go"));
  expect(opened).toEqual([{ url: "page2" }]);
});

test("buttons, rows and the links in tips carry the program's sign-on", async () => {
  const { opened, tracked } = openEngagementScreen(<CancerProgramscreen />);
  for (const text of ["How Cancer Starts", "Rides and lodging", "Our cancer site"])
    fireEvent.press(await screen.findByText(text));
  // toMatchObject ignores further properties, so the opened links only need to contain these.
  const additionalParams = { apiParams: {} };
  expect(opened).toMatchObject([
    { additionalParams, ssoType: "static-link" },
    { additionalParams, url: "https://rides.example.org/" },
    { additionalParams, url: "https://cancer.example.org/" },
  ]);
  expect(tracked).toEqual([["engagement/cancerProgram", "view"]]);
});

test("a host's styles for this page reach the pieces that it shares with other programs", async () => {
  const cancerProgram = { infoListLink: { color: "red" }, infoListTitle: { color: "green" } };
  openEngagementScreen(<CancerProgramscreen />, { config: { styleOverrides: { programs: { cancerProgram } } } });
  // The font size comes from the page's own styles, so this also shows that an override is merged
  // in and doesn't replace them.
  expect(await screen.findByText("Rides and lodging")).toHaveStyle({ color: "red", fontSize: 16 });
  expect(screen.getByText("Treatment")).toHaveStyle({ color: "green" });
});
