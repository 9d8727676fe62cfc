/** These writes change no sample data, but a body that isn't JSON fails them all the same. */
export function createMockPayment(body: string): void {
  JSON.parse(body);
}

export function updateMockMedicalProfile(body: string): void {
  JSON.parse(body);
}

export function updateMockTermsOfUserAcceptance(): void {}
