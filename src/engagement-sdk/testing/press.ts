import { act, fireEvent, screen } from "@testing-library/react-native";

/** Waits for a control, presses it, and lets what follows at once be drawn. */
export async function press(name: string | RegExp, role = "button") {
  const control = await screen.findByRole(role, { name });
  await act(async () => fireEvent.press(control));
}
