/*
 * Puts several payment screens through the same scenario: one request fails, a message takes the
 * place of the content, and a second try succeeds. Each row gives the screen, the request that
 * fails and a text that appears only after a complete load.
 */
import { screen } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { inTurn, lostConnection, openScreen } from "../../../testing/openScreen";
import { press } from "../../../testing/paymentMethods";
import { ManageAutoSpecialty } from "../automatic/manage/ManageAutoSpecialty";
import { closeError, household } from "../testing/billPayAnswers";
import { PaymentHistory } from "./history/PaymentHistory";
import { MedicaidMakePayment } from "./landing/MedicaidMakePayment";
import { MedicaidPayNow } from "./payNow/MedicaidPayNow";
import { SpecialtyPayNow } from "./specialty/SpecialtyPayNow";
import { SpecialtyPayNowMultipleMembers } from "./specialty/SpecialtyPayNowMultipleMembers";

/**
 * Good answers to all requests of the rows, of which each run spoils one. The type of the table
 * takes its request names from here.
 */
const answers = { ...household([{ balance: "1,225.00", name: "Ana" }], "1,042.10"), GET_PAYMENT_ACCOUNTS: [] };

test.each<[ReactElement, keyof typeof answers, RegExp]>([
  [<MedicaidMakePayment key="" />, "GET_ACCOUNT_BALANCE", /^Total: \$1,042\.10$/],
  [<MedicaidPayNow key="" />, "GET_ACCOUNT_BALANCE", /^\$1,042\.10$/],
  [<MedicaidPayNow key="" />, "GET_PAYMENT_ACCOUNTS", /^\$1,042\.10$/],
  [<SpecialtyPayNowMultipleMembers key="" />, "GET_ACCOUNT_BALANCE", /\$1,225\.00$/],
  [<SpecialtyPayNow key="" />, "GET_SPECIALTY_ACCOUNTS", /^\$1,225\.00$/],
  [<ManageAutoSpecialty key="" />, "GET_ACCOUNT_BALANCE", /^Member: Ana/],
  [<PaymentHistory key="" />, "GET_PAYMENT_HISTORY", /^You don't have any activity/],
])("%#: a failed load shows no amount, and can be repeated", async (page, request, loaded) => {
  // The first request loses the connection and the next gets the regular answer, which "Try again"
  // then brings up.
  const failing = { ...answers, [request]: inTurn(lostConnection, answers[request]) };
  openScreen(page, failing, { params: { selectedMemberUid: "Ana" } });
  await closeError();
  await screen.findByText("We couldn't load your payment information.");
  // Neither an amount nor the text for an empty history may show, as a failed load would then pass
  // for a real balance or for a history without entries.
  expect(screen.queryByText(/\$|You don.t/)).toBeNull();
  press("Try again");
  await screen.findByText(loaded);
  expect(screen.queryByText("Try again")).toBeNull();
});
