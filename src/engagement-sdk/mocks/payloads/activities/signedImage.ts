const filled = (word: string, length: number) => word.padEnd(length, word);

const signature = [
  `Policy=${filled("made_up_policy_", 264)}`,
  `Signature=${filled("made-up-signature~", 344)}`,
  "Key-Pair-Id=MADEUPKEYPAIR0000001",
].join("&");

/** An address of the form that the image host signs. */
export const signedImage = (ratio: string, width: number, id: string) =>
  `https://images.example.org/${ratio}/${width}/${id}.jpg?${signature}`;
