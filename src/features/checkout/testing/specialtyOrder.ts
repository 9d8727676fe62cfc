/*
 * Builds specialty questionnaires as data and opens checkout with specialty prescriptions for
 * tests. `askAbout` answers the question request from the ids it carries: one `dosesOf` per id,
 * gathered by `dosesLeft`, joined with an unanswered `allergies` and wrapped by `recordOf`.
 * `openSpecialtyCheckout` registers it next to shipping answers and adds ways to change the
 * destination. The helpers that press, type or read work on the current screen, so a test opens
 * checkout first.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { samplePrescription } from "../../../gallery/samplePrescription";
import type { Answers, Sent } from "../../../testing/answers";
import {
  type Address,
  AnswerType,
  type PrescriptionInfo,
  type SpecialtyPrescriptionQuestion,
  type SpecialtyQuestion,
} from "../../../types";
import { openCheckout, shippingRecords } from "./openCheckout";

export const humira = samplePrescription("HUMIRA", { isSpecialty: true, shipsWithColdPack: true });
export const enbrel = samplePrescription("ENBREL", { isSpecialty: true });

/**
 * City, state and zip code match those of `addressRecord`, so the street alone tells two test
 * addresses apart.
 */
export const at = (streetAddress1: string): Address => ({
  city: "Fernbridge",
  state: "VA",
  streetAddress1,
  zipCode: "23220",
});

/** The questions about one drug. They differ from those about the next only in `questionId2`. */
export const dosesOf = (name: string, index: number, count = "", date = ""): SpecialtyPrescriptionQuestion => ({
  answerOptions: [
    {
      id: null,
      questions: [
        {
          answerText: count,
          answerType: AnswerType.TEXT,
          questionId: 31,
          questionId2: 310 + index,
          questionText: "Doses left?",
          responseFieldIndicator: "DOSE LEFT",
        },
        {
          answerText: date,
          answerType: AnswerType.DATE,
          questionId: 32,
          questionId2: 320 + index,
          questionText: "Next dose?",
        },
      ],
    },
  ],
  answerType: AnswerType.DOSE_LEFT_QUESTIONS,
  prescription: { drugInfo: { name } },
  questionId: -999,
});

/**
 * The group and the drugs in it share one `answerType`. What tells them apart is the id, 3 for the
 * group and -999 for a drug, and the `prescription` that a drug carries.
 */
export const dosesLeft = (...drugs: SpecialtyPrescriptionQuestion[]): SpecialtyPrescriptionQuestion => ({
  answerOptions: [{ id: 30, questions: drugs }],
  answerType: AnswerType.DOSE_LEFT_QUESTIONS,
  questionId: 3,
});

/** "Yes" asks which. */
export function allergies(choice?: "No" | "Yes", details = ""): SpecialtyPrescriptionQuestion {
  // Hangs under the "Yes" option whatever the choice, so `details` stays in the record even with
  // "No".
  const which = { answerText: details, answerType: AnswerType.TEXT, questionId: 2, questionText: "Which?" };
  // The blank option holds one space, which no `choice` equals, so it is never marked. Without a
  // choice no option has a `selected` key at all.
  const answerOptions = [
    { id: 11, questions: [which], responseText: "Yes" },
    { id: 12, responseText: "No" },
    { id: 13, responseText: " " },
  ].map((option) => (option.responseText === choice ? { ...option, selected: true } : option));
  // `allergies("Yes", "latex")` gives `answerId` 11 and `answerText` "Yes", while "latex" sits in
  // the nested question. Without a choice they are 0 and an empty string.
  return {
    answerId: { No: 12, Yes: 11, none: 0 }[choice ?? "none"],
    answerOptions,
    answerText: choice ?? "",
    answerType: AnswerType.RADIO_QUESTION,
    questionId: 1,
    questionText: "New allergies?",
  };
}

export const recordOf = (rxIds: string[], ...questions: SpecialtyPrescriptionQuestion[]): SpecialtyQuestion => ({
  memberUid: "1",
  prescriptionQuestions: questions,
  rxIds,
});

/** The gateway's questions about the drugs that the request names. */
export function askAbout({ record }: Sent) {
  // The cast checks nothing: a request without `uniqueRxIds` throws on the next line.
  const { uniqueRxIds } = record as { uniqueRxIds: string[] };
  // Ids double as drug names, and their position keeps the questions distinct: the first drug gets
  // 310 and 320, the second 311 and 321.
  return [recordOf(uniqueRxIds, allergies(), dosesLeft(...uniqueRxIds.map((name, index) => dosesOf(name, index))))];
}

/**
 * The specialty dates form a third entry of their own, after the two ordinary shipping options.
 */
export const offering = (...specialtyShippingDates: string[]) => [...shippingRecords(), { specialtyShippingDates }];

/**
 * The missing first letter lets the pattern match both "Selected" and "selected", so a radio is
 * found whether or not it is chosen. `name` enters the pattern unescaped.
 */
export const choose = async (name: string) =>
  fireEvent.press(await screen.findByRole("radio", { name: new RegExp(`elected. ${name}$`) }));

/** Checkout with specialty prescriptions. `deliverTo` and `pickUpAt` do what the choosers above the step do. */
export function openSpecialtyCheckout(prescriptions: PrescriptionInfo[], answers: Answers = {}) {
  const opened = openCheckout(prescriptions, {
    GET_SHIPPING_OPTIONS: offering("06-02-2099", "06-04-2099"),
    GET_SPECIALTY_QUESTIONS: askAbout,
    ...answers,
  });
  const { cart } = opened.appContext.appStateActions;
  // The write happens while the screen is left, and `act` flushes its updates before the return,
  // so the step meets the new destination when it comes back.
  const inChooser = (write: () => void) => {
    opened.leave();
    act(write);
    opened.comeBack();
  };
  return {
    ...opened,
    deliverTo: (address: Address) => inChooser(() => void cart.setDeliveryAddressSpecialty(address)),
    pickUpAt: (storeId: string, address: Address) =>
      inChooser(() => {
        // Both writes share one absence, so the step never returns to a new address with the old
        // store.
        cart.setPickupAddress(address);
        cart.setStoreId(storeId);
      }),
  };
}

/**
 * Throws when there is no such button, so a missing one can't pass for an enabled one.
 */
export const isNextDisabled = () => screen.getByRole("button", { name: "Next" }).props.accessibilityState.disabled;

/** Types without leaving the field. */
export function type(label: string | RegExp, text: string) {
  // Looked up once, so that `leave` blurs the very field that was typed in. A test can check what
  // shows before the blur and after it.
  const field = screen.getByLabelText(label);
  fireEvent.changeText(field, text);
  return { leave: () => fireEvent(field, "blur") };
}

export const toggleDrug = async (name: string) => fireEvent.press(await screen.findByText(name));
