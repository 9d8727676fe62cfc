import { crc32, deflateSync } from "node:zlib";

const channels = (color) => [color >>> 24, (color >>> 16) & 255, (color >>> 8) & 255, color & 255];

function distance(a, b) {
  const [first, second] = [channels(a), channels(b)];
  return first.reduce((sum, value, at) => sum + (value - second[at]) ** 2, 0);
}

/** Up to `size` colours: again and again the one whose absence shows most, by its pixels and its distance to the rest. */
function choosePalette(counts, size) {
  const colors = [...counts].map(([color, count]) => ({ color, count, error: 2 ** 18, index: 0 }));
  const palette = [];
  while (palette.length < Math.min(size, colors.length)) {
    const next = colors.reduce((worst, one) => (one.count * one.error > worst.count * worst.error ? one : worst));
    for (const one of colors) {
      const error = distance(one.color, next.color);
      if (error < one.error) Object.assign(one, { error, index: palette.length });
    }
    palette.push(channels(next.color));
  }
  return { indexes: new Map(colors.map(({ color, index }) => [color, index])), palette };
}

function uint32(value) {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32BE(value);
  return bytes;
}

function chunk(type, data) {
  const body = Buffer.concat([Buffer.from(type), Buffer.from(data)]);
  return Buffer.concat([uint32(data.length), body, uint32(crc32(body))]);
}

/** A PNG file with one byte per pixel, from RGBA pixels. A flat drawing loses nothing visible and most of its size. */
export function palettePng(pixels, width, height, paletteSize = 256) {
  const colors = Array.from({ length: width * height }, (_, at) => pixels.readUInt32BE(at * 4));
  const counts = new Map();
  for (const color of colors) counts.set(color, (counts.get(color) ?? 0) + 1);
  const { indexes, palette } = choosePalette(counts, paletteSize);

  const rows = Buffer.alloc((width + 1) * height); // each row starts with its filter type, 0 for none
  colors.forEach((color, at) => {
    rows[at + Math.floor(at / width) + 1] = indexes.get(color);
  });

  return Buffer.concat([
    Buffer.from("\x89PNG\r\n\x1a\n", "latin1"),
    chunk("IHDR", [...uint32(width), ...uint32(height), 8, 3, 0, 0, 0]),
    chunk(
      "PLTE",
      palette.flatMap((color) => color.slice(0, 3)),
    ),
    chunk(
      "tRNS",
      palette.map((color) => color[3]),
    ),
    chunk("IDAT", deflateSync(rows, { level: 9 })),
    chunk("IEND", []),
  ]);
}
