import { fireEvent, screen, waitFor } from "@testing-library/react-native";
import type { ReactElement } from "react";
import type { FeatureNames } from "../../../app/features/FeatureNames";
import type { AppState } from "../../../app/state/AppState";
import type { Answers } from "../../../testing/answers";
import { openScreen } from "../../../testing/openScreen";
import { StateLob } from "../../../types";

interface Options {
  off?: FeatureNames[];
  params?: Record<string, unknown>;
  state?: Partial<AppState>;
}

/** Opens a screen of the profile for a member in Iowa. */
export function openProfile(element: ReactElement, answers: Answers = {}, { off = [], params, state }: Options = {}) {
  const opened = openScreen(element, answers, {
    params,
    prepare: (appContext) => {
      const memberContext = { ...appContext.state.memberContext, stateLob: StateLob.IA };
      appContext.state = { ...appContext.state, memberContext, ...state };
      for (const feature of off) appContext.features.setRendered(feature, false);
    },
  });
  return {
    ...opened,
    /** The bodies of the writes so far. */
    updates: () => opened.sent.filter(({ name }) => name.startsWith("UPDATE_")).map(({ record }) => record),
  };
}

/** Of two buttons with one name, the one in front. */
export const button = (name: string | RegExp) => screen.getAllByRole("button", { name }).at(-1) as never;

export async function press(name: string | RegExp) {
  await screen.findAllByRole("button", { name });
  fireEvent.press(button(name));
}

/** Android reads a field as one element around its input. */
export const field = (label: string) => screen.getByLabelText(label, { includeHiddenElements: true });

export const type = (label: string, text: string) => fireEvent.changeText(field(label), text);

export const waitForSheetToClose = () =>
  waitFor(() => expect(screen.queryAllByLabelText("Close bottom drawer").length).toBe(0));
