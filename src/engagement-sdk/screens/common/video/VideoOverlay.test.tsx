/*
 * Opens the overlay against a faked video service and checks which rendition is played, what is
 * requested, and that each kind of failure ends in the apology.
 */
import { act, fireEvent, screen } from "@testing-library/react-native";
import { http } from "../../../../platform/http";
import { openEngagementScreen } from "../../../testing/openEngagementScreen";
import { VideoOverlay } from "./VideoOverlay";

const APOLOGY = /can’t play this video/;
const stream = { src: "https://cdn.example/a.m3u8?token=1", type: "application/x-mpegURL" };
const file = { container: "MP4", src: "https://cdn.example/a.mp4" };

/**
 * Without samples the player must ask the service instead of taking the sample clip. Spying twice
 * on one method yields the same spy, so `mockClear` drops the calls of earlier plays; the check
 * that nothing was requested relies on it.
 */
function play(sources: unknown, brightcove = { accountId: "42", policyKey: "key" }) {
  jest.spyOn(console, "warn").mockImplementation(() => {});
  const request = jest.spyOn(http, "request");
  request.mockClear().mockResolvedValue({ bodyString: JSON.stringify({ sources }), headers: {}, status: 200 });
  openEngagementScreen(<VideoOverlay isVisible onClose={() => {}} title="Breathe" videoId="ref:a/b" />, {
    config: { brightcove, samples: undefined },
  });
  return request;
}

/**
 * The empty `act` lets the pending answer arrive and the player replace the spinner.
 */
const findVideo = async () => {
  await act(async () => {});
  return screen.UNSAFE_getByProps({ playsInline: true });
};

// The stream wins although the file comes first. In the second case ".m3u8" stands only in the
// query, not in the path, so the file is taken. In the third, one stream has `key_systems` and the
// other is plain http, which leaves the file.
test.each([
  ["the stream", [file, stream], stream],
  ["the file when it wouldn't recognize the stream", [{ ...stream, src: "https://a/b?c=.m3u8" }, file], file],
  ["no protected or unencrypted one", [{ ...stream, key_systems: {} }, { ...stream, src: "http://a" }, file], file],
])("of the service's renditions a phone plays %s", async (_, sources, chosen) => {
  const request = play(sources);
  expect((await findVideo()).props).toMatchObject({ autoPlay: true, src: chosen.src });
  // The slash and colon of "ref:a/b" must be escaped, or the id would split into two parts of the
  // path.
  expect(request).toHaveBeenCalledWith(expect.stringMatching(/\/accounts\/42\/videos\/ref%3Aa%2Fb$/), {
    headers: { Accept: "application/json;pk=key" },
    method: "GET",
  });
});

test("the member is told when the service has no video, has no account, or the video breaks", async () => {
  // `JSON.stringify` leaves out an undefined value, so the service answers with an empty object.
  play(undefined);
  await screen.findByText(APOLOGY);

  const request = play([file], { accountId: "", policyKey: "" });
  await screen.findByText(APOLOGY);
  expect(request).not.toHaveBeenCalled();

  play([file]);
  fireEvent(await findVideo(), "error");
  await screen.findByText(APOLOGY);
});
