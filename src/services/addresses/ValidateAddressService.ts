import { VALIDATE_ADDRESS } from "../../network/endpoints";
import type { Address, ValidateAddressResponse } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";

export class ValidateAddressService extends AbstractService {
  private readonly answers = new ReadCache<ValidateAddressResponse>();

  /** Asks once for each address; case and blanks around a field make no other address. */
  validateAddress(address: Address): Promise<ValidateAddressResponse> {
    const { city, state, streetAddress1, streetAddress2, zipCode } = address ?? {};
    const key = [city, state, streetAddress1, streetAddress2, zipCode].map((field) => field?.trim().toUpperCase());
    return this.answers.read(() => this.ask(VALIDATE_ADDRESS, address), key.join("\n"));
  }
}
