/** The name of one of many buttons with the same text. It always holds that text, for members who steer by voice. */
export function spokenName(text: string, detail: string | undefined): string {
  if (!detail) return text;
  return detail.toLowerCase().includes(text.toLowerCase()) ? detail : `${text}: ${detail}`;
}
