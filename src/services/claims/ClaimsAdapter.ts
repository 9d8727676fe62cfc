/*
 * Reads a household's claims into one entry for each patient. A claim's prescription can come in
 * two forms; the flat one is first brought into the nested one, so that `readPrescription` has to
 * know only that.
 */
import { withPlainSpaces } from "../../app/shared/texts";
import type { ClaimedPrescription, ClientMemberClaim, GetClaimsResponse, ServerRecord } from "../../types";
import { readPerson } from "../member/readPerson";
import { asRecord, asRecords, asText, ifRecord, pickTexts } from "../readers";

/** A household's pharmacy claims, by patient. */
export const ClaimsAdapter = {
  // An entry whose `memberClaims` is null is kept, with an empty list.
  fromDTO({ claims }: ServerRecord): GetClaimsResponse {
    return {
      claims: asRecords(claims).map((dto) => ({
        ...pickTexts(dto, "memberUid", "relationshipCode"),
        memberClaims: asRecords(dto.memberClaims).map(readClaim),
        patient: readPerson(asRecord(dto.patient)),
      })),
    };
  },
};

/** Names come with no-break spaces, which neither wrap nor match what the member types. */
function asName(value: unknown) {
  // A missing or empty text is passed on as it is, so `withPlainSpaces` only gets real text.
  const text = asText(value);
  return text && withPlainSpaces(text);
}

const readDrug = ({ dosage, form, name }: ServerRecord) => ({
  dosage: asName(dosage),
  form: asName(form),
  name: asName(name),
});

/**
 * `||` makes an empty `pharmacyName` fall back to the nested name too. A nested prescription wins
 * over the flat fields, which are then not looked at.
 */
const readClaim = (dto: ServerRecord): ClientMemberClaim => ({
  ...pickTexts(dto, "claimNumber", "clientPayAmount", "fillDate", "payAmount", "status"),
  pharmacy: {
    name: asName(dto.pharmacyName) || asName(asRecord(dto.pharmacy).name),
    network: asText(asRecord(dto.pharmacy).network),
  },
  prescriber: pickTexts(dto.prescriber, "fullName"),
  prescription: readPrescription(ifRecord(dto.prescription, asRecord) ?? toPrescription(dto)),
});

/** The gateway may also send the prescription's fields among the claim's own. */
const toPrescription = (dto: ServerRecord): ServerRecord => ({
  ...dto,
  drugInfo: dto.drug,
  remainingRefills: dto.refillsLeft,
  supply: { quantity: dto.daysSupplyQuantity },
});

/**
 * For the flat form, `remainingRefills` holds what came as `refillsLeft`, and the quantity what
 * came as `daysSupplyQuantity`.
 */
const readPrescription = (dto: ServerRecord): ClaimedPrescription => ({
  ...pickTexts(dto, "dispensedQuantity", "remainingRefills", "rxNumber"),
  drugInfo: readDrug(asRecord(dto.drugInfo)),
  supply: pickTexts(dto.supply, "quantity"),
});
