/** The props of a field that shows a phone number as "(NNN) NNN-NNNN". */
export const phoneInput = {
  autoCorrect: false,
  keyboardType: "number-pad",
  maxLength: 14,
  textContentType: "telephoneNumber",
} as const;
