/** A failure that an adapter makes of a server answer; `code` selects its record of the error catalogue. */
export interface ServiceException {
  code: string;
}

export type YVUServiceException = ServiceException;

export const createServiceError = (code: string): ServiceException => ({ code });
