/*
 * Opens the plan menu for one state, once with links in the content and once without, and reads
 * the outcome from the rows and their navigation params.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { openScreen } from "../../../testing/openScreen";
import { ZelbronaFindADoctorPlanSelect } from "./ZelbronaFindADoctorPlanSelect";

const chooser = <ZelbronaFindADoctorPlanSelect route={{ params: { state: "IA" } }} />;

test("plans with a directory are listed by name, the unknown one last", () => {
  // OLD_PLAN has no label, so four plans make three links.
  const plans = { IA_UNKNOWN: "u", OLD_PLAN: "o", IA_HEALTH_LINK: "i", HAWK_I: "h" };
  const { appContext } = openScreen(chooser, {}, (context) =>
    context.updateAppData({ deeplinks: { findDoctorPlanSpecificLinks: { IA: plans } } }),
  );
  const links = screen.getAllByRole("link");
  const opened = links.map((link) => {
    fireEvent.press(link);
    // Read right after each press, so the addresses come out in the order of the rows.
    return jest.mocked(appContext.getNavigationHandler().navigate).mock.lastCall?.[0].navigationParams;
  });
  expect(opened).toEqual([{ findDoctorUrl: "h" }, { findDoctorUrl: "i" }, { findDoctorUrl: "u" }]);
});

test("a state without plans says so", () => {
  openScreen(chooser);
  screen.getByText(/isn’t available right now/);
});
