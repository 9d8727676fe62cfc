/*
 * Checks which choices the chooser shows, what it passes on and clears, and when an opt-out takes
 * effect. Every test goes through `open`, which puts one sample prescription both into the loaded
 * list and into the selection. The list matters to the opt-out, whose effect is read from there,
 * while the pages themselves read the selection.
 */
import { screen, waitFor } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { samplePrescription } from "../../../../gallery/samplePrescription";
import { PrescriptionsActions } from "../../../../navigation/actions";
import { inTurn, openScreen, Refusal } from "../../../../testing/openScreen";
import type { OpportunityInfo } from "../../../../types";
import { press } from "../../testing/gateway";
import { OptOut } from "./OptOut";
import { SavingOpportunity } from "./SavingOpportunity";

function open(page: ReactElement, opportunity: OpportunityInfo, answers = {}) {
  const prescription = samplePrescription("Zocor", { opportunity });
  return openScreen(page, answers, ({ appStateActions }) => {
    appStateActions.cart.loadPrescriptions([], [prescription]);
    appStateActions.savingOpportunity.setSelectedPrescription(prescription);
  });
}

/**
 * The retail and ZOD patterns tell apart two labels of the same pickup button. The order of the
 * keys is also the order of the names in the expected lists below.
 */
const choices = {
  home: /Home Delivery/,
  optOut: /^I want to continue/,
  retail: /at Retail Pharmacy/,
  zod: /ZOD Retail/,
};

test.each([
  ["Choice", false, true, ["home", "optOut", "zod"]],
  ["Choice", true, false, ["home"]],
  ["Complete", false, true, ["home", "zod"]],
  ["RXM90", true, true, ["home", "retail"]],
  ["ChannelChoice", false, true, []],
])("%s, filled at ZOD %s, may decline %s: %j", (opportunityType, filled90DayAtZOD, optOutEligible, expected) => {
  open(<SavingOpportunity />, { filled90DayAtZOD, opportunityType, optOutEligible });
  const shown = Object.entries(choices).filter(([, name]) => screen.queryByRole("button", { name }));
  expect(shown.map(([choice]) => choice)).toEqual(expected);
});

test("the chooser hands on the kind of store, and leaves no prescription behind", async () => {
  const { appContext, paramsOf, unmount } = open(<SavingOpportunity />, { opportunityType: "RXM90" });
  await press(choices.retail);
  expect(paramsOf(PrescriptionsActions.SAVING_OPPORTUNITY_RETAIL_SEARCH_PRESSED)).toEqual({ isRXM90: true });
  unmount();
  // A later change of the prescriber, such as home delivery makes when it unmounts, must not bring
  // a cleared prescription back as a partial object.
  appContext.appStateActions.prescribers.setApprovingPrescriber(null);
  expect(appContext.state.savingOpportunityPrescription).toBeNull();
});

test("an opt-out takes the offer away once it has succeeded", async () => {
  // The first request is refused and the second succeeds. In between, no move has been made and
  // the type is still "Choice".
  const answers = { DRUG_OPT_OUT: inTurn(new Refusal("500"), {}) };
  const { appContext, moves, sent } = open(<OptOut />, { opportunityId: "7", opportunityType: "Choice" }, answers);
  const getType = () => appContext.state.nonActionablePrescriptions[0].opportunity.opportunityType;
  await press("Don't Switch");
  await press("OK");
  expect([moves, getType()]).toEqual([[], "Choice"]);
  await press("Don't Switch");
  // The page navigates before it changes the state, so both are awaited together; waiting for the
  // move alone could read the old type.
  await waitFor(() => expect([moves, getType()]).toEqual([["savingsOpportunityOptOutSubmitPressed"], ""]));
  expect(sent[1].record).toEqual({ ndcId: "00093505698", opportunityId: "7", uniqueRxId: "Zocor" });
  expect(sent[1].params).toEqual({ uniqueRxId: "Zocor" });
});
