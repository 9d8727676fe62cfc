import type { PersonInfo, ServerRecord } from "../../types";
import { readAddress } from "../addresses/readAddress";
import { asNumber, ifRecord, pickTexts } from "../readers";

/** A person who comes with the app's own field names. */
export const readPerson = (dto: ServerRecord): PersonInfo => ({
  ...pickTexts(dto, "dob", "emailAddress", "firstName", "lastName", "memberUid", "middleInitial", "middleName"),
  ...pickTexts(dto, "phoneExtension", "phoneNumber"),
  address: ifRecord(dto.address, readAddress),
  participantId: asNumber(dto.participantId),
});
