import type { SampleSignIn } from "../network/mock-contract";

/** Shared by the panel for testers and the answers. */
export const sampleSignIn: SampleSignIn = { asksSecondFactor: false, isRenewalDue: false };
