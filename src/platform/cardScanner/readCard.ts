import { passesLuhnCheck } from "./passesLuhnCheck";
import type { ScannedCard } from "./types";

/**
 * How cards group their numbers: 4-4-4-4, 4-6-5 or 4-6-4, on one line or several. A looser pattern would find numbers
 * that aren't there, since one in ten passes the check digit. The look-ahead lets matches overlap.
 */
const NUMBER = /\b(?=([2-6]\d{3}(?:(?:\s*\d{4}){3}|\s*\d{6}\s*\d{4,5}))\b)\d/g;
const DATE = /\b(0[1-9]|1[0-2]) ?\/ ?(?:20)?(\d\d)\b/g;

/** Finds number and expiry in the text recognised on a photo of a card. */
export function readCard(text: string): ScannedCard | undefined {
  const cardNumber = [...text.matchAll(NUMBER)].map(([, groups]) => groups.replace(/\s/g, "")).find(passesLuhnCheck);
  if (!cardNumber) return undefined;
  // Some cards also say since when they are valid, which may be in the last century.
  const expiry = [...text.matchAll(DATE)]
    .filter(([, , year]) => Number(year) < 60)
    .map(([, month, year]) => `20${year}/${month}`)
    .sort()
    .pop();
  const [expiryYear, expiryMonth] = expiry?.split("/") ?? [];
  return { cardNumber, expiryMonth, expiryYear };
}
