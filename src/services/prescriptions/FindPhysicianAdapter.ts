/*
 * Builds a prescriber from a physician's record by copying the named texts and leaving the address
 * to its own adapter. Without an address record the address is an empty object, not undefined.
 */
import type { PrescriberInfo, ServerRecord } from "../../types";
import { AddressAdapter } from "../addresses/AddressAdapter";
import { ifRecord, pickTexts } from "../readers";

export const FindPhysicianAdapter = {
  fromDTO(dto: ServerRecord): PrescriberInfo {
    return {
      ...pickTexts(dto, "faxNumber", "firstName", "fullName", "lastName", "middleName", "npiNumber"),
      ...pickTexts(dto, "phoneNumber", "prescriberId"),
      address: ifRecord(dto.address, AddressAdapter.fromDTO) ?? {},
    };
  },
};
