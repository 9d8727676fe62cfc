import type { PrescriberInfo } from "../../types";
import type { AddressAdapter, AddressDto } from "../addresses/AddressAdapter";
import { pick } from "../pick";

export interface PhysicianDto extends Omit<PrescriberInfo, "address"> {
  address?: AddressDto | null;
}

export class FindPhysicianAdapter {
  constructor(private readonly addressAdapter: AddressAdapter) {}

  fromDTO(dto: PhysicianDto): PrescriberInfo {
    return {
      ...pick(dto, "faxNumber", "firstName", "fullName", "lastName", "middleName", "npiNumber", "phoneNumber"),
      address: dto.address ? this.addressAdapter.fromDTO(dto.address) : {},
      prescriberId: dto.prescriberId,
    };
  }
}
