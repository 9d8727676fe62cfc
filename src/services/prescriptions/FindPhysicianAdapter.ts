import type { PrescriberInfo } from "../../types";
import { AddressAdapter, type AddressDto } from "../addresses/AddressAdapter";
import { pick } from "../pick";

export interface PhysicianDto extends Omit<PrescriberInfo, "address"> {
  address?: AddressDto | null;
}

export class FindPhysicianAdapter {
  private readonly addressAdapter = new AddressAdapter();

  fromDTO(dto: PhysicianDto): PrescriberInfo {
    return {
      ...pick(dto, "faxNumber", "firstName", "fullName", "lastName", "middleName", "npiNumber", "phoneNumber"),
      address: dto.address ? this.addressAdapter.fromDTO(dto.address) : {},
      prescriberId: dto.prescriberId,
    };
  }
}
