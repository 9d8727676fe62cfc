/** What Android's bars take of the window. */
const ANDROID_BARS = 135;

/** The share of its row that a text beside a picture takes. In a tall window it has room for more, shorter lines. */
export function getTextColumnPercent(windowHeight: number, os: string) {
  const height = Math.max(1, os === "android" ? windowHeight - ANDROID_BARS : windowHeight);
  return Math.min(Math.max(40, 225 - 26.9 * Math.log(height)), 60);
}
