/** Has none of a challenge's members: screens meet an empty challenge. */
export const challengePlaceholder = { "yeah!": "yeah!" };
