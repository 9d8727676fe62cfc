/** First and last name, as far as they are known. */
export const getFullName = (person?: { firstName?: string; lastName?: string }) =>
  [person?.firstName, person?.lastName].filter(Boolean).join(" ");
