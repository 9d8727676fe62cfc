import type { PrescriberInfo } from "../../types";
import { AddressAdapter, type AddressDto } from "../addresses/AddressAdapter";
import { pick } from "../pick";

export interface PhysicianDto extends Omit<PrescriberInfo, "address"> {
  address?: AddressDto | null;
}

export const FindPhysicianAdapter = {
  fromDTO(dto: PhysicianDto): PrescriberInfo {
    return {
      ...pick(dto, "faxNumber", "firstName", "fullName", "lastName", "middleName", "npiNumber", "phoneNumber"),
      address: dto.address ? AddressAdapter.fromDTO(dto.address) : {},
      prescriberId: dto.prescriberId,
    };
  },
};
