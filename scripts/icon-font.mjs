// Makes the icon fonts of the brand and of the component library, and their glyph maps: `node scripts/icon-font.mjs`.
import { createReadStream, writeFileSync } from "node:fs";
import svg2ttf from "svg2ttf";
import { SVGIcons2SVGFontStream } from "svgicons2svgfont";
import { componentGlyphs } from "./support/componentGlyphs.mjs";

/** Glyph names of the brand and the icons of the set that show them. Their order gives the code points. */
const glyphs = {
  apple: "food-apple",
  about: "cellphone-information",
  alert: "alert-circle",
  "arrow-2": "arrow-right-thin",
  "arrow-button": "arrow-right-circle-outline",
  "arrow-pointing-to-right": "chevron-right",
  arrow: "arrow-right",
  "aspect-ratio": "aspect-ratio",
  attach: "paperclip",
  "back-arrow": "arrow-left",
  "bullet-sub": "circle-outline",
  bullet: "circle",
  calendar: "calendar-month-outline",
  camera: "camera-outline",
  cancel: "cancel",
  car: "car-outline",
  chat: "chat-outline",
  "checked-checkbox": "checkbox-marked",
  checkmark: "check-circle",
  "circled-question-mark": "help-circle-outline",
  "clock-outline": "clock-outline",
  "close-button": "close",
  "collapse-arrow": "chevron-up",
  community: "account-group-outline",
  contacts: "account-circle-outline",
  "cross-hair": "crosshairs-gps",
  "debit-card": "credit-card-outline",
  disclaimer: "file-alert-outline",
  document: "file-document-outline",
  "dollar-sign": "currency-usd",
  downfilled: "menu-down",
  download: "download",
  "drop-down-arrow-2": "menu-down-outline",
  "drop-down-arrow-3": "chevron-double-down",
  "drop-down-arrow": "chevron-down",
  "exclamation-point": "exclamation-thick",
  exit: "logout",
  "external-link": "open-in-new",
  external: "arrow-top-right",
  "eye-outline": "eye-off-outline",
  eye: "eye-outline",
  fax: "fax",
  filter: "filter-variant",
  "foreign-languages": "translate",
  future: "progress-clock",
  "gear-outline": "cog-outline",
  "hand-with-a-heart": "hand-heart-outline",
  hand: "hand-back-right-outline",
  headset: "headset",
  "health-book": "clipboard-pulse-outline",
  heartbeat: "heart-pulse",
  house: "home-outline",
  "identification-documents": "card-account-details-outline",
  info: "information-outline",
  key: "key-outline",
  "left-arrow": "chevron-left",
  left: "menu-left",
  list: "format-list-bulleted",
  "location-marker-filled": "map-marker",
  "location-marker": "map-marker-outline",
  lock: "lock-outline",
  map: "map-outline",
  "medical-doctor": "doctor",
  "medical-symbol": "hospital-box-outline",
  "message-sent": "email-check-outline",
  minus: "minus-circle-outline",
  monitor: "monitor",
  more2: "dots-horizontal",
  "new-letter": "email-outline",
  nurse: "account-heart-outline",
  "paper-money": "cash",
  pencil: "pencil-outline",
  phone: "phone",
  "pill-bottle": "bottle-tonic-plus-outline",
  pill: "pill",
  "plus-math": "plus",
  plus: "plus-circle-outline",
  postal: "mailbox-outline",
  "protected-shield": "shield-check-outline",
  "purchase-order": "receipt-text-outline",
  refresh: "refresh",
  "reply-arrow": "reply-outline",
  "right-pointing-arrow": "arrow-right",
  right: "chevron-right",
  "rotation-arrow": "rotate-right",
  "rounded-arrow": "redo-variant",
  schedule: "calendar-clock-outline",
  search: "magnify",
  searchflip: "magnify-scan",
  "security-lock": "shield-lock-outline",
  "shopping-cart": "cart-outline",
  slider: "tune",
  sneeze: "emoticon-sick-outline",
  snowflake: "snowflake",
  sort: "sort-variant",
  "spinner-frame-1": "loading",
  "star-filled": "star",
  "star-half": "star-half-full",
  star: "star-outline",
  "stethoscope-outline": "stethoscope",
  subtract: "minus",
  "thumbs-down": "thumb-down-outline",
  "thumbs-up": "thumb-up-outline",
  trash: "trash-can-outline",
  treatment: "medical-bag",
  truck: "truck-delivery-outline",
  "unchecked-checkbox": "checkbox-blank-outline",
  "waving-flag": "flag",
  welfare: "hand-coin-outline",
  wheelchair: "wheelchair-accessibility",
};

/** Glyphs outside the run of code points. */
const singles = { apple1: { icon: "food-apple-outline", codePoint: 0xe9e2 } };

/**
 * The place in the table decides the code point: `apple` gets 0xe96b and `about` 0xe96c. A name
 * put in the middle therefore moves all later ones, and font and map must be used from the same
 * run. The brand's table has room for 119 names: 0xe96b + 119 is 0xe9e2, which `singles` holds. A
 * name of digits alone would jump to the front, as objects list such keys first.
 */
const numbered = (table, firstCodePoint) =>
  Object.entries(table).map(([name, icon], index) => ({ name, icon, codePoint: firstCodePoint + index }));

/**
 * A slash marks a drawing of the project's own; other names are looked up in the icon package.
 * Both paths are relative, so the script has to run from the root of the project.
 */
const drawingOf = (icon) => (icon.includes("/") ? `assets/icons/${icon}.svg` : `node_modules/@mdi/svg/svg/${icon}.svg`);

/**
 * Streams the drawings into one SVG font, held as text, then turns that into a TrueType file and
 * writes the map from the same entries. Names and code points in both files therefore agree.
 */
async function writeFont({ entries, fontName, mapFile, mapName }) {
  // `normalize` brings drawings of different heights to the same font height, and a descent of 0
  // puts them wholly above the baseline.
  const font = new SVGIcons2SVGFontStream({ fontName, fontHeight: 1024, normalize: true, descent: 0 });
  let svg = "";
  // Besides collecting the text, this listener makes the stream flow; without a reader it would
  // not come to its end.
  font.on("data", (part) => {
    svg += part;
  });
  // Made before the first write, so that neither the end nor an early error can pass unheard. An
  // error of the font stream rejects, and no file is written.
  const done = new Promise((resolve, reject) => font.on("end", resolve).on("error", reject));
  for (const { name, icon, codePoint } of entries) {
    const drawing = createReadStream(drawingOf(icon));
    // The font stream reads the glyph's name and character from this property of each drawing, so
    // it must be set before the drawing is written. The file name would not do, as two names can
    // share an icon, like `right` and `arrow-pointing-to-right`.
    drawing.metadata = { name, unicode: [String.fromCodePoint(codePoint)] };
    font.write(drawing);
  }
  font.end();
  // `svg` is complete only after the end of the stream; converting it earlier would give a broken
  // font.
  await done;

  // A fixed time stamp of 0 keeps the time of the run out of the file, so the same icons don't
  // show up as a change.
  writeFileSync(`assets/fonts/${fontName}.ttf`, svg2ttf(svg, { ts: 0 }).buffer);
  // Names with a character outside letters, digits and underscore need quotes as keys: the fourth
  // entry becomes "arrow-2": 0xe96e, while `arrow` stays bare.
  writeFileSync(
    mapFile,
    `/** Glyphs of the "${fontName}" font by name. Made by scripts/icon-font.mjs. */
export const ${mapName}: Record<string, number> = {
${entries.map(({ name, codePoint }) => `  ${/\W/.test(name) ? `"${name}"` : name}: 0x${codePoint.toString(16)},`).join("\n")}
};
`,
  );
}

// Each single brings its own code point and is added after the run, in the same shape as the
// numbered entries.
await writeFont({
  entries: [...numbered(glyphs, 0xe96b), ...Object.entries(singles).map(([name, glyph]) => ({ name, ...glyph }))],
  fontName: "AppIcons",
  mapFile: "src/brand/theme/iconConfig.ts",
  mapName: "iconConfig",
});
// This run starts at 0xe900. A code point means a glyph only together with its font, so each map
// goes with its own font.
await writeFont({
  entries: numbered(componentGlyphs, 0xe900),
  fontName: "Icons",
  mapFile: "src/components/icon/glyphMap.ts",
  mapName: "glyphMap",
});
