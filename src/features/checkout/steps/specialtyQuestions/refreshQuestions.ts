import equal from "fast-deep-equal";
import type { BaseComponent } from "../../../../app/base/BaseComponent";
import { getUnique, partition } from "../../../../app/shared/lists";
import { GET_SPECIALTY_QUESTIONS } from "../../../../network/endpoints";
import { AnswerType, type PrescriptionCart, PrescriptionCartCheckout, type SpecialtyQuestion } from "../../../../types";

export const getRxNumbers = (cart: PrescriptionCart) =>
  new PrescriptionCartCheckout(cart).selectedSpecialtyPrescriptions.flatMap(({ uniqueRxId }) => uniqueRxId ?? []);

const isSameSet = (one: string[], other: string[]) => equal(getUnique(one).sort(), getUnique(other).sort());

/** Whether the cart's questions were asked for other prescriptions than it holds now. */
function shouldRefreshQuestions(cart: PrescriptionCart) {
  const records = cart.specialty.specialtyQuestions;
  const ids = getRxNumbers(cart);
  const askedFor = records.flatMap(({ rxIds = [] }) => rxIds);
  return ids.length ? !isSameSet(askedFor, ids) : records.length > 0;
}

/** Puts the questions about doses left first; the others keep their order. */
function sortSpecialtyQuestions(record: SpecialtyQuestion): SpecialtyQuestion {
  const { matchingItems, otherItems } = partition(
    record.prescriptionQuestions,
    ({ answerType }) => answerType === AnswerType.DOSE_LEFT_QUESTIONS,
  );
  return { ...record, prescriptionQuestions: [...matchingItems, ...otherItems] };
}

/**
 * Brings the cart's questions in line with its specialty prescriptions. While those stay the same, the answers stay.
 * Rejects when the request fails.
 */
export async function refreshQuestions(
  step: Pick<BaseComponent, "appContext" | "appStateActions" | "execute">,
  { showsErrorModal = true } = {},
) {
  const getCart = () => step.appContext.state.prescriptionCart;
  if (!shouldRefreshQuestions(getCart())) return;
  const payload = getRxNumbers(getCart());
  const errorConfig = { showModal: () => showsErrorModal };
  const records = payload.length ? await step.execute(GET_SPECIALTY_QUESTIONS, { errorConfig, payload }) : [];
  // A late response must replace neither the questions of another cart nor what has been answered since.
  if (!isSameSet(payload, getRxNumbers(getCart())) || !shouldRefreshQuestions(getCart())) return;
  step.appStateActions.cart.setSpecialtyQuestions(records.map(sortSpecialtyQuestions));
}
