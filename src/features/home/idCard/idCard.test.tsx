/*
 * Runs the ID card screen against canned answers, from the request to the full-screen picture. One
 * test covers a good answer, which is asked for once even after a second visit; the other covers
 * answers that can't be used, which show a message, lead away and are asked for again.
 */
import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Image } from "react-native";
import type { Answers } from "../../../testing/answers";
import { openScreen, Refusal } from "../../../testing/openScreen";
import { ViewIdCard } from "./ViewIdCard";

const CARDS = "GET secure/idcard";

const open = (answers: Answers) => openScreen(<ViewIdCard />, answers);

// As on Android, which refuses `data:` addresses.
beforeEach(() => void jest.spyOn(Image, "getSize").mockImplementation((() => {}) as never));

test("is loaded once and opens full screen", async () => {
  const { comeBack, sent } = open({ [CARDS]: { back: "QkFDSw==", front: "RlJPTlQ=" } });
  fireEvent.press(await screen.findByRole("button", { name: "Front of your ID card" }));
  const picture = await screen.findByRole("image", { name: "ID Card" });
  expect(picture).toHaveProp("source", { uri: "data:image/png;base64,RlJPTlQ=" });
  fireEvent.press(screen.getByRole("button", { name: "Close" }));
  expect(screen.queryByRole("image", { name: "ID Card" })).toBeNull();

  // Wrapped in `act` so that whatever the return sets off has run before the requests are counted.
  await act(async () => comeBack());
  expect(sent.filter(({ request }) => request === CARDS)).toHaveLength(1);
});

const close = async () => fireEvent.press(await screen.findByRole("button", { name: /^(OK|Okay|Close)$/i }));

test.each([
  ["a refusal", new Refusal("500")],
  ["an answer that lacks a side", { front: "RlJPTlQ=" }],
])("%s is told and leads home, and the next visit asks again", async (_name, answer) => {
  // Kept in a variable because the test swaps the answer in this same object before coming back.
  const answers: Record<string, unknown> = { [CARDS]: answer };
  const { comeBack, moves } = open(answers);
  await close();
  await waitFor(() => expect(moves).toEqual(["errorModalButtonPressed"]));
  answers[CARDS] = { back: "QkFDSw==", front: "RlJPTlQ=" };
  comeBack();
  await screen.findByRole("button", { name: "Back of your ID card" });
});
