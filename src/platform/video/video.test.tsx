/*
 * Renders the native video with a mocked player and sends it status changes by hand, to check the
 * spinner and the error callback.
 */
import { act, render, screen } from "@testing-library/react-native";

/**
 * One object serves all renders: a new one each time would make the component subscribe again and
 * fall back to "loading".
 */
const mockPlayer = {
  addListener: jest.fn((_event: string, _listener: (change: { status: string }) => void) => ({ remove() {} })),
  status: "loading",
};
jest.mock("expo-video", () => ({ useVideoPlayer: () => mockPlayer, VideoView: () => null }));
const { Video }: typeof import("./index.web") = require("./index.native");

const report = (status: string) => act(() => mockPlayer.addListener.mock.lastCall?.[1]({ status }));
const isWaiting = () => Boolean(screen.queryByTestId("videoSpinner", { includeHiddenElements: true }));

test("Android shows a spinner while the video waits for data, and tells when it breaks", () => {
  const onError = jest.fn();
  render(<Video onError={onError} uri="https://cdn.example/a.mp4" />);
  expect(isWaiting()).toBe(true);
  report("readyToPlay");
  expect(isWaiting()).toBe(false);
  expect(onError).not.toHaveBeenCalled();
  report("error");
  expect(onError).toHaveBeenCalledTimes(1);
});
