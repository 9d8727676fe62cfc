/*
 * Has addresses validated by the gateway and keeps each answer under the key from `getAddressKey`.
 */
import { VALIDATE_ADDRESS } from "../../network/endpoints";
import type { Address, ValidateAddressResponse } from "../../types";
import { AbstractService } from "../AbstractService";
import { ReadCache } from "../ReadCache";
import { pickFlags, pickTexts } from "../readers";
import { getAddressKey } from "./getAddressKey";

export class ValidateAddressService extends AbstractService {
  private readonly answers = new ReadCache<ValidateAddressResponse>();

  /** Asks once for each address. */
  validateAddress(address: Address): Promise<ValidateAddressResponse> {
    // A failed request throws before anything is kept, so the next call asks again. The address is
    // sent as the caller wrote it; only the key is normalised.
    return this.answers.read(async () => {
      const answer = await this.ask(VALIDATE_ADDRESS, address);
      return { ...pickFlags(answer, "isPOBox", "validated"), ...pickTexts(answer, "validationDescription") };
    }, getAddressKey(address));
  }
}
