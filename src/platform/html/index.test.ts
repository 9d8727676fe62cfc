/*
 * Feeds fragments of HTML to parseHtml and compares the whole tree of nodes, so each row also pins
 * down how elements nest and where the text is split. The input itself serves as the title of its
 * test.
 */
import { parseHtml } from ".";

const br = { tag: "br", attributes: {}, children: [] };

test.each<[string, ReturnType<typeof parseHtml>]>([
  [
    "Call&nbsp;us &amp; ask &#8217;&#xF1;&ntilde; &unknown; &#99999999;",
    ["Call\u00a0us & ask ’ññ &unknown; &#99999999;"],
  ],
  [
    '<P>See <A HREF="https://a.example/?x=1&amp;y=2" target=_blank>this</A></P>after',
    [
      {
        tag: "p",
        attributes: {},
        children: [
          "See ",
          { tag: "a", attributes: { href: "https://a.example/?x=1&y=2", target: "_blank" }, children: ["this"] },
        ],
      },
      "after",
    ],
  ],
  ["<!-- note --><script>alert(1)</script>one<br>two<br/>", ["one", br, "two", br]],
  [
    "5&#150;10&nbsp;mg, &#x93;ask&#148; &mdash; &eta;&Scaron;&hearts; &constructor;",
    ["5–10\u00a0mg, “ask” — ηŠ♥ &constructor;"],
  ],
  ['<?xml:namespace prefix = o ns = "urn:x" /><![if !lists]>one<![endif]> &lt;two', ["one <two"]],
  ["<b>one</b><!--", [{ tag: "b", attributes: {}, children: ["one"] }]],
  ["<b>never closed", [{ tag: "b", attributes: {}, children: ["never closed"] }]],
  ["", []],
])("%s", (html, nodes) => {
  expect(parseHtml(html)).toEqual(nodes);
});

test("a text that can't be parsed shows without its tags", () => {
  // So many nested tags make the recursive parsing fail, which leads to the fallback: each tag
  // becomes a space and references are still decoded. Trimming drops the 20,000 spaces in front of
  // "one".
  expect(
    parseHtml(`${"<b>".repeat(20_000)}one<br>two &amp; three`)
      .join("")
      .trim(),
  ).toBe("one two & three");
});
