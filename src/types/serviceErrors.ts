/** A failure that an adapter makes of a server answer; `code` selects its record of the error catalogue. */
export interface ServiceException {
  code: string;
}

export type YVUServiceException = ServiceException;

export const createServiceError = (code: string): ServiceException => ({ code });

/** What the error modal shows for a code: the form of the built-in catalogues and of the server's `errors`. */
export interface ErrorRecord {
  /** A list files the record once per code. */
  errorCode: string | string[];
  errorTitle?: string;
  /** "%1" and "%2" stand for the entries of `links`. */
  errorMessage?: string;
  primaryButtonTitle?: string;
  secondaryButtonTitle?: string;
  tertiaryButtonTitle?: string;
  hasFooter?: boolean;
  imageName?: string;
  links?: { text: string; action: string }[];
}

export type soaException = ErrorRecord;
export type soaExceptions = ErrorRecord[];
