/*
 * Finds controls the way a screen reader names them, by role and label, and acts on them to fill
 * in forms. The two flows at the end build on `fill`, which works on fields already on the screen,
 * while `press` waits for its button to appear.
 */
import { fireEvent, screen } from "@testing-library/react-native";

export const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole("button", { name }));

/**
 * Throws when there is no such button, so a missing one can't pass for a disabled one.
 */
export const isEnabled = (name: string) => !screen.getByRole("button", { name }).props.accessibilityState.disabled;

/** Enters each field, named by its spoken label, types and leaves it. */
export function fill(texts: Record<string, string>) {
  for (const [label, text] of Object.entries(texts)) {
    // Looked up again for each event, as the one before may have rendered the field anew.
    fireEvent(screen.getByLabelText(label), "focus");
    fireEvent.changeText(screen.getByLabelText(label), text);
    fireEvent(screen.getByLabelText(label), "blur");
  }
}

/**
 * The last name has blanks around it and a curly apostrophe, as a phone's keyboard may leave them.
 */
export async function findMember(memberId = "ZKA902415736") {
  fill({
    "Last Name": " O’Neil ",
    "Date of Birth MM/DD/ Y Y Y Y": "06/12/1984",
    "Zip Code": "50309",
    "Member ID": memberId,
  });
  await press("Find My Info");
}

export async function answerQuestion(number: number, question: string, answer: string) {
  fireEvent.press(screen.getByRole("combobox", { name: new RegExp(`^Security Question ${number}`) }));
  fireEvent.press(await screen.findByText(question));
  fill({ [`Answer ${number}`]: answer });
}
