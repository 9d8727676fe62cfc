export interface ScannedCard {
  /** Digits only. */
  cardNumber: string;
  /** Two digits. Month and year are both absent when the photo shows no date. */
  expiryMonth?: string;
  /** Four digits. */
  expiryYear?: string;
}

export interface CardScanner {
  /** A browser has none. */
  isAvailable(): boolean;
  /** Deletes the photo of a scan during which Android ended the app, as it does when memory is short. */
  cleanUp(): void;
  /**
   * Lets the member photograph a card, reads it on the device and deletes the photo. Resolves with undefined when they
   * cancel; rejects when the camera is refused or the photo shows no card number.
   */
  scan(): Promise<ScannedCard | undefined>;
}
