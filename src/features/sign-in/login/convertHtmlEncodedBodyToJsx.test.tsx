import { fireEvent, screen } from "@testing-library/react-native";
import { renderInApp } from "../../../testing/renderInApp";
import { BodyCopy } from "../../../ui";
import { convertHtmlEncodedBodyToJsx } from "./convertHtmlEncodedBodyToJsx";

test("a notice keeps its text, whatever wraps it, and its safe links", () => {
  const openLink = jest.fn();
  const html = `<p>Refills are <b>down</b>
    until&nbsp;9.</p><section>See <a href="https://a.example/">our <i>page</i></a> or <a href="javascript:x()">this</a>.</section>`;
  renderInApp(<BodyCopy>{convertHtmlEncodedBodyToJsx(html, openLink)}</BodyCopy>);
  expect(screen.getByText("Refills are down until\u00a09.\nSee our page or this.")).toBeTruthy();
  fireEvent.press(screen.getByText("our page"));
  expect(openLink.mock.calls).toEqual([["https://a.example/"]]);
});
