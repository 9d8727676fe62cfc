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

test("lists and tables begin on a line of their own, and cells are kept apart", () => {
  const html = `<title>Notice</title>Down now:<ul>
    <li>Refills</li> <li>Claims</li></ul>
    <table><tr><td>Chat</td><td>until&nbsp;9</td></tr></table>Sorry!<br><br>Your plan`;
  expect(convertHtmlEncodedBodyToJsx(html).join("")).toBe(
    "Down now:\nRefills\nClaims\nChat | until\u00a09\nSorry!\n\nYour plan",
  );
});

test.each([
  ['See <a href="https://a.example/"><b>this</b></a>.', 0],
  ["<p>Down <b>today</b></p> <a>here</a>", 2],
])("%s warns of %i outer tags", (html, count) => {
  const warn = jest.fn();
  convertHtmlEncodedBodyToJsx(html, undefined, { warn });
  expect(warn.mock.calls).toEqual(Array(count).fill(["Unrecognized tag."]));
});
