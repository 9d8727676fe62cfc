import { act, fireEvent, screen } from "@testing-library/react-native";
import type { SentRequest } from "../../../testing/openEngagementScreen";

/** An article as a list of the server has it; its id is also its title. */
export const topic = (topicId: string, fields: object = {}) => ({
  category: { id: "SLEEP", name: "Sleep" },
  contentType: "article",
  title: topicId,
  topicId,
  ...fields,
});

export const page = (ids: string[], nextPage?: number, fields?: object) => ({
  pagination: { nextPage },
  topics: ids.map((id) => topic(id, fields)),
});

export const press = async (text: string) => fireEvent.press(await screen.findByText(text));

export const pressLabel = async (label: string) => fireEvent.press((await screen.findAllByLabelText(label))[0]);

/** Whether each button with this label is on. */
export const statesOf = (label: string) =>
  screen.queryAllByLabelText(label).map(({ props }) => Boolean(props.accessibilityState.selected));

/** Lets the answers that have arrived reach the screen. */
export const settle = (work?: () => void) =>
  act(async () => {
    work?.();
    await new Promise((resolve) => setTimeout(resolve));
  });

export const records = (requests: SentRequest[]) => requests.map(({ record }) => record);

export const queries = (requests: SentRequest[]) => requests.map(({ line }) => line.split("?")[1]);

export const APOLOGY = /we encountered an error/;

beforeEach(() => void jest.spyOn(console, "warn").mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());
