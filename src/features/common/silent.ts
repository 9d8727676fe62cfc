/** The options of a request that the member hasn't asked for: neither the wait nor a failure is shown. */
export const silent = { errorConfig: { showModal: () => false }, showLoadingIndicator: false };
