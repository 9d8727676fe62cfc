/*
 * Checks the HTML renderer at two levels: the table of cases calls `toParagraphs` directly and
 * compares plain lines, while the other tests render `Html` on a screen and press its links.
 */
import { fireEvent, screen } from "@testing-library/react-native";
import { openEngagementScreen } from "../../../testing/openEngagementScreen";
import { Html } from "./Html";
import { toParagraphs } from "./toParagraphs";

// In the third case the list starts at 3, so its items become "3." and "4."; the second paragraph
// of an item has no marker, and the nested list has bullets without disturbing the outer count.
test.each([
  [
    "<p>Do <strong>not</strong>\n stop <x-new>your <em>daily <b>pill</b></em></x-new>. </p>",
    ["Do not stop your daily pill."],
  ],
  ["one<br>two<br><div>three<p>four</p>five</div><p> &nbsp;</p>", ["one\ntwo", "three", "four", "five"]],
  ['<ol start="3"><li><p>a</p><p>b</p><ul><li>c</li></ul></li> <li>d</li></ol>', ["3. a", "b", "• c", "4. d"]],
  ["<ul><li></li></ul>after", ["after"]],
  ["<table><tr><th>mg</th><td>10</td><td>20</td></tr><tr><td>x</td></tr></table>", ["mg | 10 | 20", "x"]],
  ['<img src="a" alt="b"><script>go()</script><style>p{}</style><svg><text>c</text></svg>&lt;b&gt;', ["<b>"]],
])("%s", (html, lines) => {
  // A missing marker joins as an empty string, and the trim then removes the space left before the
  // text.
  const shown = toParagraphs(html).map(({ marker, runs }) => [marker, runs.map(({ text }) => text).join("")]);
  expect(shown.map((line) => line.join(" ").trim())).toEqual(lines);
});

test("only web, telephone and e-mail addresses are links, and they open outside the app", () => {
  const html = `<h2>Help</h2><a href=" https://a.example">page</a> <a href="tel:911">call</a>
    <a href="javascript:go()">script</a> <a href="intent://a">app</a> <a href="#top">top</a>`;
  // Five anchors yield two links. The others stay as plain text, which the `getByText` call
  // confirms by throwing if the sentence is not found.
  const { opened } = openEngagementScreen(<Html html={html} />);
  for (const link of screen.getAllByRole("link")) fireEvent.press(link);
  expect(opened).toEqual(["https://a.example", "tel:911"].map((url) => ({ ssoType: "external-link", url })));
  screen.getByText("page call script app top");
  screen.getByRole("header", { name: "Help" });
});

// One matching class of the two is enough to hide the block. The class `constructor` is a name
// that plain objects inherit, so it must not be mistaken for a style. The anchor is a link through
// `data-id` alone, and its script address is withheld from the handler.
test("a screen hides classes and takes links of its own", () => {
  const onPressLink = jest.fn();
  const html = '<div class="wide side"><p>ad</p></div><a class="constructor" data-id="7" href="javascript:0">more</a>';
  openEngagementScreen(
    <Html classStyles={{ side: { display: "none" } }} html={html} linkAttribute="data-id" onPressLink={onPressLink} />,
  );
  // Hidden elements are included in the search, so this proves that the text is absent and not
  // merely invisible.
  expect(screen.queryByText("ad", { includeHiddenElements: true })).toBeNull();
  fireEvent.press(screen.getByRole("link"));
  expect(onPressLink).toHaveBeenCalledWith({
    attributes: expect.objectContaining({ "data-id": "7" }),
    href: undefined,
  });
});
