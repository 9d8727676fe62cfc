// Draws the ID card of the sample data: `node scripts/sample-id-card.mjs`.
import { readFileSync, writeFileSync } from "node:fs";
import { crc32, deflateSync } from "node:zlib";
import { chromium } from "playwright-core";
import { installChromium } from "./support/chromium.mjs";

const FILE = "src/mocks/answers/fixtures/idCards.ts";
/**
 * In pixels. All positions on both sides are written for this size, with a margin of 90 for most
 * of the text, so 1935 is the right edge.
 */
const CARD = { width: 2025, height: 1275 };

/**
 * The finished picture contains these colours and no others, since `palette` is made from them. A
 * new colour has to be added here, or it turns into its nearest neighbour. Each needs six hex
 * digits, which are read as three bytes.
 */
const color = {
  primary: "#0071b4",
  deep: "#00638d",
  ink: "#133340",
  label: "#4d4d4d",
  tint: "#e8f2f8",
  white: "#ffffff",
  // of the logo
  overlap: "#005584",
  teal: "#007d8a",
};

/**
 * The font is put into the drawing itself, because a browser loads no outside files for an SVG
 * that is shown as an image.
 */
const font = (family, style, weight) => {
  const data = readFileSync(`assets/fonts/${family}-${style}.ttf`).toString("base64");
  return `@font-face { font-family: ${family}; font-weight: ${weight}; src: url(data:font/ttf;base64,${data}) }`;
};
const faces = [font("Lato", "Regular", 400), font("Lato", "Bold", 700), font("Comfortaa", "Bold", 700)].join(" ");
const fonts = `<style>${faces} text { font-family: Lato }</style>`;

const picture = ({ width, height }, ...shapes) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${fonts}${shapes.join("")}</svg>`;
const rect = (x, y, width, height, fill, more = "") =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}" ${more}/>`;
/**
 * `y` is the baseline, not the top. The words go into the XML unescaped, so they must not contain
 * "&" or "<".
 */
const text = (x, y, size, fill, words, more = "") =>
  `<text x="${x}" y="${y}" font-size="${size}" fill="${fill}" ${more}>${words}</text>`;
const bold = 'font-weight="700"';
const atEnd = 'text-anchor="end"';

/** A small label with its value below. */
const field = (x, y, label, value, size = 76) =>
  text(x, y, 50, color.label, label) + text(x, y + size + 8, size, color.ink, value, bold);

const sign = readFileSync("assets/logo.svg", "utf8");
/**
 * Replaces only the first "<svg", the root tag, which places the logo as a drawing within the
 * drawing. That tag must not set position or size itself, since a repeated attribute is not valid
 * XML.
 */
const logo = (x, y, size) => sign.replace("<svg", `<svg x="${x}" y="${y}" width="${size}" height="${size}"`);

/** A band with a wave of another colour that rises from the left. */
const header = (height, wave) =>
  rect(0, 0, CARD.width, height, color.primary) +
  `<path d="M0 0 H1250 C1060 ${height * 0.15} 1120 ${height * 0.8} 860 ${height} H0 Z" fill="${wave}"/>`;

/**
 * Later shapes lie on top. The wave is white like the card, so logo and name seem to stand on the
 * card itself, while the coloured rest of the band carries the white text at the right.
 */
const front = picture(
  CARD,
  rect(0, 0, CARD.width, CARD.height, color.white),
  header(310, color.white),
  logo(80, 60, 190),
  text(290, 200, 132, color.ink, "zelbrona", `${bold} style="font-family: Comfortaa"`),
  text(1935, 140, 64, color.white, "Medicaid", atEnd),
  text(1935, 222, 64, color.white, "Family Health Plan", `${bold} ${atEnd}`),
  field(90, 400, "Member", "Marisol Whitaker", 112),
  field(1270, 400, "Group", "IA04C7", 92),
  field(90, 620, "Member ID", "ZKAMCD902415", 92),
  field(1270, 620, "State ID", "4102937C", 92),
  field(90, 820, "Primary care provider", "Orchard Street Family Clinic"),
  field(1270, 820, "Provider phone", "515-555-0120"),
  rect(0, 985, CARD.width, 290, color.tint),
  field(90, 1090, "RxBIN", "020107"),
  field(520, 1090, "RxPCN", "MCD"),
  field(880, 1090, "RxGRP", "IA0417"),
  field(1270, 1090, "Copay", "$0 for covered care"),
);

/**
 * Three columns on one baseline; the last is set from its right end, so notes of different lengths
 * line up at 1935.
 */
const phone = (y, label, number, more) =>
  text(90, y, 60, color.ink, label) +
  text(1110, y, 72, color.primary, number, bold) +
  text(1935, y, 54, color.label, more, atEnd);

/**
 * The white disc is centred on 1875, and the logo starts at 1830 because it is 90 wide. Move both
 * together.
 */
const back = picture(
  CARD,
  rect(0, 0, CARD.width, CARD.height, color.white),
  header(150, color.deep),
  text(90, 101, 76, color.white, "Help when you need it", bold),
  `<circle cx="1875" cy="75" r="60" fill="${color.white}"/>`,
  logo(1830, 32, 90),
  phone(270, "Emergency", "911", "or the nearest hospital"),
  phone(385, "Member services", "800-555-0100", "TTY 711"),
  phone(500, "Nurse help line", "800-555-0142", "day and night"),
  phone(615, "Pharmacy help", "800-555-0112", "TTY 711"),
  rect(90, 675, 1845, 4, color.tint),
  text(90, 770, 56, color.ink, "Carry this card and show it each time you get care or fill a prescription."),
  text(90, 845, 56, color.ink, "Call member services if it is lost or if anything on it is wrong."),
  rect(0, 920, CARD.width, 355, color.tint),
  text(90, 1010, 50, color.label, "Pharmacy claims"),
  text(90, 1085, 56, color.ink, "CorvantixRx Claims Department", bold),
  text(90, 1155, 56, color.ink, "P.O. Box 52065, Cedar Falls, IA 50613-2065"),
  text(90, 1230, 46, color.label, "This card identifies a member. It does not prove that the plan covers a service."),
);

/**
 * "#0071b4" becomes the bytes 0, 113 and 180, ready to be copied into the picture.
 */
const palette = Object.values(color).map((hex) => Buffer.from(hex.slice(1), "hex"));

/** A drawing as an 8-bit RGB file. Every pixel takes the nearest colour of the palette, for a fourth of the size. */
async function png(page, svg) {
  // This function runs in the browser and can't see the variables of the script, so the drawing
  // goes in as an argument. The pixels come back as base64, because the result has to survive the
  // way between the two processes.
  const { width, height, base64 } = await page.evaluate(async (source) => {
    const image = new Image();
    // The drawing is full of "#" signs, and an unescaped one would end the data URL there.
    image.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(source)}`;
    await image.decode();
    const { width, height } = image;
    const context = new OffscreenCanvas(width, height).getContext("2d");
    context.drawImage(image, 0, 0);
    const pixels = new Blob([context.getImageData(0, 0, width, height).data]);
    const url = await new Promise((resolve) => {
      const reader = new FileReader();
      reader.onload = () => resolve(reader.result);
      reader.readAsDataURL(pixels);
    });
    return { width, height, base64: url.split(",")[1] };
  }, svg);

  const rgba = Buffer.from(base64, "base64");
  // Remembers the answer for each colour met. The smooth edges bring in mixed colours, but far
  // fewer than the 2,581,875 pixels, so the palette is seldom searched.
  const nearest = new Map();
  // The squared distance over red, green and blue. `one` has three bytes, so the alpha value at
  // `at + 3` doesn't count.
  const distance = (one, at) => one.reduce((sum, value, i) => sum + (value - rgba[at + i]) ** 2, 0);
  // A line takes 2025 * 3 + 1 = 6076 bytes. `alloc` fills with zeros, so the filter bytes need no
  // writing.
  const lines = Buffer.alloc((width * 3 + 1) * height); // each line begins with its filter, 0 for none
  for (let pixel = 0; pixel < width * height; pixel++) {
    const at = pixel * 4;
    const key = rgba.readUInt32BE(at);
    // Sorts a copy, so the palette keeps its order and a tie goes to the colour listed first.
    if (!nearest.has(key)) nearest.set(key, palette.toSorted((a, b) => distance(a, at) - distance(b, at))[0]);
    // Each line so far, with the current one, has added one filter byte. Pixel 2025, the first of
    // the second line, goes to 6075 + 1 + 1 = 6077, right after the filter byte at 6076.
    nearest.get(key).copy(lines, pixel * 3 + Math.floor(pixel / width) + 1);
  }

  // The length covers the content alone, but the checksum covers the type as well.
  const chunk = (type, content) => {
    const body = Buffer.concat([Buffer.from(type), content]);
    return Buffer.concat([uint32(content.length), body, uint32(crc32(body))]);
  };
  // The signature is read as latin1, since UTF-8 would make two bytes of \x89. In the header, 8 is
  // the bits per channel and 2 stands for RGB without alpha. The order of the chunks is fixed,
  // with the empty IEND last.
  return Buffer.concat([
    Buffer.from("\x89PNG\r\n\x1a\n", "latin1"),
    chunk("IHDR", Buffer.concat([uint32(width), uint32(height), Buffer.from([8, 2, 0, 0, 0])])),
    chunk("IDAT", deflateSync(lines, { level: 9, memLevel: 9 })),
    chunk("IEND", Buffer.alloc(0)),
  ]);
}

/**
 * PNG stores its numbers with the highest byte first. A value outside 32 bits throws.
 */
function uint32(value) {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32BE(value);
  return bytes;
}

const browser = await chromium.launch({ executablePath: await installChromium() });
const page = await browser.newPage();
/**
 * The sides are drawn one after the other on the same page.
 */
const sides = { front: await png(page, front), back: await png(page, back) };
// An open browser would keep the script from ending.
await browser.close();

writeFileSync(
  FILE,
  `/** Made by scripts/sample-id-card.mjs. Pictures are base64 texts of PNG files. */
export const front =
  "${sides.front.toString("base64")}";

export const back =
  "${sides.back.toString("base64")}";
`,
);
