/** The first full number of a text, so that neither "24/7" before it nor a TTY note behind it is dialled along. */
export const findPhoneNumber = (text: string): string | undefined =>
  /[+(]?\b(1\W*)?\d{3}\W*\d{3}\W*\d{4}(?!\d)/.exec(text)?.[0];
