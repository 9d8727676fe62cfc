import type { IdCard, ServerRecord } from "../../types";
import { asText } from "../readers";

/** For a gateway that sends the card as one file. The Medicaid one sends its two sides. */
export const IdCardAdapter = {
  fromDTO: ({ rawFileContent }: ServerRecord): IdCard => ({ imageContentEncoded: asText(rawFileContent) }),
};
