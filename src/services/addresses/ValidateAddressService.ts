import { VALIDATE_ADDRESS } from "../../network/endpoints";
import type { Address, ValidateAddressResponse } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { getAddressKey } from "./getAddressKey";

export class ValidateAddressService extends AbstractService {
  private readonly answers = new ReadCache<ValidateAddressResponse>();

  /** Asks once for each address. */
  validateAddress(address: Address): Promise<ValidateAddressResponse> {
    return this.answers.read(() => this.ask(VALIDATE_ADDRESS, address), getAddressKey(address));
  }
}
