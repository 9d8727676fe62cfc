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
  ["<b>never closed", [{ tag: "b", attributes: {}, children: ["never closed"] }]],
  ["", []],
])("%s", (html, nodes) => {
  expect(parseHtml(html)).toEqual(nodes);
});
