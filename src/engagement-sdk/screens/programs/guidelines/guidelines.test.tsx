/*
 * Runs the guideline screens against a test SDK and checks the codes they pass to one another. The
 * first test follows the chooser's state through a reset, the second walks from a guideline to a
 * safety tip.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { openEngagementScreen } from "../../../testing/openEngagementScreen";
import { PhgGuidelinesScreen } from "./PhgGuidelinesScreen";
import { PhgPatientSafetyTipsScreen } from "./PhgPatientSafetyTipsScreen";
import { PhgProgramscreen } from "./PhgProgramscreen";

test("the choices make the code, and the chooser shows that another screen's load has reset them", async () => {
  const { moves, sdk } = openEngagementScreen(<PhgProgramscreen />);
  fireEvent.press(await screen.findByRole("radio", { name: "Male" }));
  fireEvent(screen.getByLabelText(/0-2$/), "valueChange", "11-18");
  fireEvent.press(screen.getByText("View Results"));
  fireEvent.press(screen.getByText("See the guidelines for pregnancy"));

  // Stands in for another screen mounting its PhgDocument, which calls load on this same view
  // model.
  await act(() => sdk.getViewModel("phgProgram").load());
  // The list is found by its first range again, though "11-18" was picked before the load.
  expect(screen.getByLabelText(/0-2$/)).toBeTruthy();
  fireEvent.press(screen.getByText("View Results"));
  // The third press comes after the reset with no new choice, hence "Female0-2" rather than
  // "Male11-18".
  expect(moves.map(({ params }) => params)).toEqual(["Male11-18", "Pregnant", "Female0-2"].map((code) => ({ code })));
});

test("guidelines lead to a tip, whose numbered lines keep their places", async () => {
  const PHG_RN_V1 = {
    guidelines: ["Male", "Female"].map((code) => ({ code, sections: [{ subSections: [{ todo: [`For ${code}`] }] }] })),
    patientSafetyTips: [{ code: "t", details: [{ numberList: ["Ask", "", "Write"] }], title: "Tip" }],
  };
  const { moves, show } = openEngagementScreen(<PhgGuidelinesScreen />, {
    answers: { PHG_RN_V1 },
    params: { code: "Female" },
  });
  await screen.findByText("For Female");
  // Male is the first record, so this would fail if the page took the first one instead of
  // comparing codes.
  expect(screen.queryByText("For Male")).toBeNull();
  fireEvent.press(screen.getByText("Tip"));
  expect(moves[0].routeName).toBe("engagement/phgProgram/patientSafety");

  // The recorded move's own params open the next screen, so the code is checked from one end to
  // the other.
  show(<PhgPatientSafetyTipsScreen />, { ...moves[0].params });
  expect((await screen.findAllByText(/^\d\. /)).map(({ props }) => props.children)).toEqual(["1. Ask", "3. Write"]);
});
