/** The shape of a plastic card, 85.6 by 54 mm. */
export const CARD_ASPECT_RATIO = 85.6 / 54;

/** Enough base64 text to get past the notes with which a JPEG file may begin. */
const HEAD_LENGTH = 100_000;

type Size = [width: number, height: number];

const wordAt = (bytes: string, at: number) => bytes.charCodeAt(at) * 256 + bytes.charCodeAt(at + 1);

const readPngSize = (bytes: string): Size | undefined =>
  bytes.startsWith("\x89PNG") ? [wordAt(bytes, 18), wordAt(bytes, 22)] : undefined;

/** Walks from segment to segment, up to the one that starts the frame. */
function readJpegSize(bytes: string): Size | undefined {
  if (!bytes.startsWith("\xff\xd8")) return undefined;
  for (let at = 2; bytes[at] === "\xff"; at += 2 + wordAt(bytes, at + 2)) {
    if (["\xc0", "\xc1", "\xc2"].includes(bytes[at + 1])) return [wordAt(bytes, at + 7), wordAt(bytes, at + 5)];
  }
}

/**
 * Width by height of the picture in a `data:` address; a card's shape when it doesn't tell. `Image.getSize` refuses
 * such addresses on Android.
 */
export function readAspectRatio(uri: string): number {
  const start = uri.indexOf(",") + 1;
  const head = uri.slice(start, start + HEAD_LENGTH).replace(/[^A-Za-z\d+/]/g, "");
  const bytes = atob(head.slice(0, head.length - (head.length % 4)));
  const [width, height] = readPngSize(bytes) ?? readJpegSize(bytes) ?? [];
  return width && height ? width / height : CARD_ASPECT_RATIO;
}
